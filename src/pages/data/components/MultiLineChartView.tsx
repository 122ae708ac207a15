/*
 * Turns a table of series into a line chart with a readout of the values at one date. The chart
 * and the readout share one result of chartOf, so the index that the chart hands back fits dates
 * and values alike.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { TrendChart } from '@/components/chart/TrendChart';
import { figureHeight } from '@/components/text/FigureText';
import { PriceText } from '@/components/text/PriceText';
import { globals } from '@/base/globals';

import { chartOf, type SeriesTable } from '../seriesTable';
import { CHART_SIDE, chartHeight } from './chartSize';

type Props = { /** Nothing until it has arrived. */ historyData: SeriesTable | null };

/**
 * One shared object, so series stays the same empty array even when null gives way to a table
 * without data.
 */
const NONE = { dates: undefined, series: [] };

/** Up to four series over the same dates; a finger shows what each of them was on a day. */
export function MultiLineChartView({ historyData }: Props) {
  // Runs again only for another historyData object; a table changed in place would leave the old
  // lines standing.
  const { dates, series } = useMemo(() => (historyData?.data ? chartOf(historyData) : NONE), [historyData]);
  return (
    <View style={[styles.chart, { paddingTop: figureHeight(12) + 4 }]}>
      <TrendChart
        width={globals.__ScreenWidth__ - 2 * CHART_SIDE}
        height={chartHeight()}
        dates={dates}
        series={series}
        crossColor="red"
        showsValues
        readout={(index) => (
          <View testID="series-readout" style={styles.readout}>
            {series.map(({ color, values }) => (
              <PriceText key={color} oneLine style={[styles.value, { color }]}>
                {values[index] ?? '--'}
              </PriceText>
            ))}
            <PriceText oneLine style={styles.value}>
              {dates?.[index]}
            </PriceText>
          </View>
        )}
      />
    </View>
  );
}

/**
 * The side padding equals what the chart's width leaves out, CHART_SIDE on either side, so both
 * must change together.
 */
const styles = StyleSheet.create({
  chart: { paddingHorizontal: CHART_SIDE, paddingBottom: 6 },
  readout: { flexDirection: 'row', justifyContent: 'flex-end', gap: 10 },
  value: { fontSize: 12, color: 'black' },
});
