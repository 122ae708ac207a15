import { StyleSheet } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

type Props = {
  label?: string;
  color?: string;
  /** Writes the label beside the icon. */
  showLabel?: boolean;
  onPress(): void;
};

/** The button at the right of a bar that shares what the screen shows. */
export function ShareButton({ label = '分享', color = 'white', showLabel, onPress }: Props) {
  return (
    <ZVTouchableOpacity accessibilityRole="button" accessibilityLabel={label} style={styles.button} onPress={onPress}>
      <Icon name="share" size={showLabel ? 18 : 22} color={color} />
      {showLabel && <Text style={[styles.label, { color }]}>{label}</Text>}
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { minWidth: 44, height: 44, flexDirection: 'row', gap: 3, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: 14 },
});
