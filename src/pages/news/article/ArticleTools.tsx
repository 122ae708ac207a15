/*
 * Draws three icon buttons in a row: comments, favourite and share. It keeps no state, so the star
 * and the number change only when the parent passes new props after a callback.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Badge } from '@/components/badge/Badge';
import { Icon } from '@/components/icons/Icon';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

type Props = {
  countComment?: number | null;
  isFavorite?: boolean;
  onComments(): void;
  onFavourite(): void;
  onShare(): void;
};

/** What readers can do with an article, beside the field for comments. */
export function ArticleTools({ countComment, isFavorite, onComments, onFavourite, onShare }: Props) {
  // The icons have no words, so `label` is what a screen reader says.
  const tool = (label: string, icon: ReactNode, onPress: () => void) => (
    <ZVTouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      style={styles.tool}
      onPress={onPress}
    >
      {icon}
    </ZVTouchableOpacity>
  );
  // An undefined colour leaves the choice to `Icon`.
  const star = { filled: isFavorite, color: isFavorite ? '#F5A623' : undefined };
  return (
    <View style={styles.tools}>
      {tool(
        '评论',
        <>
          <Icon name="comment" size={24} />
          <Badge count={countComment} style={styles.badge} />
        </>,
        onComments,
      )}
      {tool(isFavorite ? '取消收藏' : '收藏', <Icon name="star" size={24} {...star} />, onFavourite)}
      {tool('分享', <Icon name="share" size={24} />, onShare)}
    </View>
  );
}

/**
 * The tools share the width equally: at 160 each gets about 53, so a badge 28 from the left starts
 * just right of the icon's middle. Being absolute, it doesn't push the icon aside.
 */
const styles = StyleSheet.create({
  tools: { flex: 1, width: 160, flexDirection: 'row' },
  tool: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  badge: { position: 'absolute', top: 6, left: 28 },
});
