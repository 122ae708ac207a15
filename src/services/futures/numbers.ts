import { Decimal } from 'decimal.js';

import { withoutCommas } from '@/services/values/texts';

/** A value of the futures data, as a number or as a text that holds one. */
export type Figure = number | string | null | undefined;

const HUNDRED_MILLIONS = 100_000_000;
const TEN_THOUSANDS = 10_000;
const NO_VALUE = '--';

/** The number that a value begins with: 12.5 for "12.5元", NaN for "abc". */
export const leadingNumber = (value: unknown): number =>
  typeof value === 'number' ? value : parseFloat(withoutCommas(String(value)));

/** A price that is missing counts as 0. */
export const priceOf = (value: Figure): number => leadingNumber(value) || 0;

/** The number that the whole value is; NaN for "12.5元" and for an empty text. */
export const wholeNumber = (value: unknown): number => {
  if (typeof value === 'string' && value.trim()) return Number(withoutCommas(value));
  return typeof value === 'number' ? value : NaN;
};

/** The value rounded to so many decimals, halves upwards; false when it is no number. */
export function changeDecimal(value: unknown, places: number | string): number | false {
  const number = leadingNumber(value);
  if (Number.isNaN(number)) return false;
  const factor = 10 ** Number(places);
  return Math.floor(number * factor + 0.5) / factor;
}

/** How many decimals a number has; trailing zeros don't count. */
export function getDecimalNum(value: unknown): number {
  const number = wholeNumber(value);
  return Number.isFinite(number) ? new Decimal(number).decimalPlaces() : 0;
}

/** How many decimals the change between two prices has: from 799.5 to 800 it is 0.5. */
export const changeDecimals = (one: unknown, other: unknown): number =>
  Math.max(getDecimalNum(one), getDecimalNum(other));

/** A price to show. Without `digits` it has two decimals, and a small price keeps all of its own. */
export function formatSIPrice(value: any, digits?: Figure): any {
  const places = digits === null || digits === '' ? 0 : wholeNumber(digits);
  if (!Number.isNaN(places)) return changeDecimal(value, places);
  return Math.abs(Number(changeDecimal(value, 0))) > 1 ? changeDecimal(value, 2) : value;
}

/** A quantity to show: whole numbers above 10000 are counted in 万 or 亿. */
export function candyBigNum(value: any): any {
  const number = wholeNumber(value);
  if (!Number.isInteger(number)) return value;
  if (number > HUNDRED_MILLIONS) return `${changeDecimal(number / HUNDRED_MILLIONS, 2)}亿`;
  return number > TEN_THOUSANDS ? `${changeDecimal(number / TEN_THOUSANDS, 2)}万` : value;
}

/** The price in a field of the record, or the price itself without a key; "--" when there is none. */
export function candyPriceTxtByKey(source: any, key?: string | null, digits?: Figure): any {
  const price = formatSIPrice(key ? source?.[key] : source, digits);
  return wholeNumber(price) ? price : NO_VALUE;
}

/** As `candyPriceTxtByKey`, for a quantity. */
export function candyNumTxtByKey(source: any, key?: string | null): any {
  const quantity = key ? source?.[key] : source;
  return wholeNumber(quantity) ? candyBigNum(quantity) : NO_VALUE;
}

/** A label of a value axis whose labels lie `step` apart. */
export function candyNum(value: unknown, step: number): string | number {
  const number = leadingNumber(value);
  return Math.round(step) <= 1 ? number.toFixed(4) : Math.round(number);
}
