import { StyleSheet } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

/** Opens an explanation of what it stands beside. */
export function TipButton({ label, onPress }: { label: string; onPress(): void }) {
  return (
    <ZVTouchableOpacity accessibilityRole="button" accessibilityLabel={label} style={styles.button} onPress={onPress}>
      <Icon name="alert" size={16} color="#8e8e8f" />
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({ button: { padding: 8 } });
