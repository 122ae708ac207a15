/*
 * Draws one notice in one of two layouts: picture beside title, city and time, or title above
 * tags, deadline and city. The read mark is looked up once and settles the colours before the
 * shared pieces are built as elements, which both layouts then place in their own order. A tap
 * opens the detail page with the notice's title and id.
 */
import { StyleSheet, View } from 'react-native';

import { CachedImage } from '@/components/images/CachedImage';
import { TagTxtView } from '@/components/text/TagTxtView';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { AuctionUtils } from '@/services/links/AuctionUtils';
import { HttpUtils } from '@/services/http/HttpUtils';
import type { OldDisposalRow } from '@/services/lots/oldDisposalRow';
import { type ReadIds, wasRead } from '@/services/storage/readMarks';
import { globals } from '@/base/globals';
import noPicture from '@imgs/no_pic.png';

type Props = {
  row: OldDisposalRow;
  /**
   * Without it, wasRead is still asked, with undefined in place of the marks.
   */
  ids?: ReadIds;
  /** What stands before the day until which offers are taken. */
  deadlineLabel?: string;
  /**
   * The picture layout shows neither the tags nor the deadline.
   */
  hasPicture?: boolean;
  /** Of what has been read. */
  readColor?: string;
};

const QUIET = '#9DA1A2';

/** A notice in the lists of the older disposal board. */
export function OldDisposalRowView({ row, ids, deadlineLabel = '报名截止时间：', hasPicture, readColor = '#D3D3D3' }: Props) {
  const isRead = wasRead(ids, row.id);
  // Shared by the city, the label before the time and the deadline, so these change together when
  // the notice is read.
  const quiet = { color: isRead ? readColor : QUIET };
  const tagColor = isRead ? readColor : globals.__AUCTION_NAV_NAR_BG_COLOR__;
  // Each flag gives its text or a falsy value, which the filter removes; with isImg alone set, the
  // list is just '图片'. The cast is there because filter(Boolean) may not narrow the type. The
  // texts also serve as keys, so they have to differ.
  const tags = [row.isEnclosure && '附件', row.isImg && '图片'].filter(Boolean) as string[];
  const title = (
    <Text lines={2} style={[styles.title, { color: isRead ? readColor : '#404040' }]}>
      {row.title}
    </Text>
  );
  // The double negation turns an empty time into false, which React Native skips, whereas a bare
  // string inside a View is an error. For an unread notice the colour depends on the time itself,
  // through getTimeColor2; a read one takes QUIET, not readColor.
  const time = !!row.time && (
    <View style={styles.published}>
      <Text style={[styles.small, quiet]}>发布时间：</Text>
      <Text style={[styles.small, { color: isRead ? QUIET : AuctionUtils.getTimeColor2(row.time) }]}>{row.time}</Text>
    </View>
  );
  const city = <Text style={[styles.city, quiet]}>{row.city}</Text>;
  const open = () => HttpUtils.navigate('AuctionDetailPage', { title: row.title, id: row.id });
  return (
    <ZVTouchableOpacity testID="older-notice" style={[styles.row, hasPicture && styles.withPicture]} onPress={open}>
      {hasPicture ? (
        <>
          <CachedImage source={{ uri: row.defaultPicUrl }} fallbackSource={noPicture} style={styles.picture} />
          <View style={styles.facts}>
            {title}
            {city}
            {time}
          </View>
        </>
      ) : (
        <>
          {title}
          {(tags.length > 0 || !!row.sku_auctionBidsTime) && (
            <View style={styles.ends}>
              <View style={styles.tags}>
                {tags.map((tag) => (
                  <TagTxtView key={tag} txt={tag} color={tagColor} borderColor={tagColor} />
                ))}
              </View>
              {!!row.sku_auctionBidsTime && (
                <Text style={[styles.small, quiet]}>{deadlineLabel + row.sku_auctionBidsTime}</Text>
              )}
            </View>
          )}
          <View style={styles.ends}>
            {city}
            {time}
          </View>
        </>
      )}
    </ZVTouchableOpacity>
  );
}

/**
 * `withPicture` is applied after `row`, so it changes the direction and widens the gap from 6 to
 * 10 while the padding stays.
 */
const styles = StyleSheet.create({
  row: { padding: 10, gap: 6 },
  withPicture: { flexDirection: 'row', gap: 10 },
  picture: { width: 105, height: 80 },
  facts: { flex: 1, justifyContent: 'space-between', gap: 4 },
  title: { fontSize: 16, lineHeight: 22 },
  ends: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', columnGap: 10, rowGap: 4 },
  tags: { flexDirection: 'row', gap: 6 },
  published: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
  city: { fontSize: 14 },
  small: { fontSize: 13 },
});
