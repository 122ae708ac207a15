import { type Priced, quoteOf } from './prices';

/**
 * By how much a market has moved in so many days: the middle one of all changes, so that it has risen
 * only when most of its prices have. On a day without trade nothing moves.
 */
export function marketChange(items: readonly Priced[], days = 0, span = 1): number {
  const changes = items
    .map((item) => Number((quoteOf(item, days).price - quoteOf(item, days + span).price).toFixed(4)))
    .sort((one, other) => one - other);
  const [below, above] = [(changes.length - 1) / 2, changes.length / 2].map((place) => changes[Math.floor(place)]);
  if (below * above <= 0) return 0;
  return Math.abs(below) < Math.abs(above) ? below : above;
}

/** "上涨20元/吨", "下跌10元/吨" or "持平". */
export const movedBy = (change: number, unit = ''): string =>
  change ? `${change > 0 ? '上涨' : '下跌'}${Math.abs(change)}${unit}` : '持平';
