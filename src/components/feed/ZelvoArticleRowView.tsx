import { StyleSheet, View } from 'react-native';

import noPicture from '@imgs/no_pic.png';
import { CachedImage } from '@/components/images/CachedImage';
import { SwipeOutRow } from '@/components/list/SwipeOutRow';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { HttpUtils } from '@/services/http/HttpUtils';
import { getImageUrl } from '@/services/images/images';
import { globals } from '@/base/globals';

/** An article of a self-media account, as its lists give it. */
export type ZelvoArticle = {
  articleID: number | string;
  title?: string | null;
  defaultPicUrl?: string | null;
  updateTime?: string | null;
  hits?: number | null;
  /** The author's account. */
  nickname?: string | null;
  eliteLevel?: number | null;
};

type Props = {
  item: ZelvoArticle;
  index?: number;
  /** Lets the reader, who is the author then, swipe to a button that deletes the article. */
  canSwipe?: boolean;
  deleteButtonCallback?(): void;
};

const PINNED = 1;
const PICTURE = 60;

export function ZelvoArticleRowView({ item, canSwipe = false, deleteButtonCallback }: Props) {
  const { articleID: id, title, defaultPicUrl } = item;
  const open = () =>
    HttpUtils.navigate('NewsContentPage', {
      navBarBgColor: globals.__NAV_BAR_BG_COLOR__,
      data: { title, id, isSelf: canSwipe },
      isFromBusiness: 'zelvo',
    });
  const row = (
    <ZVTouchableOpacity activeOpacity={0.7} style={styles.row} onPress={open}>
      <CachedImage
        source={{ uri: defaultPicUrl && getImageUrl(PICTURE, PICTURE, defaultPicUrl) }}
        defaultSource={noPicture}
        fallbackSource={noPicture}
        resizeMode="stretch"
        style={styles.picture}
      />
      <View style={styles.column}>
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        <View style={styles.facts}>
          {item.eliteLevel === PINNED && <Text style={[styles.fact, styles.pinned]}>置顶</Text>}
          <Text numberOfLines={1} ellipsizeMode="middle" style={[styles.fact, styles.author]}>
            {item.nickname}
          </Text>
          <Text style={styles.fact}>阅读{item.hits ?? 0}</Text>
          <Text style={styles.fact}>{item.updateTime}</Text>
        </View>
      </View>
    </ZVTouchableOpacity>
  );
  if (!canSwipe) return row;
  return (
    <SwipeOutRow text="删除" onPress={() => deleteButtonCallback?.()}>
      {row}
    </SwipeOutRow>
  );
}

const styles = StyleSheet.create({
  row: { padding: 10, flexDirection: 'row', backgroundColor: 'white' },
  picture: { width: PICTURE, height: PICTURE },
  column: { flex: 1, marginLeft: 10, justifyContent: 'space-between' },
  title: { fontSize: 16, color: '#242935' },
  facts: { marginTop: 4, flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  fact: { fontSize: 12, color: '#9DA1A2' },
  pinned: { color: 'red' },
  author: { flex: 1 },
});
