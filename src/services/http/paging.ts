import { asNumber } from '@/services/values/ids';

export type RefreshOptions = {
  /**
   * Clears the rows, which answer another question, and shows the first-load view in place of the refresh
   * indicator.
   */
  noRefreshAnim?: boolean;
  /** Leaves the list where it was scrolled to, for tabs that stand above its rows. */
  keepsPlace?: boolean;
  /**
   * The rows on show are those of another user, of other rights or of an earlier day: they go even when the new ones
   * fail to come.
   */
  dropsRows?: boolean;
  /** Nobody has asked for it (`unasked`). */
  isUnasked?: boolean;
  /** The reader has pulled the list down. */
  isPulled?: boolean;
  /** Called when the rows are there. */
  whenShown?(): void;
  [key: string]: unknown;
};

/**
 * Hands over a page. Anything but an array counts as an empty page, and a page shorter than the
 * page limit ends the list, unless `allLoaded` tells whether it does. The next page is asked for with
 * `place`, for those who need more than its number.
 */
export type Deliver = (rows?: unknown, end?: { allLoaded?: boolean; place?: unknown }) => void;

/** Loads a page and then calls `deliver` or `fail`; refreshes hand their options on. */
export type FetchPage = (
  page: number,
  deliver: Deliver,
  fail: () => void,
  options?: RefreshOptions,
  /** What the page before this one was delivered with; a first page has none. */
  place?: unknown,
) => void;

/** The rows of a reply without those that hold nothing; whatever is no list counts as an empty one. */
export function listOf<Row>(value: unknown): Row[] {
  return Array.isArray(value) ? value.filter((row) => row !== null && row !== undefined) : [];
}

/** As `listOf`, for what is known by a number alone, which can come as a text. */
export const numberedOf = <Row extends { id: number }>(value: unknown): Row[] =>
  listOf<Row>(value)
    .map((row) => ({ ...row, id: asNumber(row.id) }))
    .filter(({ id }) => typeof id === 'number');

/** As `listOf`, for tabs and buttons: one without a text could not be told from the others. */
export const labelledOf = <Row extends { text: string }>(value: unknown): Row[] =>
  listOf<Row>(value).filter(({ text }) => text && typeof text !== 'object');

/** As `labelledOf`, for tabs that the server names by their category. */
export const categoriesIn = (value: unknown): { category: string }[] =>
  listOf<{ category: string }>(value).filter(({ category }) => category && typeof category === 'string');

/** As `labelledOf`, for a menu in two levels. */
export const groupsOf = <Row extends { text: string; values?: unknown }>(value: unknown) =>
  labelledOf<Row>(value).map((group) => ({ ...group, values: labelledOf<Row>(group.values) }));
