import { chance } from './chance';
import { daysAgo, PRICES_KNOWN, publishedOn, tradingDays } from './calendar';

/** Anything with a value that moves from day to day: a product's price, a stock, a profit. */
export type Priced = {
  /** Decides how it moves; two series with one id are the same. */
  id: number;
  /** The id of the series that this one repeats, if it has none of its own. */
  movesAs?: number;
  /** Today's value. */
  price: number;
  /** The smallest change, 10 if not given. */
  step?: number;
  /** How far it usually strays from today's value, a twentieth of it if not given. Set it for values around zero. */
  swing?: number;
  /** Series with the same one rise and fall together, each with its own small differences. */
  market?: number;
  /** Those with the same one come out together, all others at a time of their own. */
  edition?: number;
  /** Quoted as a range that is so wide, such as "2190-2230". */
  width?: number;
  /** What it is made of, if it moves with others alone: so much of each. */
  parts?: readonly Part[];
};

type Part = readonly [share: number, item: Priced];

export type Quote = {
  /** As "2025-05-28". */
  date: string;
  price: number;
  /** The price as lists show it, a range where the trade quotes one. */
  priceStr: string;
  /** Against the trading day before. */
  change: number;
  /** The change in words: "涨20", "跌10" or "平". */
  uad: string;
};

/** Stands for a price that the reader may not see. */
export const CLOSED = '****';

const QUIET_DAYS = 0.4;
const MEMORY = 0.99;

/** How far a market strays from today's level on each trading day, newest first, mostly between -2 and 2. */
function stroll(seed: number): Float32Array {
  const next = chance(seed);
  const levels = new Float32Array(tradingDays.length + 1);
  for (let day = 1; day < levels.length; day++) {
    const push = next() < QUIET_DAYS ? 0 : (next() + next() + next() - 1.5) * 0.37;
    levels[day] = levels[day - 1] * MEMORY + push;
  }
  return levels;
}

const strolls = new Map<number, Float32Array>();
function strollOf(seed: number): Float32Array {
  const known = strolls.get(seed) ?? stroll(seed);
  strolls.set(seed, known);
  return known;
}

/** Without the digits that adding fractions leaves behind. */
const clean = (value: number) => Number(value.toFixed(4));

/** The value on the trading day at that index of `tradingDays`. */
function priceAt({ id, movesAs = id, price, step = 10, swing = Math.abs(price) / 20, market, parts }: Priced, day: number): number {
  if (parts) return clean(Math.round(parts.reduce((sum, [share, item]) => sum + share * priceAt(item, day), 0) / step) * step);
  const own = strollOf(movesAs)[day];
  const level = market === undefined ? own : strollOf(-market)[day] + own * 0.3;
  return clean(price + Math.round((swing * level) / step) * step);
}

/** A value that follows from others, such as a sum, a difference or an average. */
export function madeOf<Details extends Omit<Priced, 'price' | 'parts'>>(parts: readonly Part[], details: Details): Details & Priced {
  const made = { ...details, parts, price: 0 };
  return { ...made, price: priceAt(made, 0) };
}

/** What takes an equal part of each. */
export const averageParts = (items: readonly Priced[], share = 1): Part[] => items.map((item) => [share / items.length, item]);

/** The change in per cent of the price before it, such as "-1.16". */
export function changeInPercent({ price, change }: Pick<Quote, 'price' | 'change'>): string {
  const before = Math.abs(clean(price - change));
  return (before ? (change / before) * 100 : 0).toFixed(2);
}

/** "涨20", "跌10" or "平". */
export function changeText(change: number): string {
  if (!change) return '平';
  return `${change > 0 ? '涨' : '跌'}${Math.abs(change)}`;
}

function quoteAt(item: Priced, day: number): Quote {
  const price = priceAt(item, day);
  const change = clean(price - priceAt(item, day + 1));
  const half = (item.width ?? 0) / 2;
  const priceStr = half ? `${clean(price - half)}-${clean(price + half)}` : String(price);
  return { date: tradingDays[day], price, priceStr, change, uad: changeText(change) };
}

const known = new Map<number, number>();

/** Where the trading day whose prices hold so many days ago stands in `tradingDays`: on a weekend, Friday. */
function placeOf(days: number): number {
  const place = known.get(days);
  if (place !== undefined) return place;
  const date = daysAgo(days);
  const found = tradingDays.findIndex((tradingDay) => tradingDay <= date);
  known.set(days, found < 0 ? tradingDays.length - 1 : found);
  return placeOf(days);
}

export const quoteOf = (item: Priced, days = 0): Quote => quoteAt(item, placeOf(days));

/** The quotes of two years or of the dates between `begin` and `end`, newest first. */
export function historyOf(item: Priced, begin?: string | null, end?: string | null): Quote[] {
  return tradingDays.flatMap((date, day) =>
    (begin && date < begin) || (end && date > end) ? [] : [quoteAt(item, day)],
  );
}

/** Prices come out within the hour before all are known, each at its own minute. */
export const quoteClock = (id: number): number => PRICES_KNOWN - 60 + (id % 60);

type Published = Pick<Priced, 'id' | 'movesAs' | 'edition'>;

/** The date and time at which a quote came out. */
export const quotedAt = ({ id, movesAs = id, edition = movesAs }: Published, { date }: Pick<Quote, 'date'>): string =>
  `${date} ${publishedOn(0, quoteClock(edition)).updateTime.slice(11)}`;

/** The same as tables show it: "07:52" for today's, "05-28" for an older one. */
export function quoteTime(item: Published, quote: Pick<Quote, 'date'>): string {
  const [date, clock] = quotedAt(item, quote).split(' ');
  return date === daysAgo(0) ? clock : date.slice(5);
}
