/** What the listings of a section are found by, beside its name and the search text. */
export type ListingFilter = {
  region: string;
  industry: string | null;
  biddingMethod: string | null;
  infoType: string | null;
  auctionStatus: string | null;
};

export const EVERYTHING: ListingFilter = {
  region: '全国',
  industry: null,
  biddingMethod: null,
  infoType: null,
  auctionStatus: null,
};

/** A search tells the server by an empty text that any way of bidding will do. */
export const EVERYTHING_FOUND: ListingFilter = { ...EVERYTHING, biddingMethod: '' };

/** A choice of a filter; the first of its `values` stands for the choice as a whole. */
export type ListingFilterEntry = { text: string; value?: string | null; values?: ListingFilterEntry[] };
export type ListingFilterColumn = { name: string; values: ListingFilterEntry[] };

/** What each menu decides. */
const FIELDS: Record<string, keyof ListingFilter> = {
  全国: 'region',
  行业: 'industry',
  信息类型: 'infoType',
  竞价方式: 'biddingMethod',
  项目状态: 'auctionStatus',
};

/** The filter after a choice in one menu, of an entry and, if it has any, of one of its values. */
export function withChoice(
  filter: ListingFilter,
  { name, values }: ListingFilterColumn,
  [first, second]: readonly [number, number],
): ListingFilter {
  const entry = values[first];
  const { value } = (second > 0 && entry.values?.[second]) || entry;
  return Object.hasOwn(FIELDS, name) && value !== undefined ? { ...filter, [FIELDS[name]]: value } : filter;
}
