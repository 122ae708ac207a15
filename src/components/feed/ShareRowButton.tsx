/*
 * Draws a small icon with a label as one button and hands each tap to the caller's callback.
 */
import { StyleSheet } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

/** Shares a row; stands at the end of its chips. */
export function ShareRowButton({ onPress }: { onPress?(): void }) {
  // `hitSlop` lets touches up to 10 units outside count, since the 16-unit icon is a small target.
  return (
    <ZVTouchableOpacity accessibilityRole="button" hitSlop={10} style={styles.share} onPress={onPress}>
      <Icon name="share" size={16} color="#9DA1A2" />
      <Text style={styles.text}>分享</Text>
    </ZVTouchableOpacity>
  );
}

/**
 * The automatic left margin takes up the free width in a horizontal parent and so pushes the
 * button to its right end.
 */
const styles = StyleSheet.create({
  share: { flexDirection: 'row', alignItems: 'center', marginLeft: 'auto' },
  text: { marginLeft: 4, fontSize: 12, color: '#9DA1A2' },
});
