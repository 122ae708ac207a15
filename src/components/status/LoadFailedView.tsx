import { StyleSheet } from 'react-native';

import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

import { RetrySign } from './RetrySign';

/** Fills an area whose content could not be loaded; a tap tries again. */
export function LoadFailedView({ onRetry }: { onRetry: () => void }) {
  return (
    <ZVTouchableOpacity style={styles.area} onPress={onRetry}>
      <RetrySign text="加载失败,点击重新加载" />
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
