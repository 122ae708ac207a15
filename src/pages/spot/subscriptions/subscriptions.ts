import { listOf } from '@/services/http/paging';
import { type FilterColumn, soundColumns } from '@/services/quotes/markets';
import { HIDDEN_PRICE, type QuoteRow } from '@/services/quotes/quote';

/** A section of the trade whose prices can be subscribed to, with its filters. */
export type QuoteKind = { id?: number; text: string; quoteList?: FilterColumn[] | null };

/** The answer of "quote/navigationAll.do" and "quote/corpSubscribesNav.do". */
export type SubscriptionNavigation = { show?: QuoteKind[] | null };

/** The answer of "quote/corpSubscribesData.do": what the user has subscribed to. */
export type SubscribedPrices = { hasRight?: boolean; data?: { body?: QuoteRow[] | null } | null };

/** The prices of an answer. Without the right to them none is shown, even if they were sent. */
export function pricesIn(reply: SubscribedPrices | null): QuoteRow[] {
  const rows = listOf<QuoteRow>(reply?.data?.body);
  return reply?.hasRight === true ? rows : rows.map((row) => ({ ...row, price: HIDDEN_PRICE }));
}

/** What a list is filtered by: the text that was searched for, the kind, and a choice for each further column. */
export type SubscriptionFilter = { search: string; id?: number | string; [column: string]: unknown };

const KIND_COLUMN = 0;
const ALL_AREAS = '所有地区';

/** The kinds of an answer, each with the filters that can be drawn. */
export const soundKinds = (reply?: SubscriptionNavigation | null): QuoteKind[] =>
  listOf<QuoteKind>(reply?.show).map((kind) => ({ ...kind, quoteList: soundColumns(kind.quoteList) }));

/** The choice among these kinds, beside the filters of the first group of the navigation. */
export function filterColumns(kinds: readonly QuoteKind[], first?: QuoteKind): FilterColumn[] {
  const values = kinds.map(({ text, id = 0 }) => ({ text, id }));
  return [{ name: 'id', values }, ...(first?.quoteList ?? [])];
}

/** The filter after a choice; another kind has filters of its own, so that the others are dropped. */
export function choose(
  filter: SubscriptionFilter,
  column: number,
  name: string,
  { text, id }: FilterColumn['values'][number],
): SubscriptionFilter {
  if (column === KIND_COLUMN) return { search: filter.search, id };
  return { ...filter, [name]: text === ALL_AREAS ? null : id };
}
