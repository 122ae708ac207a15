/*
 * Draws the points it is given as a two-column table of period and forecast value, without
 * filtering or sorting them, so the caller has to choose the points ahead.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';

import type { ForecastPoint } from './forecast';

/** The forecast values of the weeks or months ahead. */
export function ForecastTable({ points }: { points: readonly ForecastPoint[] }) {
  // dataMonth is the key of a row and has to be unique among the points.
  return (
    <View>
      <View style={[styles.row, styles.head]}>
        <Text style={styles.cell}>时间</Text>
        <Text style={styles.cell}>AI预测</Text>
      </View>
      {points.map(({ dataMonth, ai }) => (
        <View key={dataMonth} style={[styles.row, styles.ruled]}>
          <Text style={styles.cell}>{dataMonth}</Text>
          <Text style={styles.cell}>{ai}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * Equal flex in each cell keeps both columns at half the width, so heads and values line up.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: 10 },
  head: { backgroundColor: '#f3f6f9' },
  ruled: { borderBottomWidth: 1, borderBottomColor: '#f4f4f4' },
  cell: { flex: 1, fontSize: 14, textAlign: 'center', color: '#333333' },
});
