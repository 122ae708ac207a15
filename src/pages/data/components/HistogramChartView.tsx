/*
 * Draws stocks as coloured bars in a frame with a scale, and a note in place of bars when there
 * are none. `inventoryBars` works out the labels and shapes for the given size; the texts are then
 * laid over the drawing from the same coordinates.
 */
import { StyleSheet, View } from 'react-native';

import { ChartFrame } from '@/components/chart/ChartFrame';
import { Shape, Surface } from '@/components/chart/drawing';
import { ScaleLabels } from '@/components/chart/ScaleLabels';
import { FigureText, figureHeight } from '@/components/text/FigureText';
import { Text } from '@/components/text/Text';
import { globals } from '@/base/globals';

import { INVENTORY_BANDS, inventoryBars, type InventoryItem } from '../inventory';
import { CHART_SIDE, chartHeight } from './chartSize';

type Props = { /** Nothing until it has arrived. */ historyData: readonly InventoryItem[] | null };

const VALUE_SIZE = 12;

/** Stocks side by side as bars, each with its value above it. */
export function HistogramChartView({ historyData }: Props) {
  const width = globals.__ScreenWidth__ - 2 * CHART_SIDE;
  const height = chartHeight();
  // Null counts as an empty list here, so the frame is drawn even before the data has come.
  const { labels, bars } = inventoryBars(historyData ?? [], width, height);
  // Each value gets a box twice as wide as its bar and centred on it: a bar at 100 with width 30
  // has its box from 85 to 145. The colour is the key of shapes and values, so no two bars may
  // share one. The scale ends 4 before the first bar. Null shows the note for drawing, an empty
  // list the one for no data.
  return (
    <View testID="histogram" style={[styles.chart, { width, height }]}>
      <Surface width={width} height={height}>
        {bars.map(({ color, d }) => (
          <Shape key={color} d={d} fill={color} />
        ))}
        <ChartFrame width={width} height={height} bands={INVENTORY_BANDS} columns={[width / 2]} color="#C4C4C4" />
      </Surface>
      <ScaleLabels texts={labels} height={height} width={bars[0] && bars[0].x - 4} fontSize={10} />
      {bars.map((bar) => (
        <View
          key={bar.color}
          style={[styles.value, { left: bar.x - bar.width / 2, width: 2 * bar.width, top: bar.top - figureHeight(VALUE_SIZE) }]}
        >
          <FigureText style={{ fontSize: VALUE_SIZE, color: bar.color }}>{bar.value}</FigureText>
        </View>
      ))}
      {!historyData?.length && (
        <Text style={[styles.note, { top: height / 2 - 10 }]}>{historyData ? '该品种无数据！' : '努力绘制中···'}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { marginTop: 20, marginHorizontal: CHART_SIDE },
  value: { position: 'absolute', alignItems: 'center' },
  note: { position: 'absolute', width: '100%', fontSize: 15, textAlign: 'center', color: '#666666' },
});
