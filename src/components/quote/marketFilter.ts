import type { QuoteRow } from '@/services/quotes/quote';

const ALL = '全部';

/** The one choice that a market's table is filtered by. */
export type ColumnFilter = { column: number; value: string };

/** What each column can be filtered by: everything, then its texts in the order of the rows. */
export function columnValues(rows: readonly QuoteRow[], offersEmpty = false): string[][] {
  const sets: Set<string>[] = [];
  for (const { item } of rows) {
    item?.forEach((text, column) => (sets[column] ??= new Set([ALL])).add(text));
  }
  return Array.from(sets, (set) => [...(set ?? [])].filter((text) => offersEmpty || text));
}

/** Whether a row shows. Texts are compared as the server sent them; a row without that column stays, unless told otherwise. */
export function passes({ item }: QuoteRow, filter: ColumnFilter | null, dropsShortRows = false): boolean {
  if (!item?.length) return false;
  if (!filter || filter.value === ALL) return true;
  if (filter.column >= item.length) return !dropsShortRows;
  return item[filter.column] === filter.value;
}
