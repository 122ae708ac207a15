import { StyleSheet } from 'react-native';

import { IconButton } from '@/components/icons/IconButton';

/** Opens an explanation of what it stands beside. */
export function TipButton({ label, onPress }: { label: string; onPress(): void }) {
  return (
    <IconButton label={label} name="alert" size={16} color="#8e8e8f" style={styles.button} onPress={onPress} />
  );
}

const styles = StyleSheet.create({ button: { padding: 8 } });
