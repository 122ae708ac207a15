import { StyleSheet } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

/** Fills an area whose content could not be loaded; a tap tries again. */
export function LoadFailedView({ onRetry }: { onRetry: () => void }) {
  return (
    <ZVTouchableOpacity style={styles.area} onPress={onRetry}>
      <Icon name="refresh" size={28} color="#8f8f8f" />
      <Text style={styles.text}>加载失败,点击重新加载</Text>
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { marginTop: 12, fontSize: 14, color: '#8f8f8f' },
});
