import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import type { GlyphName } from '@/components/icons/glyphs';
import { Icon } from '@/components/icons/Icon';
import { FittedText } from '@/components/text/FittedText';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

type Props = {
  label: string;
  /** Takes the place of the label where it is a figure, which alone would say nothing. */
  name?: string;
  icon?: GlyphName;
  /** The colour of a filled icon; others are white outlines. */
  fill?: string;
  /** Stands in the icon's place. */
  children?: ReactNode;
  onPress(): void;
};

/** A button over a video: an icon with its label under it. */
export const OverlayButton = ({ label, name, icon, fill, children, onPress }: Props) => (
  <ZVTouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={name ?? label}
    activeOpacity={0.7}
    style={styles.button}
    onPress={onPress}
  >
    {icon && <Icon name={icon} size={30} color={fill ?? 'white'} filled={Boolean(fill)} />}
    {children}
    <FittedText style={styles.label}>{label}</FittedText>
  </ZVTouchableOpacity>
);

export const OVER_VIDEO = { textShadowColor: 'rgba(0, 0, 0, 0.7)', textShadowRadius: 3, textShadowOffset: { width: 0, height: 1 } };

const styles = StyleSheet.create({
  button: { alignItems: 'center', gap: 5 },
  label: { fontSize: 14, color: 'white', ...OVER_VIDEO },
});
