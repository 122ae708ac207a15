/*
 * Checks the made-up comments over all sample articles: their topic fits the article, none repeats
 * within a thread or predates its article, no author comments on himself, and price remarks match
 * the quotes.
 */
import { allArticles } from '../data/articles';
import { quoteOf } from '../data/prices';
import { productIn } from '../data/commodities';
import { topicOf } from '../data/opinions/topics';
import { selfMediaArticles } from '../data/selfMedia';
import { commentsOf, threadId } from './comments';

/**
 * Puts comments and their replies into one flat list, so that the checks below cover both.
 */
const replies = (article: { id: number }) => commentsOf(threadId(article)).flatMap((comment) => [comment, ...(comment.listComment ?? [])]);

test.each([
  ['佛山铬钼钢边角市场笔记', '泽沃号', 21],
  ['无锡不锈钢：304废料持平', '不锈钢', 486],
  ['【日照奎山钢铁】巴混采购价750元/吨', '铁矿石', 36],
  ['12月3日钼铁市场价格平稳运行', '铁合金', 52],
  ['退火炉料验收', '废不锈钢', 486],
  ['采购价一览', '废纸', 98],
  ['上海盛德废旧电缆拍卖公告', '处置', undefined],
])('%s: readers speak of their own trade', (title, channel, section) => {
  expect(topicOf(title, channel).sections?.[0]).toBe(section);
});

test('no thread says a thing twice, nor begins before its article', () => {
  const threads = allArticles.map((article) => ({ article, said: replies(article) }));
  // Makes sure that there is a long thread, where repeats are likeliest; short ones alone would
  // prove little.
  expect(Math.max(...threads.map(({ said }) => said.length))).toBeGreaterThan(20);
  for (const { article, said } of threads) {
    expect(new Set(said.map(({ content }) => content)).size).toBe(said.length);
    // Compares the times as strings, which works while both are written in the same order from
    // year to minute.
    expect(said.filter(({ dateTime }) => String(dateTime) < article.updateTime)).toEqual([]);
  }
});

test('no author praises his own article', () => {
  const own = selfMediaArticles.flatMap((article) => replies(article).filter(({ userName }) => userName === article.author.nickname));
  expect(own).toEqual([]);
});

test('what readers say of a price is what its quote did that day', () => {
  const told = allArticles
    .filter(({ title }) => title.includes('日废钢市场价格'))
    .flatMap(({ day, ...article }) => replies(article).flatMap(({ content }) => {
      // From "看到无锡重废≥6mm跌了20" this takes 无锡, 跌 and 20, which becomes a change of -20. Comments of
      // another form give no city and drop out.
      const [, city, direction, change] = /^(?:看到)?(.+?)重废≥6mm([涨跌])了?(\d+)/.exec(String(content)) ?? [];
      return city ? [{ day, city, change: Number(change) * (direction === '涨' ? 1 : -1) }] : [];
    }));
  // Without this, an empty list would let the comparison below pass.
  expect(told.length).toBeGreaterThan(5);
  expect(told.map(({ day, city }) => quoteOf(productIn(city, '重废≥6mm'), day).change)).toEqual(told.map(({ change }) => change));
});
