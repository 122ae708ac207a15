import { withoutCommas } from '@/services/values/texts';

const NUMBER = String.raw`-?\d*\.?\d+`;
const PRICE = new RegExp(String.raw`^\s*(${NUMBER})(?:[^-\d]*-\s*(${NUMBER}))?`);

type PriceBounds = { low: number; high: number };

/** The ends of a price as lists show it: "230-240", "-50--30" or one number; NaN when there is none. */
export function priceBounds(price: unknown): PriceBounds {
  const digits = withoutCommas(String(price ?? ''));
  const [, low, high = low] = PRICE.exec(digits) ?? [];
  return { low: Number(low), high: Number(high) };
}

/** The number that a price is drawn at: the middle of a range. */
export function middlePrice(price: unknown): number {
  const { low, high } = priceBounds(price);
  return (low + high) / 2;
}
