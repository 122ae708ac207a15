import { getYearWeek, isToday, toDate } from './dates';
import { changeDecimal, changeDecimals, type Figure, leadingNumber, priceOf } from './numbers';

/** One bar of a K-line; exchanges name its fields in short or in full. */
export type FuturesBar = {
  d?: string;
  date?: string;
  o?: Figure;
  open?: Figure;
  h?: Figure;
  high?: Figure;
  l?: Figure;
  low?: Figure;
  c?: Figure;
  close?: Figure;
  v?: Figure;
  volume?: Figure;
  /** The settlement price. */
  j?: Figure;
  settle?: Figure;
  uad?: string;
  percentUad?: number | false | '';
  ma5?: number;
  ma10?: number;
  ma20?: number;
  ma40?: number;
  ma60?: number;
};

const WINDOWS = [5, 10, 20, 40, 60] as const;
const DAY_BARS = 0;
const WEEK_BARS = 1;

/** The day of a bar, with its time if it has one. */
export const dateOf = (bar: FuturesBar) => String(bar.d || bar.date || '').slice(0, 19);
const closeOf = (bar: FuturesBar) => leadingNumber(bar.c ?? bar.close);

/** Takes the last bar out of the list when it is today's, which isn't complete yet. */
export function removeTodayData<Bars extends FuturesBar[]>(bars: Bars): Bars {
  if (bars?.length && isToday(dateOf(bars[bars.length - 1]))) bars.pop();
  return bars;
}

/** The bars of days (0), weeks (1) or months; today's is taken out of the given list. */
export function kLineDataByType(type: number, bars: FuturesBar[]): FuturesBar[] {
  removeTodayData(bars);
  if (type === DAY_BARS) return calcMAverages(bars);

  const groups: FuturesBar[][] = [];
  let lastKey = '';
  for (const bar of bars) {
    const date = toDate(dateOf(bar)) || new Date(NaN);
    const key = `${date.getFullYear()} ${type === WEEK_BARS ? getYearWeek(date) : date.getMonth()}`;
    if (key !== lastKey) groups.push([]);
    groups[groups.length - 1].push(bar);
    lastKey = key;
  }
  return handleGroupData(groups);
}

/** Makes one bar of each group. */
export function handleGroupData(groups: readonly FuturesBar[][]): FuturesBar[] {
  return groups.map((bars) => {
    const last = bars[bars.length - 1];
    const lows = bars.map((bar) => priceOf(bar.l ?? bar.low));
    const volumes = bars.map((bar) => Math.trunc(priceOf(bar.v ?? bar.volume)));
    return {
      open: priceOf(bars[0].o ?? bars[0].open),
      high: Math.max(0, ...bars.map((bar) => priceOf(bar.h ?? bar.high))),
      low: Math.min(...lows),
      close: priceOf(last.c ?? last.close),
      settle: priceOf(last.j ?? last.settle),
      volume: volumes.reduce((sum, volume) => sum + volume, 0),
      date: dateOf(last),
    };
  });
}

/** Gives the bars, in place, the averages of their last 5, 10, 20, 40 and 60 closes. */
export function calcMAverages<Bars extends FuturesBar[]>(bars: Bars): Bars {
  const closes = WINDOWS.map((): number[] => []);
  bars.forEach((bar, index) => {
    WINDOWS.forEach((size, order) => calcAvg(bar, index, closes[order], size));
  });
  return bars;
}

/** One step of a moving average; `closes` holds what the last steps have seen. */
export function calcAvg(bar: FuturesBar, index: number, closes: number[], size: (typeof WINDOWS)[number]): void {
  closes.push(closeOf(bar));
  if (index < size - 1) return;
  if (closes.length > size) closes.shift();
  bar[`ma${size}`] = closes.reduce((sum, close) => sum + close, 0) / size;
}

/** Gives the bars their change against the settlement before them, in place of the given ones. */
export function calcUad<Bars extends FuturesBar[]>(bars: Bars): Bars {
  let before = NaN;
  bars.forEach((bar, index) => {
    const close = closeOf(bar);
    const isKnown = Boolean(close && before);
    const uad = isKnown ? (close - before).toFixed(changeDecimals(close, before)) : '';
    const percentUad = isKnown ? changeDecimal((Number(uad) / before) * 100, 2) : '';
    bars[index] = { ...bar, uad, percentUad };
    before = leadingNumber(bar.j ?? bar.settle);
  });
  return bars;
}
