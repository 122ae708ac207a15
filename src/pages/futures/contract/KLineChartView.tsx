import { memo, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChartFrame } from '@/components/chart/ChartFrame';
import { Shape, Surface } from '@/components/chart/drawing';
import { valuesDown } from '@/components/chart/scale';
import { ScaleLabels } from '@/components/chart/ScaleLabels';
import { colors } from '@/components/colors';
import { FigureText } from '@/components/text/FigureText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { ownTouches } from '@/native/input/ownTouches';
import type { FuturesBar } from '@/services/futures/bars';
import { getArrowTxt, getColor } from '@/services/futures/changes';
import { candyBigNum, candyNum } from '@/services/futures/numbers';
import { listOf } from '@/services/http/paging';
import type { ScreenRequests } from '@/services/http/ScreenRequests';
import { globals } from '@/base/globals';

import { ChartLoadingOverlay } from './ChartLoadingOverlay';
import { ChartPane, Cross } from './ChartPane';
import { AVERAGE_COLORS, candleShapes, dateLabels, priceRange, volumeRange, volumeShapes, wickAt } from './candleLayout';
import { AVERAGES, type Candle, candlesOf } from './candles';
import { roomFor } from './candleWindow';
import { ReadoutLine, type ReadoutPart } from './ReadoutLine';
import { useCandleTouch } from './useCandleTouch';
import { useContractData } from './useContractData';

type Props = { code: string; requests: ScreenRequests };

const SIDE = 10;
const SCALE = 50;
const DATES = 24;
const FRAME = '#243269';
const BANDS = 4;
const VOLUME_BANDS = 2;
const PERIODS = ['日线', '周线', '月线'];
const LEGEND = AVERAGES.map((name, order) => ({ text: name.toUpperCase(), color: AVERAGE_COLORS[order] }));

/** A contract's days, weeks or months as candles over what was traded in them. */
export function KLineChartView({ code, requests }: Props) {
  const { data, state, reload } = useContractData(requests, 'futures/getKLine.do', { code }, listOf<FuturesBar>);
  const [period, setPeriod] = useState(0);
  const candles = useMemo(() => candlesOf(period, data ?? []), [period, data]);
  const width = globals.__ScreenWidth__ - 2 * SIDE - SCALE;
  const { handlers, from, to, touched, showNewest } = useCandleTouch(width, candles.length, SCALE);
  const shown = useMemo(() => candles.slice(from, to), [candles, from, to]);

  const choosePeriod = (next: number) => {
    setPeriod(next);
    showNewest();
  };
  return (
    <View style={styles.page}>
      <View style={styles.chart}>
        <ReadoutLine title="K线图" legend={LEGEND} readout={shown[touched] && readoutOf(shown[touched])} />
        <View testID="k-line" style={[styles.candles, ownTouches]} {...handlers}>
          <ChartPane>
            {(height) => (
              <>
                <Candles candles={shown} width={width} height={height - DATES} />
                {shown[touched] && <Cross x={wickAt(touched)} left={SCALE} width={width} height={height - DATES} />}
              </>
            )}
          </ChartPane>
        </View>
        <ChartPane style={styles.volumes}>
          {(height) => <Volumes candles={shown} width={width} height={height} />}
        </ChartPane>
        <ChartLoadingOverlay state={state} isEmpty={!candles.length} onReload={reload} />
      </View>
      <View style={styles.periods}>
        {PERIODS.map((name, index) => (
          <ZVTouchableOpacity key={name} role="tab" aria-selected={index === period} style={styles.period} onPress={() => choosePeriod(index)}>
            <Text style={[styles.periodName, index === period && styles.chosen]}>{name}</Text>
          </ZVTouchableOpacity>
        ))}
      </View>
    </View>
  );
}

function readoutOf({ open, close, uad, percentUad, date }: Candle): ReadoutPart[] {
  const color = getColor(uad);
  const percent = percentUad === '' || percentUad === undefined ? '' : `${percentUad}%`;
  return [
    { text: `开${open}`, color },
    { text: `收${close}`, color },
    { text: `${uad} ${getArrowTxt(uad)} ${percent}`, color },
    { text: date, color: 'red' },
  ];
}

const Scale = (labels: { texts: readonly (string | number)[]; height: number }) => (
  <ScaleLabels {...labels} width={SCALE - 4} place="on" fontSize={14} />
);

type PaneProps = { candles: readonly Candle[]; width: number; height: number };

/** Memoised, since a moving finger must not draw it anew. */
const Candles = memo(function Candles({ candles, width, height }: PaneProps) {
  const shapes = candleShapes(candles, { width, height });
  const dates = dateLabels(candles, width, candles.length === roomFor(width));
  const range = priceRange(candles);
  const step = (range.max - range.min) / BANDS;
  const dateWidth = width * 0.29;
  return (
    <>
      {candles.length > 0 && (
        <Scale texts={valuesDown(range, BANDS).map((value) => candyNum(value, step))} height={height} />
      )}
      <View style={styles.surface}>
        <Surface width={width} height={height}>
          <ChartFrame
            width={width}
            height={height}
            bands={BANDS}
            columns={dates.filter(({ align }) => align === 'center').map(({ x }) => x)}
            color={FRAME}
          />
          {shapes.averages.map(({ color, d }) => (
            <Shape key={color} d={d} stroke={color} strokeWidth={0.7} />
          ))}
          {shapes.candles.map(({ color, d }) => (
            <Shape key={color} d={d} stroke={color} strokeWidth={0.7} fill={color} />
          ))}
        </Surface>
        {dates.map(({ text, x, align }) => (
          <View key={align} style={[styles.date, { width: dateWidth, left: x - { left: 0, center: 0.5, right: 1 }[align] * dateWidth }]}>
            <FigureText width={dateWidth} style={[styles.dateText, { textAlign: align }]}>
              {text}
            </FigureText>
          </View>
        ))}
      </View>
    </>
  );
});

const Volumes = memo(function Volumes({ candles, width, height }: PaneProps) {
  const range = volumeRange(candles);
  if (candles.length > 0 && !range.max) return null;
  return (
    <>
      {candles.length > 0 && (
        <Scale texts={valuesDown(range, VOLUME_BANDS).map((value) => candyBigNum(Math.round(value)))} height={height} />
      )}
      <View style={styles.surface}>
        <Surface width={width} height={height}>
          <ChartFrame width={width} height={height} bands={VOLUME_BANDS} color={FRAME} />
          {volumeShapes(candles, { width, height }).map(({ color, d }) => (
            <Shape key={color} d={d} stroke={color} strokeWidth={0.5} fill={color} />
          ))}
        </Surface>
      </View>
    </>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.surface },
  chart: { flex: 1, padding: SIDE },
  candles: { flex: 2 },
  volumes: { marginTop: 15 },
  surface: { position: 'absolute', left: SCALE, top: 0 },
  date: { position: 'absolute', bottom: -DATES + 4 },
  dateText: { fontSize: 12, color: colors.text },
  periods: { flexDirection: 'row' },
  period: {
    flex: 1,
    paddingVertical: 10,
    alignItems: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: 'gray',
  },
  periodName: { fontSize: 14, color: 'gray' },
  chosen: { fontWeight: 'bold', color: colors.text },
});
