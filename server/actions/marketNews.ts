import type { MarketNews } from '../../src/pages/spot/SpotRelatedNewsPage';
import type { Action, Actions } from '../action';
import { type Article, articles, CHANNELS } from '../data/articles';
import { findMarket } from '../data/markets';

type NewsChannel = (typeof CHANNELS)[number];

/** What is written about the markets of a channel; news about companies go with all others. */
const SUBJECTS: Record<number, NewsChannel> = { 21: '废钢', 486: '不锈钢', 484: '不锈钢', 20: '有色', 7: '有色', 9: '有色', 52: '铁合金' };

const rowsOf = (subject: NewsChannel): MarketNews[] =>
  articles.filter(({ channel }) => channel === subject).map(({ id, title, time }: Article) => ({ id, title, time }));

const aboutMarket: Action = ({ mvid }) => {
  const market = findMarket(mvid);
  return market ? rowsOf(SUBJECTS[market.channel.id] ?? '企业') : [];
};

/** Today's news have a clock time. */
const countOfToday = (rows: MarketNews[]) => ({ count: rows.filter(({ time }) => time?.includes(':')).length });

export const marketNewsActions: Actions = {
  'news/queryNewsByQuote.do': aboutMarket,
  'news/queryNewsBySteel.do': () => rowsOf('钢厂'),
  'news/queryNewsByYard.do': () => rowsOf('废钢'),
  'news/queryNewsBySteelCount.do': () => countOfToday(rowsOf('钢厂')),
  'news/queryNewsByQuoteCount.do': () => countOfToday(rowsOf('政策')),
};
