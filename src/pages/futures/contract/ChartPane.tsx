import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { CrossLines } from '@/components/chart/CrossLines';
import { Surface } from '@/components/chart/drawing';

type Props = { style?: StyleProp<ViewStyle>; children: (height: number) => ReactNode };

/** A part of a chart that takes the height it is given; its content takes no touches. */
export function ChartPane({ style, children }: Props) {
  const [height, setHeight] = useState(0);
  return (
    <View style={[styles.pane, style]} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      {height > 0 && <View style={styles.content}>{children(height)}</View>}
    </View>
  );
}

type CrossProps = { x: number; y?: number; left?: number; width: number; height: number };

/** What a finger points at, over a drawing that stays as it is. */
export function Cross({ left = 0, ...lines }: CrossProps) {
  return (
    <View testID="cross" style={[styles.cross, { left }]}>
      <Surface width={lines.width} height={lines.height}>
        <CrossLines {...lines} />
      </Surface>
    </View>
  );
}

const styles = StyleSheet.create({
  pane: { flex: 1 },
  cross: { position: 'absolute', top: 0 },
  content: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
