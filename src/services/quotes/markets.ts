import { listOf } from '@/services/http/paging';
import type { ListAdRow } from './QuoteUtils';
import { SCRAP_STEEL, WASTE_PAPER } from './sections';

/** One filter of a channel's markets; its `name` is the key under which a choice is sent. */
export type FilterColumn = { name: string; values: { text: string; id: number | string }[] };

/** A section of the trade with its filters: the first column lists varieties, the second areas. */
export type QuoteChannel = { id: number; text: string; quoteList?: FilterColumn[] | null };

/** The answer of "quote/navigation.do". */
export type ChannelNavigation = {
  /** The channels that the user sees, and those that he could. */
  show?: QuoteChannel[] | null;
  more?: QuoteChannel[] | null;
  roleName?: string | null;
};

/** One market among others, with some of its prices; the whole row travels on to the market's own screen. */
export type QuoteMarketRow = {
  id: number | string;
  title: string;
  /** A short tag beside the title. */
  lastTime?: string | null;
  time?: string | null;
  /** Whether the user may see the prices; a market that grants nothing is closed. */
  hasRight?: boolean | null;
  items?: MarketItem[] | null;
};

/** One of the prices that a market shows among others. */
export type MarketItem = {
  /** The product. */
  pid?: number | string;
  text: string;
  price?: string | number | null;
  uad?: string | number | null;
  color?: string | null;
};

export type MarketListRow = QuoteMarketRow | ListAdRow;

/** The filters of an answer that can be drawn. */
export const soundColumns = (quoteList: unknown): FilterColumn[] =>
  listOf<FilterColumn>(quoteList)
    .filter(({ values }) => Array.isArray(values))
    .map((column) => ({ ...column, values: listOf(column.values) }));

export const isListAd = (row: MarketListRow): row is ListAdRow => 'ad' in row && Boolean(row.ad);

/** What the screens of a market are opened with. */
export const marketParams = (row: QuoteMarketRow, channelId: number) => ({
  ...row,
  pid: channelId,
  isDuvavav: channelId === SCRAP_STEEL,
  isFeizhi: channelId === WASTE_PAPER,
});
