import { StyleSheet } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

type Props = { label?: string; color?: string; onPress(): void };

/** The button at the right of a bar that shares what the screen shows. */
export function ShareButton({ label = '分享', color = 'white', onPress }: Props) {
  return (
    <ZVTouchableOpacity accessibilityRole="button" accessibilityLabel={label} style={styles.button} onPress={onPress}>
      <Icon name="share" size={22} color={color} />
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({ button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' } });
