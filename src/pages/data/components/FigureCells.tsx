/*
 * Draws a row of equally wide, pressable cells, each with a figure, its change and a name below
 * one another. It computes nothing itself: texts, colours and actions arrive ready in the cells.
 */
import { StyleSheet, View } from 'react-native';

import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

/**
 * `key` must be unique within the row. `color` applies to the figure and its change but not to the
 * name, which stays grey.
 */
type FigureCell = { key: string | number; figure: string | number; change: string; name: string; color: string; onPress(): void };

/** Figures side by side, each over its change and what it counts. */
export function FigureCells({ cells }: { cells: readonly FigureCell[] }) {
  // Each cell after the first has a line on its left, so three cells get two dividers and none
  // stands at the outer edges.
  return (
    <View style={styles.row}>
      {cells.map(({ key, figure, change, name, color, onPress }, index) => (
        <ZVTouchableOpacity
          key={key}
          testID="figure-cell"
          accessibilityRole="button"
          activeOpacity={0.7}
          style={[styles.cell, index > 0 && styles.divided]}
          onPress={onPress}
        >
          <PriceText oneLine style={[styles.figure, { color }]}>
            {figure}
          </PriceText>
          <PriceText oneLine style={[styles.change, { color }]}>
            {change}
          </PriceText>
          <Text style={styles.name}>{name}</Text>
        </ZVTouchableOpacity>
      ))}
    </View>
  );
}

/**
 * `flex: 1` makes the cells equal whatever their texts: three on a width of 360 get 120 each,
 * about 112 of it for text.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    paddingVertical: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#ececec',
    backgroundColor: 'white',
  },
  cell: { flex: 1, gap: 2, paddingHorizontal: 4, alignItems: 'center' },
  divided: { borderLeftWidth: StyleSheet.hairlineWidth, borderLeftColor: '#c9c9c9' },
  figure: { fontSize: 16 },
  change: { fontSize: 13 },
  name: { fontSize: 14, textAlign: 'center', color: 'gray' },
});
