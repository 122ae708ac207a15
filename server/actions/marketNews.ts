import type { MarketNews } from '../../src/pages/spot/SpotRelatedNewsPage';
import type { Action, Actions } from '../action';
import { allArticles, type Article } from '../data/articles';
import { findMarket } from '../data/markets';
import { newsOfSection } from '../data/sectionNews';

const MOST = 30;

const rowsOf = (articles: readonly Article[]): MarketNews[] =>
  articles.slice(0, MOST).map(({ id, title, time }) => ({ id, title, time }));

const about = (subject: string) => rowsOf(allArticles.filter(({ channel }) => channel === subject));

const aboutMarket: Action = ({ mvid }) => {
  const market = findMarket(mvid);
  return market ? rowsOf(newsOfSection(market.channel.id)) : [];
};

/** Today's news have a clock time. */
const countOfToday = (rows: MarketNews[]) => ({ count: rows.filter(({ time }) => time?.includes(':')).length });

export const marketNewsActions: Actions = {
  'news/queryNewsByQuote.do': aboutMarket,
  'news/queryNewsBySteel.do': () => about('钢厂'),
  'news/queryNewsByYard.do': () => about('废钢'),
  'news/queryNewsBySteelCount.do': () => countOfToday(about('钢厂')),
  'news/queryNewsByQuoteCount.do': () => countOfToday(about('废纸')),
};
