/*
 * Draws forecast points as a line chart with the unit in its corner, and separately the legend for
 * its two kinds of line. The points become series, whose finite values set the range of the left
 * axis. Chart and legend are separate components, so the page can place the legend by itself.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { CategoryChart } from '@/components/chart/CategoryChart';
import { valueOf } from '@/components/chart/chartLayout';
import { LineMark } from '@/components/chart/LineMark';
import { Text } from '@/components/text/Text';
import { globals } from '@/base/globals';

import { aiLine, type ForecastPoint, forecastSeries, realLine, toldAt } from './forecast';

/**
 * Shared by the chart and its container, so the container keeps its height when there are no
 * points.
 */
const HEIGHT = 200;

/** Real values and what was forecast for them, up to the last point that was forecast. */
export function ForecastChart({ points, unit }: { points: readonly ForecastPoint[]; unit: string }) {
  // Worked out again only when the points array itself changes, so callers that build a new array
  // on each render also redo this.
  const { series, left } = useMemo(() => {
    const lines = forecastSeries(points);
    // Gaps must go before the minimum and maximum are taken: NaN would spoil both. Values of 3900,
    // NaN and 4100 give the range 3900 to 4100. With no points the range is infinite, but then no
    // chart is drawn.
    const values = lines.flatMap(({ data }) => data.map(valueOf)).filter(Number.isFinite);
    return { series: lines, left: { min: Math.min(...values), max: Math.max(...values) } };
  }, [points]);
  return (
    <View style={styles.chart}>
      {points.length > 0 && (
        <>
          <CategoryChart
            width={globals.__ScreenWidth__}
            height={HEIGHT}
            categories={points.map(({ dataMonth }) => dataMonth)}
            series={series}
            bounds={{ left }}
            toldAt={toldAt}
          />
          <Text style={styles.unit}>{unit}</Text>
        </>
      )}
    </View>
  );
}

export function ForecastLegend() {
  return (
    <View style={styles.legend}>
      <LineMark color={realLine.color} length={30} height={4} />
      <Text style={styles.name}>真实值</Text>
      <LineMark color={aiLine.color} isDashed length={13} height={4} />
      <Text style={styles.name}>AI预测</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { height: HEIGHT },
  unit: { position: 'absolute', top: 0, left: 10, fontSize: 11, color: '#6E7079' },
  legend: { padding: 10, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  name: { marginRight: 20, fontSize: 13, color: '#333333' },
});
