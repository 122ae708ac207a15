import { listOf } from '@/services/http/paging';
import type { PriceHistoryRow } from '@/services/quotes/priceHistory';
import type { QuoteFlags } from '@/services/quotes/quote';

/** The price whose history is shown: that of a product, or what a mill pays for one kind of scrap. */
export type Subject = QuoteFlags & {
  id?: number | string | null;
  item?: string | readonly string[] | null;
  factoryID?: number | string | null;
  name?: string | null;
  price?: unknown;
  uad?: unknown;
};

/** The answer of both history actions. */
export type PriceHistory = {
  /** Newest first. */
  data?: PriceHistoryRow[] | null;
  /** What a price certificate is about. */
  priceType?: string | null;
  specifications?: string | null;
  /** Whether there are certificates, and whether the user may have one. */
  exportPdf?: boolean | null;
  exportRole?: boolean | null;
  isSubscribe?: boolean | null;
};

export const isMill = ({ factoryID, name }: Subject): boolean => Boolean(factoryID && name);

/** The screen's title: the properties of a product make one text, without the comma after the first. */
export function titleOf(subject: Subject): string {
  if (isMill(subject)) return subject.name!;
  return String(subject.item ?? '')
    .replace('\n', ',')
    .replace(',', '')
    .replace(',,', '');
}

/** The action that has the history, with what it is asked for. */
export function requestOf(subject: Subject, begin: string | null, end: string | null): [action: string, params: object] {
  const { factoryID, name, id } = subject;
  return isMill(subject)
    ? ['index/queryFactoryDataType.do', { begin, end, factoryID, name }]
    : ['quote/queryQuoteData.do', { begin, end, productID: id }];
}

/** The days that count; those of a mill have an average that is a number. */
export function rowsOf({ data }: PriceHistory, subject: Subject): PriceHistoryRow[] {
  const rows = listOf<PriceHistoryRow>(data).filter(({ datetime }) => datetime && typeof datetime === 'string');
  return isMill(subject) ? rows.filter(({ avgPrice }) => typeof avgPrice === 'number') : rows;
}
