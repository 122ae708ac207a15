import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChartFrame } from '@/components/chart/ChartFrame';
import { Shape, Surface } from '@/components/chart/drawing';
import { heightOf, valuesDown } from '@/components/chart/scale';
import { ScaleLabels } from '@/components/chart/ScaleLabels';
import { useFinger } from '@/components/chart/useFinger';
import { colors } from '@/components/colors';
import { FigureText } from '@/components/text/FigureText';
import { ownTouches } from '@/native/input/ownTouches';
import { getArrowTxt, getColor } from '@/services/futures/changes';
import { quoteDate } from '@/services/futures/dates';
import { candyBigNum, candyNum, changeDecimal, changeDecimals } from '@/services/futures/numbers';
import type { FuturesQuote } from '@/services/futures/quote';
import type { ScreenRequests } from '@/services/http/ScreenRequests';
import { globals } from '@/base/globals';

import { ChartLoadingOverlay } from './ChartLoadingOverlay';
import { ChartPane, Cross } from './ChartPane';
import { labelRoom, minuteAt, priceLine, stepOf, type TradingDay, tradingDayOf, volumeStrokes } from './minuteLayout';
import { ReadoutLine, type ReadoutPart } from './ReadoutLine';
import { useContractData } from './useContractData';

type Props = { code: string; requests: ScreenRequests; /** The latest quote, against whose settlement changes are measured. */ realTimeData: FuturesQuote | null };

const SIDE = 10;
const TIMES = 24;
const FRAME = '#243269';
const LINE = '#3675FC';
const BANDS = 4;
const VOLUME_BANDS = 2;

/** A contract's price from minute to minute of the trading day, over what was traded in them. */
export function TimeShareChartView({ code, requests, realTimeData }: Props) {
  // The first trade of a day brings its opening price; an evening's trade can belong to the next day.
  const dayOfTrade = realTimeData && `${quoteDate(realTimeData)} ${realTimeData.open}`;
  const { data: day, state, reload } = useContractData(requests, 'futures/getMinLine.do', { code }, tradingDayOf, dayOfTrade);
  const [touched, setTouched] = useState(-1);
  const width = globals.__ScreenWidth__ - 2 * SIDE;
  const follow = {
    begin: ({ x }: { x: number }) => day && setTouched(minuteAt(x, day, width)),
    end: () => setTouched(-1),
  };
  const upper = useFinger(follow);
  const lower = useFinger(follow);
  const minute = day?.minutes[touched];

  return (
    <View style={styles.page}>
      <ReadoutLine title="分时图" readout={day && minute && realTimeData && readoutOf(day, touched, realTimeData)} />
      <View testID="time-share" style={[styles.prices, ownTouches]} {...upper}>
        <ChartPane>
          {(height) => (
            <>
              <Prices day={day} width={width} height={height - TIMES} />
              {day && minute && (
                <Cross
                  x={stepOf(day, width) * touched}
                  y={heightOf(minute.price, day.prices, height - TIMES)}
                  width={width}
                  height={height - TIMES}
                />
              )}
            </>
          )}
        </ChartPane>
      </View>
      <View style={[styles.volumes, ownTouches]} {...lower}>
        {day?.showsVolume && (
          <ChartPane>
            {(height) => (
              <>
                <Volumes day={day} width={width} height={height} />
                {minute && <Cross x={stepOf(day, width) * touched} width={width} height={height} />}
              </>
            )}
          </ChartPane>
        )}
      </View>
      <ChartLoadingOverlay state={state} isEmpty={!day} onReload={reload} />
    </View>
  );
}

function readoutOf({ minutes, showsVolume }: TradingDay, index: number, quote: FuturesQuote): ReadoutPart[] {
  const { price, volume, time } = minutes[index];
  const settlement = Number(quote.prevsettlement || quote.prev);
  const change = settlement ? price - settlement : NaN;
  const color = getColor(change);
  const changes = settlement
    ? `${changeDecimal(change, changeDecimals(price, settlement))} ${getArrowTxt(change)} ${changeDecimal((100 * change) / settlement, 2)}%`
    : '--';
  return [
    { text: `最新${price}`, color },
    { text: changes, color },
    ...(showsVolume ? [{ text: `成交${candyBigNum(volume)}`, color: 'red' }] : []),
    { text: time, color: 'red' },
  ];
}

type PaneProps<Day = TradingDay> = { day: Day; width: number; height: number };

/** Memoised, since neither a moving finger nor a new quote must draw it anew. */
const Prices = memo(function Prices({ day, width, height }: PaneProps<TradingDay | null>) {
  const labels = day ? day.labels.map((place) => ({ text: day.axis[place], x: place * stepOf(day, width) })) : [];
  const room = labelRoom(labels.map(({ x }) => x), width);
  const shapes = day && priceLine(day, width, height);
  return (
    <>
      <Surface width={width} height={height}>
        <ChartFrame width={width} height={height} bands={BANDS} columns={labels.map(({ x }) => x)} color={FRAME} />
        {shapes && <Shape d={shapes.area} fill={LINE} opacity={0.1} />}
        {shapes && <Shape d={shapes.line} stroke={LINE} strokeWidth={0.7} />}
      </Surface>
      {day && (
        <ScaleLabels
          texts={valuesDown(day.prices, BANDS).map((value) => candyNum(value, (day.prices.max - day.prices.min) / BANDS))}
          height={height}
          place="below"
          fontSize={14}
        />
      )}
      {labels.map(({ text, x }, index) => {
        const isAtEnd = x + room / 2 > width;
        const left = index === 0 ? x : Math.min(x - room / 2, width - room);
        return (
          <View key={text} style={[styles.time, { left, width: room, top: height + 4 }]}>
            <FigureText
              width={room}
              style={[styles.timeText, { textAlign: index === 0 ? 'left' : isAtEnd ? 'right' : 'center' }]}
            >
              {text}
            </FigureText>
          </View>
        );
      })}
    </>
  );
});

const Volumes = memo(function Volumes({ day, width, height }: PaneProps) {
  const scales = [
    { side: 'left', range: day.volumes },
    { side: 'right', range: day.positions },
  ] as const;
  if (scales.every(({ range }) => !range.max)) return null;
  return (
    <>
      <Surface width={width} height={height}>
        <ChartFrame width={width} height={height} bands={VOLUME_BANDS} color={FRAME} />
        <Shape d={volumeStrokes(day, width, height)} stroke={LINE} strokeWidth={0.7} />
      </Surface>
      {scales.map(({ side, range }) =>
        range.max ? (
          <ScaleLabels
            key={side}
            texts={valuesDown(range, VOLUME_BANDS).map((value) => candyBigNum(Math.round(value)))}
            height={height}
            place="below"
            side={side}
          />
        ) : null,
      )}
    </>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, padding: SIDE, backgroundColor: colors.surface },
  prices: { flex: 2 },
  volumes: { flex: 1, marginTop: 15 },
  time: { position: 'absolute' },
  timeText: { fontSize: 12, color: '#7290D0' },
});
