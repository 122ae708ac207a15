/*
 * A small red button that reports a press and removes nothing itself; the caller drops the part.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

/** Takes a part of an article out. */
export const DeleteButton = ({ style, onPress }: { style?: StyleProp<ViewStyle>; onPress(): void }) => (
  <ZVTouchableOpacity accessibilityRole="button" hitSlop={8} style={[styles.button, style]} onPress={onPress}>
    <Text fixedSize style={styles.text}>
      删除
    </Text>
  </ZVTouchableOpacity>
);

/**
 * The caller's style is applied after `button`, so it can place or fade it, as
 * `PublishImageBlockView` does.
 */
const styles = StyleSheet.create({
  button: { paddingVertical: 5, paddingHorizontal: 12, borderRadius: 3, backgroundColor: '#F43530' },
  text: { fontSize: 12, color: 'white' },
});
