/*
 * Draws one button in two looks, filled or outlined, chosen by isBorder. The colour props count
 * only in the outlined look; the filled one takes its ground from the app's bar colour and has
 * white text.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';

type Props = {
  title?: string;
  clickable?: boolean;
  /** Shows an outline in colours of its own. */
  isBorder?: boolean;
  onClick?(): void;
  textColor?: string;
  borderColor?: string;
  borderBackgroundColor?: string;
  borderRadius?: number;
  style?: StyleProp<ViewStyle>;
};

/** The wide button at the bottom of a screen. */
export function BottomButton({
  title = '发布',
  clickable = true,
  isBorder = false,
  onClick,
  textColor = '#333333',
  borderColor = '#999999',
  borderBackgroundColor = 'white',
  borderRadius = 23,
  style,
}: Props) {
  // The grey ground goes together with the disabled state set below.
  const ground = clickable ? globals.__NAV_BAR_BG_COLOR__ : '#BBBBBB';
  const outline = { borderWidth: StyleSheet.hairlineWidth, borderColor, backgroundColor: borderBackgroundColor };
  // Later styles win: the outline replaces the ground, grey or not, and the caller's style can
  // override both.
  return (
    <ZVTouchableOpacity
      accessibilityRole="button"
      disabled={!clickable}
      style={[styles.button, { borderRadius, backgroundColor: ground }, isBorder && outline, style]}
      onPress={onClick}
    >
      <Text style={[styles.text, isBorder && { color: textColor }]}>{title}</Text>
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { minHeight: 46, margin: 20, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 15, color: 'white' },
});
