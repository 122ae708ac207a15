/*
 * Answers which news belong to a market, and how many of them are from today. Articles and notices
 * of different sources all pass through rowsOf, which cuts the list and keeps just the fields that
 * the client gets.
 */
import type { MarketNews } from '../../src/pages/spot/SpotRelatedNewsPage';
import type { Action, Actions } from '../action';
import { allArticles, type Article } from '../data/articles';
import { baseNotices } from '../data/baseNotices';
import { findMarket } from '../data/markets';
import { millNotices } from '../data/millNotices';
import { newsOfSection } from '../data/sectionNews';

const MOST = 30;

/**
 * The counts of today work on these rows too, so they can't exceed MOST.
 */
const rowsOf = (articles: readonly Pick<Article, 'id' | 'title' | 'time'>[]): MarketNews[] =>
  articles.slice(0, MOST).map(({ id, title, time }) => ({ id, title, time }));

const about = (subject: string) => rowsOf(allArticles.filter(({ channel }) => channel === subject));

/** The rows from the province of a market; those of all provinces where it has none. */
function near<Row>(rows: readonly Row[], mvid: unknown, placeOf: (row: Row) => { province: string }): readonly Row[] {
  // An unknown market leaves the province undefined; no row matches that, and the rows of all
  // provinces come back.
  const province = findMarket(mvid)?.province;
  const there = rows.filter((row) => placeOf(row).province === province);
  return there.length ? there : rows;
}

/**
 * Takes a bare body so that the count action below can call it directly.
 */
const millChanges = ({ mvid }: any) => rowsOf(near(millNotices, mvid, ({ mill }) => mill));
const baseChanges = ({ mvid }: any) => rowsOf(near(baseNotices, mvid, ({ base }) => base));

/**
 * Unlike near, this has nothing to fall back on: an unknown market has no news.
 */
const aboutMarket: Action = ({ mvid }) => {
  const market = findMarket(mvid);
  return market ? rowsOf(newsOfSection(market.channel.id)) : [];
};

/** Today's news have a clock time. */
const countOfToday = (rows: MarketNews[]) => ({ count: rows.filter(({ time }) => time?.includes(':')).length });

export const marketNewsActions: Actions = {
  'news/queryNewsByQuote.do': aboutMarket,
  'news/queryNewsBySteel.do': millChanges,
  'news/queryNewsByYard.do': baseChanges,
  'news/queryNewsBySteelCount.do': (body) => countOfToday(millChanges(body)),
  'news/queryNewsByQuoteCount.do': () => countOfToday(about('废纸')),
};
