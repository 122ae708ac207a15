import { Path } from '@/components/chart/drawing';
import { addLine } from '@/components/chart/lines';
import { heightOf } from '@/components/chart/scale';
import { Format, toDate } from '@/services/futures/dates';

import { AVERAGES, type Candle } from './candles';
import { PITCH } from './candleWindow';

type Size = { width: number; height: number };
type Shape = { color: string; d: Path };
type DateLabel = { text: string; x: number; align: 'left' | 'center' | 'right' };

const RISE = '#F11200';
const FALL = '#00A800';
const STEADY = '#000000';
export const AVERAGE_COLORS = ['#2C2EFA', 'rgb(255,151,251)', '#CE7827', '#18DB1B', '#737478'];
/** With fewer candles the first date would stand too close to the second. */
const FEWEST_FOR_FIRST_DATE = 8;

const highest = (values: readonly number[]) => values.reduce((one, other) => Math.max(one, other), 0);
const lowest = (values: readonly number[]) => values.reduce((one, other) => Math.min(one, other), Infinity);

/** Where the wick of a candle stands. */
export const wickAt = (index: number) => 1 + PITCH * (index + 0.25);

/** The prices between which the candles lie, with some room. */
export function priceRange(candles: readonly Candle[]) {
  return { max: 1.01 * highest(candles.map(({ high }) => high)), min: candles.length ? 0.99 * lowest(candles.map(({ low }) => low)) : 0 };
}

export function volumeRange(candles: readonly Candle[]) {
  const counts = candles.map(({ count }) => count);
  return { max: Math.ceil(highest(counts) * 1.01), min: candles.length ? Math.floor(lowest(counts) * 0.99) : 0 };
}

/** Candles from left to right, one outline for each colour, under their moving averages. */
export function candleShapes(candles: readonly Candle[], { height }: Size): { candles: Shape[]; averages: Shape[] } {
  const range = priceRange(candles);
  const heightAt = (price: number) => heightOf(price, range, height);
  const outlines = { [RISE]: new Path(), [FALL]: new Path(), [STEADY]: new Path() };
  candles.forEach(({ open, close, high, low }, index) => {
    const [left, right, wick] = [1 + PITCH * index, 1 + PITCH * (index + 0.5), wickAt(index)];
    const [from, to] = [heightAt(open), heightAt(close)];
    const outline = outlines[close > open ? RISE : close < open ? FALL : STEADY];
    outline.moveTo(wick, heightAt(low)).lineTo(wick, heightAt(high));
    outline.moveTo(left, from).lineTo(right, from).lineTo(right, to).lineTo(left, to).close();
  });
  const averages = AVERAGES.map((name, order) => {
    const points = candles.flatMap(({ [name]: average }, index) =>
      average ? [{ x: wickAt(index), y: heightAt(average) }] : [],
    );
    return { color: AVERAGE_COLORS[order], d: addLine(new Path(), points) };
  });
  return { candles: Object.entries(outlines).map(([color, d]) => ({ color, d })), averages };
}

/** A bar for each candle; one alone would tell nothing. */
export function volumeShapes(candles: readonly Candle[], { height }: Size): Shape[] {
  const range = volumeRange(candles);
  const outlines = { [RISE]: new Path(), [FALL]: new Path() };
  if (candles.length > 1) {
    candles.forEach(({ open, close, count }, index) => {
      const top = Math.min(heightOf(count, range, height), height - 1);
      const [left, right] = [1 + PITCH * index, 1 + PITCH * (index + 0.5)];
      outlines[close < open ? FALL : RISE]
        .moveTo(left, height - 1)
        .lineTo(left, top)
        .lineTo(right, top)
        .lineTo(right, height - 1)
        .close();
    });
  }
  return Object.entries(outlines).map(([color, d]) => ({ color, d }));
}

/** The dates under the candles: of the first, the middle and the last one when they fill the width. */
export function dateLabels(candles: readonly Candle[], width: number, isFull: boolean): DateLabel[] {
  const last = candles.length - 1;
  const textAt = (index: number) => {
    const date = toDate(candles[index].date);
    return date ? Format(date, 'yyyy/MM/dd') : '';
  };
  const labels: DateLabel[] = [];
  if (last >= FEWEST_FOR_FIRST_DATE - 1) labels.push({ text: textAt(0), x: wickAt(0), align: 'left' });
  if (isFull && last > 1) {
    const middle = Math.round(candles.length / 2);
    labels.push({ text: textAt(middle), x: wickAt(middle), align: 'center' });
    labels.push({ text: textAt(last), x: width, align: 'right' });
  } else if (last > 0) {
    labels.push({ text: textAt(last), x: wickAt(last), align: 'center' });
  }
  return labels;
}

/** The candle under a finger; -1 when there is none. */
export const candleAt = (x: number, count: number) => Math.min(Math.max(Math.round(x / PITCH), 0), count - 1);
