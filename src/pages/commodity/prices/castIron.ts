import { priceColor, timeColor } from '@/services/CommonUtils';
import type { ColorRule } from '@/services/CommonUtils';
import { listOf } from '@/services/http/paging';

/** A row holds the fields that its table names, and what its history needs to know. */
export type CastIronRow = {
  productID?: number | string | null;
  specification?: string | null;
  tax?: string | null;
  originplace?: string | null;
  lastprice?: string | number | null;
  uad?: string | number | null;
  /** Set for those who may open the history. */
  role?: unknown;
  [field: string]: unknown;
};

/** Prices with the columns and filters that the server chooses for them. */
export type CastIronPriceTable = {
  /** The title of each column by the field that it shows; "price+tax" shows two. */
  nav?: Record<string, string> | null;
  /** The name of each filter by its field. */
  filter?: Record<string, string> | null;
  list?: CastIronRow[] | null;
};

const ALL = '全部';
const CHANGE = '涨跌';
const PRICE = '报价';
const NARROW = ['省份', CHANGE];

type FilterMenu = { key: string; caption: string; values: { text: string }[] };

/** A menu for each filter, with all values that its field has. */
export function filterMenus({ filter, list }: CastIronPriceTable): FilterMenu[] {
  return Object.entries(filter ?? {}).map(([key, caption]) => {
    const texts = listOf<CastIronRow>(list).map((row) => String(row[key] ?? ''));
    return { key, caption, values: [ALL, ...new Set(texts.filter(Boolean))].map((text) => ({ text })) };
  });
}

/** The rows that match every choice. */
export function matching(rows: readonly CastIronRow[], chosen: Record<string, string>): CastIronRow[] {
  const choices = Object.entries(chosen).filter(([, value]) => value !== ALL);
  return rows.filter((row) => choices.every(([field, value]) => String(row[field] ?? '') === value));
}

/** A change in one line is told by its colour alone, a time under it by a red of its own. */
const underChange: ColorRule = (texts: string) => ({ color: '#666666', ...timeColor(texts) });

/** The columns of a table, with prices and changes in the colour of the row's change. */
export function columnsOf(nav: Record<string, string>) {
  const headers = Object.values(nav);
  const columnsNamed = (name: string) => headers.flatMap((header, column) => (header === name ? [column] : []));
  const prices = columnsNamed(PRICE);
  const change = headers.lastIndexOf(CHANGE);
  const extra: Record<number, { color1?: ColorRule; color2?: ColorRule }> = {};
  for (const column of prices) extra[column] = { color2: '#666666' };
  if (change >= 0) extra[change] = { color1: priceColor, color2: underChange };
  return {
    headers,
    itemKeys: Object.keys(nav),
    flexArr: headers.map((header) => (NARROW.includes(header) ? 1 : 1.5)),
    colorRule: change >= 0 ? ([change, priceColor] as const) : {},
    colorRuleExtra: extra,
    useColorRuleIndexArray: prices,
  };
}
