/*
 * Draws a centred row with the name of each series beside a mark: a piece of line for line series,
 * a square for others.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { globals } from '@/base/globals';

import type { Series } from './chartLayout';
import { LineMark } from './LineMark';

/**
 * CategoryChart takes this off the chart's height, so the legend's style must keep to the same
 * figure.
 */
export const LEGEND_HEIGHT = 36;

/** The names of a chart's series, each beside its colour. */
export function ChartLegend({ series }: { series: readonly Series[] }) {
  // A dashed mark is two dashes of 7 with LineMark's gap of 4 between them, 18 in all, as long as
  // an undashed one.
  return (
    <View style={styles.legend}>
      {series.map(({ name, type, color = globals.__NAV_BAR_BG_COLOR__, strokeDash }, order) => (
        <View key={order} style={styles.entry}>
          {type === 'line' ? (
            <LineMark color={color} isDashed={Boolean(strokeDash)} length={strokeDash ? 7 : 18} height={3} />
          ) : (
            <View style={[styles.square, { backgroundColor: color }]} />
          )}
          <Text style={styles.name}>{name}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  legend: { height: LEGEND_HEIGHT, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 16 },
  entry: { flexDirection: 'row', alignItems: 'center' },
  square: { width: 12, height: 12, borderRadius: 2, marginRight: 6 },
  name: { fontSize: 14, color: '#333333' },
});
