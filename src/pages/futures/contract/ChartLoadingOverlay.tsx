import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

type Props = { state: 'loading' | 'failed' | 'shown'; isEmpty: boolean; onReload(): void };

/** Tells over a chart without figures why there are none; a tap loads again what has failed. */
export function ChartLoadingOverlay({ state, isEmpty, onReload }: Props) {
  if (state === 'shown' && !isEmpty) return null;
  if (state === 'failed') {
    return (
      <ZVTouchableOpacity activeOpacity={1} style={styles.cover} onPress={onReload}>
        <Text style={styles.text}>点击重新加载</Text>
      </ZVTouchableOpacity>
    );
  }
  return (
    <View style={[styles.cover, styles.untouchable]}>
      <Text style={styles.text}>{state === 'loading' ? '努力绘制中···' : '暂无数据'}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  untouchable: { pointerEvents: 'none' },
  text: { fontSize: 14, color: 'gray' },
});
