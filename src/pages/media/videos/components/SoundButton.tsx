/*
 * Draws a rounded button with a speaker icon near the top left corner and hands a tap to the
 * caller.
 */
import { StyleSheet } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

/**
 * `top` is how much other things cover there; the button starts 12 below that, so 80 puts it at 92
 * and 0 leaves it 12 from the edge.
 */
type Props = { top: number; onPress(): void };

/** Turns on the sound that a browser refused to begin with. */
export const SoundButton = ({ top, onPress }: Props) => (
  <ZVTouchableOpacity accessibilityRole="button" activeOpacity={0.8} style={[styles.button, { top: top + 12 }]} onPress={onPress}>
    <Icon name="volume" size={18} color="white" />
    <Text fixedSize style={styles.text}>
      开启声音
    </Text>
  </ZVTouchableOpacity>
);

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    left: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 36,
    paddingHorizontal: 14,
    borderRadius: 18,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  text: { fontSize: 14, color: 'white' },
});
