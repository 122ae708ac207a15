import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { TrendChart } from '@/components/chart/TrendChart';
import { figureHeight } from '@/components/text/FigureText';
import { Text } from '@/components/text/Text';
import { globals } from '@/base/globals';

import { chartOf, type SeriesTable } from '../seriesTable';
import { CHART_SIDE, chartHeight } from './chartSize';

type Props = { /** Nothing until it has arrived. */ historyData: SeriesTable | null };

const NONE = { dates: undefined, series: [] };

/** Up to four series over the same dates; a finger shows what each of them was on a day. */
export function MultiLineChartView({ historyData }: Props) {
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
        readout={(index) => <Text style={styles.date}>{dates?.[index]}</Text>}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { paddingHorizontal: CHART_SIDE, paddingBottom: 6 },
  date: { fontSize: 12, textAlign: 'right', color: 'black' },
});
