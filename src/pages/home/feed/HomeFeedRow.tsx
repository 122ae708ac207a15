import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { NewsItemView } from '@/components/feed/NewsItemView';
import { PinnedBadge } from '@/components/feed/PinnedBadge';
import type { NewsItem } from '@/components/feed/pressRow';
import { CachedImage } from '@/components/images/CachedImage';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { copyText } from '@/services/sharing/copyText';
import { globals } from '@/base/globals';
import noPicture from '@imgs/no_pic.png';

type Props = {
  item: NewsItem;
  index?: number;
  isRead?: boolean;
  /** Puts the badge of pinned articles before the title. */
  pinned?: boolean;
  onPress(item: NewsItem): void;
};

/** A row of the home's feeds: the title over a line of facts, and a picture at its right. */
export const HomeFeedRow = memo(function HomeFeedRow({ item, index, isRead, pinned, onPress }: Props) {
  if (item.deleted) return null;
  const press = () => onPress(item);
  if (item.type === 'ad') {
    const { text: title, defaultPicUrl: img, hits, time, color, top } = item;
    return (
      <ZVTouchableOpacity testID="feed-row" activeOpacity={0.9} onPress={press}>
        <NewsItemView isAd hideAd={index === 0} {...{ title, img, hits, time, color, top }} />
      </ZVTouchableOpacity>
    );
  }
  return (
    <ZVTouchableOpacity
      testID="feed-row"
      activeOpacity={0.9}
      onPress={press}
      onLongPress={() => void copyText(item.text ?? '')}
    >
      <HomeFeedItem item={item} isRead={isRead} pinned={pinned} />
    </ZVTouchableOpacity>
  );
});

/** What a row shows of anything but an ad. */
export function HomeFeedItem({ item, isRead, pinned }: Pick<Props, 'item' | 'isRead' | 'pinned'>) {
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <Title item={item} isRead={isRead} pinned={pinned} />
        <Facts {...item} />
      </View>
      {item.defaultPicUrl ? (
        <CachedImage source={{ uri: item.defaultPicUrl }} fallbackSource={noPicture} style={styles.picture} />
      ) : null}
    </View>
  );
}

const LINE = 22;

function Title({ item, isRead, pinned }: Pick<Props, 'item' | 'isRead' | 'pinned'>) {
  const lines = pinned ? 2 : item.type === 'sms' ? undefined : 3;
  const color = pinned ? '#EF5857' : isRead ? '#9DA1A2' : 'black';
  // Short titles take two lines as well, so that rows are alike.
  const minHeight = 2 * LINE + globals.font;
  return (
    <Text numberOfLines={lines} style={[styles.title, { color, minHeight }]}>
      {pinned && <PinnedBadge />}
      {pinned && ' '}
      {item.text}
    </Text>
  );
}

function Facts({ channelName, hits, time }: NewsItem) {
  return (
    <View style={styles.facts}>
      {channelName ? <Text style={styles.fact}>{channelName}</Text> : null}
      {hits ? <Text style={styles.fact}>{hits}已阅读</Text> : null}
      {time ? <Text style={[styles.fact, !time.includes('-') && styles.today]}>{time}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', padding: 10 },
  words: { flex: 1, justifyContent: 'space-between' },
  title: { fontSize: 15, lineHeight: LINE },
  facts: { flexDirection: 'row', flexWrap: 'wrap', marginTop: 4 },
  fact: { marginRight: 10, fontSize: 13, lineHeight: 18, color: '#AAAAAA' },
  today: { color: 'red' },
  picture: { width: 100, height: 100 / 1.3, marginLeft: 10, borderRadius: 5 },
});
