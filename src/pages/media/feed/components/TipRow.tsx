/*
 * Draws one tip: who sent it, what they did, when, and on which article. A comment shows its text
 * and a praise shows a heart. The row is a button with two smaller ones inside, and a tap on the
 * sender or the article goes to the inner button and not to the row.
 */
import { StyleSheet, View } from 'react-native';

import noPortrait from '@imgs/other/no_portrait.png';
import { Icon } from '@/components/icons/Icon';
import { CachedImage } from '@/components/images/CachedImage';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { getImageUrl } from '@/services/images/images';

import { portraitSize } from '../portraitSize';

type Id = number | string;

/** A comment on an article of the user's, or a praise. */
export type TipItem = {
  type?: string | null;
  /** The self-media account of who sent it, if there is one. */
  sign?: { avatar?: string | null; nickname?: string | null } | null;
  /** Of who sent it. */
  corpID: Id;
  /** What the comment says. */
  msg?: string | null;
  /**
   * Shown as it comes, without formatting.
   */
  datetime?: string | null;
  zelvoArticle?: { title?: string | null } | null;
  articleID: Id;
  generalID: Id;
};

type Props = { item: TipItem; onSender(): void; onArticle(): void; onPress(): void };

/**
 * The one place that tells the two kinds apart, used for drawing here and for opening on the page.
 * Any other type, null included, counts as a praise.
 */
export const isComment = ({ type }: TipItem): boolean => type === 'comment';

export function TipRow({ item, onSender, onArticle, onPress }: Props) {
  // Without a sign the sender is shown as anonymous; with a sign but no nickname the name stays
  // blank.
  const { sign, zelvoArticle } = item;
  // One size sets the portrait, the picture asked of the server and the article box: at 40, the
  // box is 60 wide and at least 40 high.
  const size = portraitSize();
  return (
    <ZVTouchableOpacity testID="tip" activeOpacity={0.7} style={styles.row} onPress={onPress}>
      <ZVTouchableOpacity testID="tip-sender" onPress={onSender}>
        <CachedImage
          source={{ uri: sign?.avatar && getImageUrl(size, size, sign.avatar) }}
          defaultSource={noPortrait}
          fallbackSource={noPortrait}
          style={{ width: size, height: size }}
        />
      </ZVTouchableOpacity>
      <View style={styles.column}>
        <Text numberOfLines={1} style={styles.name}>
          {sign ? sign.nickname : '匿名用户'}
        </Text>
        {isComment(item) ? (
          <Text style={styles.comment}>{item.msg}</Text>
        ) : (
          <View testID="praise">
            <Icon name="heart" size={14} color="#6A7FA8" />
          </View>
        )}
        <Text style={styles.time}>{item.datetime}</Text>
      </View>
      <ZVTouchableOpacity
        testID="tip-article"
        activeOpacity={0.7}
        style={[styles.article, { width: size + 20, minHeight: size }]}
        onPress={onArticle}
      >
        <Text numberOfLines={3} style={styles.title}>
          {zelvoArticle?.title}
        </Text>
      </ZVTouchableOpacity>
    </ZVTouchableOpacity>
  );
}

/**
 * The article box aligns to the top, so beside a long comment it keeps its own height and doesn't
 * stretch with the row.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: 15, paddingVertical: 10, flexDirection: 'row', gap: 10, backgroundColor: 'white' },
  column: { flex: 1, gap: 4 },
  name: { fontSize: 14, color: '#2F4B82' },
  comment: { fontSize: 14, color: '#242935' },
  time: { fontSize: 12, color: '#9DA1A2' },
  article: { alignSelf: 'flex-start', padding: 4, backgroundColor: '#F2F4F7' },
  title: { fontSize: 12, color: '#808489' },
});
