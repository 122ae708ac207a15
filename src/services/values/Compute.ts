import { Decimal } from 'decimal.js';

import { numIsNotEmpty } from './checks';
import { withoutCommas } from './texts';

const round = (value: Decimal, decimals: number) =>
  value.toDecimalPlaces(decimals, Decimal.ROUND_HALF_UP);

/** Sums without the rounding errors of floating-point numbers; halves are rounded away from zero. */
export const Compute = {
  /** A decimal number to go on computing with. */
  get: (value: number | string): Decimal => new Decimal(value),

  /** The sum of a list, rounded after each addition; null when nothing in it is a number. */
  reduceAdd(list?: readonly unknown[] | null, decimals = 2): number | null {
    const figures = list?.map((value) => (typeof value === 'string' ? withoutCommas(value) : value));
    if (!figures?.some(numIsNotEmpty)) return null;
    const [first, ...rest] = figures.map((value) => new Decimal(numIsNotEmpty(value) ? Number(value) : 0));
    const sum = rest.reduce((total, value) => round(total.plus(value), decimals), first);
    return round(sum, decimals).toNumber();
  },

  toNum(value: unknown, decimals?: number): number | null {
    if (!numIsNotEmpty(value)) return null;
    return decimals ? round(new Decimal(Number(value)), decimals).toNumber() : Number(value);
  },
};
