/*
 * Draws one pressable label in two looks. The quiet styles come second in each style array, so
 * they override only the colours and the weight, and the size and padding stay shared.
 */
import { StyleSheet } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

type Props = { text: string; isQuiet?: boolean; onPress(): void };

/** A small button on an account: red, or grey for what is done already. */
export const AccountButton = ({ text, isQuiet, onPress }: Props) => (
  <ZVTouchableOpacity
    accessibilityRole="button"
    activeOpacity={0.8}
    hitSlop={6}
    style={[styles.button, isQuiet && styles.quiet]}
    onPress={onPress}
  >
    <Text style={[styles.text, isQuiet && styles.quietText]}>{text}</Text>
  </ZVTouchableOpacity>
);

/**
 * `minWidth` keeps short labels equally wide, and longer ones grow with their padding. The quiet
 * look recolours the border rather than dropping it, so switching looks doesn't change the
 * border's width.
 */
const styles = StyleSheet.create({
  button: {
    minWidth: 76,
    paddingVertical: 5,
    paddingHorizontal: 12,
    alignItems: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#F43530',
    borderRadius: 4,
    backgroundColor: '#F43530',
  },
  quiet: { borderColor: '#CCCCCC', backgroundColor: 'white' },
  text: { fontSize: 14, fontWeight: 'bold', color: 'white' },
  quietText: { fontWeight: 'normal', color: '#808080' },
});
