import type { ChannelNavigation } from '@/services/channels/ChannelOrderUtils';
import type { RouteName } from '@/base/navigationTypes';

export const ARTICLES = 1;
export const PRICES = 2;

/** What the search is opened with; the results get it all, and hand back what the next search needs. */
export type SearchParams = ChannelNavigation & {
  /** Articles 1, prices 2, goods 3; other lists name kinds of their own. */
  type?: number | string;
  /** The tab that the search began on: the home tab 0, the quotes tab 1. */
  from?: number;
  /** The list that wants the text back, and how it gets it. */
  typeName?: string;
  callback?(text: string): void;
  keyword?: string;
  data?: unknown;
  pid?: number;
  pName?: string;
};

const RESULTS: Record<string, RouteName> = { 1: 'NewSearchPage', 2: 'SpotSearchPage', 3: 'ResourceSearchPage' };

/** The screen that shows what is found; none for lists that search by themselves. */
export function resultsFor({ type, from }: SearchParams): RouteName | undefined {
  return from === 0 || from === 1 ? 'SearchResultTabPage' : RESULTS[String(type)];
}

/** What the search was opened with. Opened by a link, which names no kind of search, it finds everything. */
export function searchOf(params: SearchParams): SearchParams {
  const leadsOn = (params.typeName && params.callback) || resultsFor(params);
  return leadsOn ? params : { ...params, type: ARTICLES, from: 0 };
}
