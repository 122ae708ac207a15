import { calcUad, dateOf, type FuturesBar, kLineDataByType } from '@/services/futures/bars';
import { priceOf } from '@/services/futures/numbers';

export const AVERAGES = ['ma5', 'ma10', 'ma20', 'ma40', 'ma60'] as const;

export type Candle = Pick<FuturesBar, 'uad' | 'percentUad' | (typeof AVERAGES)[number]> & {
  open: number;
  close: number;
  high: number;
  low: number;
  /** The traded volume. */
  count: number;
  date: string;
};

function candleOf(bar: FuturesBar): Candle {
  const close = priceOf(bar.c ?? bar.close);
  return {
    ...bar,
    open: priceOf(bar.o ?? bar.open) || close,
    close,
    high: priceOf(bar.h ?? bar.high),
    low: priceOf(bar.l ?? bar.low),
    count: Math.trunc(priceOf(bar.v ?? bar.volume)),
    date: dateOf(bar),
  };
}

/** The candles of days (0), weeks (1) or months, without today's; the bars stay as they are. */
export const candlesOf = (period: number, bars: readonly FuturesBar[]): Candle[] =>
  calcUad(kLineDataByType(period, bars.map((bar) => ({ ...bar })))).map(candleOf);
