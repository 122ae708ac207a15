/*
 * Draws one list row: a square picture at the left and, beside it, a title of up to two lines over
 * a wrapping line of facts. The row is built as a single element and then returned either bare or
 * inside a swipe container, depending on whether a delete callback came in. Texts arrive ready to
 * show, so the caller words the hits and works out the picture's address.
 */
import { StyleSheet, View } from 'react-native';

import noPicture from '@imgs/no_pic.png';
import { CachedImage } from '@/components/images/CachedImage';
import { SwipeOutRow } from '@/components/list/SwipeOutRow';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

type Props = {
  picture?: string | null;
  title?: string | null;
  nickname?: string | null;
  /** How often it was read or played, in words. */
  hits: string;
  updateTime?: string | null;
  isPinned?: boolean;
  onPress?(): void;
  /** Given for the author, who can swipe to a button that deletes it. */
  onDelete?(): void;
};

/**
 * Side of the square picture. ZelvoArticleRowView also passes it to `getImageUrl` as both
 * dimensions, so a change here alters the image request along with the box.
 */
export const PUBLISHED_PICTURE = 60;

/** What a self-media account has published, in a list. */
export function PublishedRow({ picture, title, nickname, hits, updateTime, isPinned, onPress, onDelete }: Props) {
  // Without `onPress` the touchable is disabled, so the row still shows but takes no taps.
  const row = (
    <ZVTouchableOpacity activeOpacity={0.7} disabled={!onPress} style={styles.row} onPress={onPress}>
      <CachedImage
        source={{ uri: picture }}
        defaultSource={noPicture}
        fallbackSource={noPicture}
        style={styles.picture}
      />
      <View style={styles.column}>
        <Text lines={2} style={styles.title}>
          {title}
        </Text>
        <View style={styles.facts}>
          {isPinned && <Text style={[styles.fact, styles.pinned]}>置顶</Text>}
          <Text numberOfLines={1} ellipsizeMode="middle" style={[styles.fact, styles.author]}>
            {nickname}
          </Text>
          <Text style={styles.fact}>{hits}</Text>
          <Text style={styles.fact}>{updateTime}</Text>
        </View>
      </View>
    </ZVTouchableOpacity>
  );
  // The callback's presence alone decides about swiping; ZelvoArticleRowView passes undefined
  // unless `canSwipe` is set.
  if (!onDelete) return row;
  return (
    <SwipeOutRow text="删除" onPress={onDelete}>
      {row}
    </SwipeOutRow>
  );
}

const styles = StyleSheet.create({
  row: { padding: 10, flexDirection: 'row', backgroundColor: 'white' },
  picture: { width: PUBLISHED_PICTURE, height: PUBLISHED_PICTURE },
  column: { flex: 1, marginLeft: 10, justifyContent: 'space-between' },
  title: { fontSize: 16, color: '#242935' },
  facts: { marginTop: 4, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', gap: 8 },
  fact: { flexShrink: 1, fontSize: 12, color: '#9DA1A2' },
  pinned: { color: 'red' },
  // What doesn't fit beside a name goes under it.
  author: { flexGrow: 1 },
});
