/*
 * Draws a comment icon above the number of comments, both in one button that hands its taps to the
 * parent.
 */
import { StyleSheet } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

/**
 * The style below uses this same number, so a layout that reserves room by it stays in step.
 */
export const COMMENT_COUNT_WIDTH = 48;
const RED = '#F55B5D';

type Props = { count?: number | null; onPress(): void };

/** Leads to all comments on an article. */
export function CommentCount({ count, onPress }: Props) {
  // A null or missing count shows as 0.
  return (
    <ZVTouchableOpacity accessibilityRole="button" accessibilityLabel="评论" style={styles.button} onPress={onPress}>
      <Icon name="comment" size={20} color={RED} />
      <Text fixedSize style={styles.count}>
        {count ?? 0}
      </Text>
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1, width: COMMENT_COUNT_WIDTH, alignItems: 'center', justifyContent: 'center' },
  count: { fontSize: 11, color: RED },
});
