/*
 * Checks that the words offered to readers really lead somewhere in the articles, prices and
 * goods. SOURCES gives the three searches one signature, and count reduces each reply to its
 * number of rows, so that the same expectations fit all of them.
 */
import { hotWords } from '../data/home/channels';
import type { Session } from '../http/session';
import { goodsSourceActions } from './goodsSources';
import { quoteSubscriptionActions } from './quoteSubscriptions';
import { hotSearches, searchActions } from './search';

const session: Session = { id: 'test' };
const SOURCES = {
  articles: (search: string, page = 1) => searchActions['applets/indexByProduct_v2.do']({ search, page }, session),
  prices: (search: string, page = 1) =>
    quoteSubscriptionActions['applets/queryQuote.do']({ filter: { search }, page }, session),
  goods: (search: string, page = 1) => goodsSourceActions['goodsSource/sourceData.do']({ search, page }, session),
};
/**
 * Counts one page only, the first unless another is given.
 */
const count = (kind: keyof typeof SOURCES, search: string, page?: number) =>
  (SOURCES[kind](search, page) as unknown[]).length;

test.each(hotSearches)('what many search for, such as %s, is found in every list', (word) => {
  expect(count('articles', word)).toBeGreaterThan(0);
  expect(count('prices', word)).toBeGreaterThan(0);
  expect(count('goods', word)).toBeGreaterThan(0);
});

test.each(hotWords)('the home tab offers %s, which has articles', (word) => {
  expect(count('articles', word)).toBeGreaterThan(0);
});

test('there are words with several pages, with a single hit and with none', () => {
  // The kind stands in the compared array, so that a failure tells which list it was.
  for (const kind of ['articles', 'prices', 'goods'] as const) {
    expect([kind, count(kind, '废钢', 2) > 0, count(kind, '火星')]).toEqual([kind, true, 0]);
  }
  const titles = searchActions['applets/getIndexWantQuery.do']({}, session) as { text: string }[];
  // Each suggested title must find exactly its own article, so a title that occurs inside another
  // article breaks this.
  expect(titles.map(({ text }) => count('articles', text))).toEqual(titles.map(() => 1));
  expect(count('prices', '上海废钢价格')).toBe(1);
});
