import { Compute } from '@/services/values/Compute';
import { FuturesUtils } from '@/services/futures/FuturesUtils';
import { listOf } from '@/services/http/paging';
import type { PayPriceOption } from '@/services/payment/prices';

/** A row of the catalogue of catalytic converters. */
export type CatalystProductRow = {
  id: number | string;
  picture?: string | null;
  productName?: string | null;
  /** A number, or words such as "面议". */
  price?: number | string | null;
  specification?: string | null;
  type?: string | null;
};

/** One piece of a converter. */
export type CatalystSpecification = {
  specification?: string | null;
  /** Of the powder, in kilograms. */
  weight?: number | null;
  price?: number | null;
  /** What the palladium, the platinum and the rhodium in it are worth. */
  ba?: number | null;
  bo?: number | null;
  lao?: number | null;
};

export type CatalystProduct = {
  productName?: string | null;
  description?: string | null;
  picture?: { url: string }[] | null;
  specificationList?: CatalystSpecification[] | null;
};

/** Whether the user may see the catalogue's products, and what that costs by the month. */
export type CatalystVipReply = { isVIP?: boolean; price?: PayPriceOption[] | null };

type Figure = 'weight' | 'price' | 'ba' | 'bo' | 'lao';

const MOST_PARTS = 4;
/** As exact as the pieces themselves. */
const DECIMALS = 8;

const valuesOf = (product: CatalystProduct | null, figure: Figure) =>
  listOf<CatalystSpecification>(product?.specificationList).map((piece) => piece[figure]);

/** The sum over all pieces of a converter; null when there is nothing to add up. */
export const sumOf = (product: CatalystProduct | null, figure: Figure) =>
  Compute.reduceAdd(valuesOf(product, figure), DECIMALS);

/** The sum as it is shown; an empty text when there is none. */
export function roundedSum(product: CatalystProduct | null, figure: Figure): string {
  const rounded = FuturesUtils.changeDecimal(sumOf(product, figure), 2);
  return rounded === false ? '' : String(rounded);
}

/** "(1.2+0.8)": what the pieces add to a sum, when there are several. */
export function partsOf(product: CatalystProduct | null, figure: Figure): string {
  const [first, second, ...others] = valuesOf(product, figure).slice(0, MOST_PARTS);
  if (second === undefined) return '';
  return `(${[first, second, ...others.filter(Boolean)].map((value) => value ?? 0).join('+')})`;
}
