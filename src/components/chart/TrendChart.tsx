import { memo, type ReactNode, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FigureText, figureHeight } from '@/components/text/FigureText';
import { Text } from '@/components/text/Text';
import { ownTouches } from '@/native/input/ownTouches';

import { ChartFrame } from './ChartFrame';
import { CrossLines } from './CrossLines';
import { Path, Shape, Surface } from './drawing';
import { ScaleLabels } from './ScaleLabels';
import { dateAt, spreadLabels, TREND_BANDS, type TrendLayout, trendLayout, type TrendSeries } from './trendLayout';
import { useFinger } from './useFinger';

type Props = {
  width: number;
  /** The height of the plot; the dates stand below it. */
  height: number;
  /** From the oldest to the newest; nothing until they have arrived. */
  dates?: readonly string[] | null;
  series: readonly TrendSeries[];
  /** The lines that follow the finger. */
  crossColor?: string;
  /** Writes the value of each series beside its point under the finger. */
  showsValues?: boolean;
  /** Drawn above the plot while a finger has chosen a date; the place is counted from the oldest. */
  readout?(index: number): ReactNode;
};

const BLUE = '#4891FF';
const LABEL_SIZE = 12;

/**
 * Prices over time: one line or several, their range at the left, the dates below and a cross where the
 * reader has put a finger. `series` and `dates` should stay the same objects between draws.
 *
 *     <TrendChart width={370} height={180} dates={dates} series={[{ values, color: '#4891FF', isFilled: true }]} />
 */
export function TrendChart({ width, height, dates, series, crossColor = BLUE, showsValues, readout }: Props) {
  const layout = useMemo(() => trendLayout({ width, height, series }), [width, height, series]);
  const count = dates?.length ?? 0;
  const hasValues = count > 0 && layout.labels.length > 0;
  const [touched, setTouched] = useState({ dates, index: -1 });
  // A choice belongs to the dates that it was made among.
  const selected = touched.dates === dates ? touched.index : -1;
  const finger = useFinger({ begin: ({ x }) => setTouched({ dates, index: dateAt(x, layout.step, count) }) });

  return (
    <View style={{ width }}>
      {selected >= 0 && readout ? <View style={styles.readout}>{readout(selected)}</View> : null}
      <View
        testID="trend-chart"
        style={[styles.plot, { height }]}
        {...finger}
      >
        <View style={styles.drawing}>
          <Drawing width={width} height={height} layout={layout} />
          {selected >= 0 && (
            <Cross {...{ width, height, layout, series, selected, showsValues }} color={crossColor} />
          )}
          {hasValues && (
            <ScaleLabels texts={layout.labels} height={height} color="#666666" ground="rgba(255,255,255,0.8)" />
          )}
          {!hasValues && (
            <Text style={[styles.note, { top: height / 2 - 10 }]}>
              {dates ? '该品种无数据！' : '努力绘制中···'}
            </Text>
          )}
        </View>
      </View>
      {count > 0 && (
        <View style={styles.dates}>
          {[0, count - 1 - Math.floor(count / 2), count - 1].map((index, order) => (
            <Text key={order} style={styles.date}>
              {dates![index]}
            </Text>
          ))}
        </View>
      )}
    </View>
  );
}

type DrawingProps = { width: number; height: number; layout: TrendLayout };

/** Years of prices, which a moving finger must not draw anew. */
const Drawing = memo(function Drawing({ width, height, layout }: DrawingProps) {
  return (
    <Surface width={width} height={height}>
      <ChartFrame width={width} height={height} bands={TREND_BANDS} columns={[width / 2]} color="#C4C4C4" />
      {layout.lines.map(({ area, color }, order) => area && <Shape key={order} d={area} fill={color} opacity={0.1} />)}
      {layout.lines.map(({ d, color }, order) => (
        <Shape key={order} d={d} stroke={color} />
      ))}
    </Surface>
  );
});

type CrossProps = DrawingProps &
  Pick<Props, 'series' | 'showsValues'> & { selected: number; color: string };

function Cross({ width, height, layout, series, selected, showsValues, color }: CrossProps) {
  const x = selected * layout.step;
  const points = layout.heights.flatMap((heights, order) => {
    const y = heights[selected];
    return Number.isFinite(y) ? [{ y, order }] : [];
  });
  const gap = figureHeight(LABEL_SIZE);
  const tops = spreadLabels(points.map(({ y }) => y - gap), gap, height);
  const side = x <= width / 2 ? { left: x + 8 } : { right: width - x + 8 };
  return (
    <View testID="trend-cross" style={StyleSheet.absoluteFill}>
      <Surface width={width} height={height}>
        <CrossLines x={x} y={points.length === 1 ? points[0].y : undefined} width={width} height={height} color={color} />
        {points.map(({ y, order }) => (
          <Shape
            key={order}
            d={new Path().moveTo(x, y - 2).arc(0, 4, 2).arc(0, -4, 2).close()}
            fill={series[order].color}
            stroke={series[order].color}
          />
        ))}
      </Surface>
      {showsValues &&
        points.map(({ order }, place) => (
          <View key={order} style={[styles.point, side, { top: tops[place] }]}>
            <FigureText style={{ fontSize: LABEL_SIZE, color: series[order].color }}>{series[order].values[selected]!}</FigureText>
          </View>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  readout: { position: 'absolute', left: 0, right: 0, bottom: '100%' },
  plot: { userSelect: 'none', ...ownTouches },
  drawing: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  point: { position: 'absolute' },
  note: { position: 'absolute', width: '100%', fontSize: 15, textAlign: 'center', color: '#666666' },
  dates: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 5 },
  date: { fontSize: 12, color: '#666666' },
});
