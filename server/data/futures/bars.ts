import { chance } from '../chance';
import { historyOf } from '../prices';
import type { Contract } from './contracts';
import { finishedDay } from './tradingClock';

/** A trading day: date, open, high, low, close, volume and settlement price. */
export type Bar = { d: string; o: number; h: number; l: number; c: number; v: number; j: number };

/** The days of which the minutes are no longer known, the oldest first. */
export function oldBars({ priced, variety, share }: Contract): Bar[] {
  const next = chance(priced.id);
  const round = (price: number) => Number((Math.round(price / variety.tick) * variety.tick).toFixed(4));
  const quotes = historyOf(priced).filter(({ date }) => date < finishedDay).reverse();
  return quotes.map(({ date, price: c }, day) => {
    const before = quotes[day - 1]?.price ?? c;
    const o = round(before + (c - before) * next() * 0.6);
    const h = round(Math.max(o, c) * (1 + next() * 0.008));
    const l = round(Math.min(o, c) * (1 - next() * 0.008));
    const v = Math.round(variety.turnover * share * 1000 * (0.85 + next() * 0.3));
    return { d: date, o, h, l, c, v, j: round((h + l + 2 * c) / 4) };
  });
}
