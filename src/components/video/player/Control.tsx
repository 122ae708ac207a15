/*
 * Wraps an icon or text of the player in a labelled touch target that dims while it is pressed.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { ZVTouchableHighlight } from '@/components/touch/ZVTouchableHighlight';

type Props = {
  label: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress(): void;
  children: ReactNode;
};

/** One control of the player; a disabled one leaves its room empty. */
export function Control({ label, disabled, style, onPress, children }: Props) {
  // The empty view has the same padding and caller's style but no children, so a fixed width such
  // as PlayerView's 80 still holds the neighbours in place.
  if (disabled) return <View style={[styles.control, style]} />;
  return (
    <ZVTouchableHighlight
      accessibilityRole="button"
      accessibilityLabel={label}
      underlayColor="transparent"
      activeOpacity={0.3}
      style={[styles.control, style]}
      onPress={onPress}
    >
      <View>{children}</View>
    </ZVTouchableHighlight>
  );
}

const styles = StyleSheet.create({ control: { padding: 16 } });
