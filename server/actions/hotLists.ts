/*
 * Ranks feed rows by their readers, within the kinds that each list names. The menu is made from
 * the keys of the same table, so a new list needs only an entry there.
 */
import type { HotListCategory } from '../../src/pages/home/ranking/HotRankPage';
import type { Action, Actions } from '../action';
import { feed, newsRows } from '../data/home/feed';
import { pageOf } from '../requests/paging';
import { counted } from './home';

const LOTS = ['zichan', 'dis_auction', 'dis_dispose', 'dis_sell', 'dis_buy'];

/** The kinds of rows on each hot list. */
const LISTS: Record<string, readonly string[]> = {
  总榜: ['news', 'zvhNew', 'sell', ...LOTS],
  资讯: ['news'],
  泽沃号: ['zvhNew'],
  资产处置: LOTS,
  货源: ['sell'],
};

const hotList: Action = (body) => {
  // A keyword that names no list gives no kinds and thus an empty page.
  const types = Object.hasOwn(LISTS, body.keyword) ? LISTS[body.keyword] : [];
  // Current reader numbers go in before sorting, and the new array leaves the feed's own order
  // alone.
  const rows = feed.filter(({ type }) => types.includes(type)).map(counted);
  return pageOf(
    rows.sort((one, other) => other.hits - one.hits),
    body,
  );
};

export const hotListActions: Actions = {
  'index/hotListNav.do': (): HotListCategory[] => Object.keys(LISTS).map((category) => ({ category })),
  'index/getHotList.do': hotList,
  'index/mustReadList.do': (body) => pageOf(newsRows.map(counted), body),
};
