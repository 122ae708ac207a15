/*
 * Works out once, when the module loads, which certified yards changed their price on the latest
 * trading days, and keeps the results as readable notices. The quote of a base's first product
 * decides whether a day gets a notice, while the table in the body lists all its products. Lookups
 * search the finished list.
 */
import { table, text } from './articles/article';
import { daysOfTrade, monthAndDay, publishedOn } from './calendar';
import { companiesIn, type Company } from './companies';
import { quoteClock, quoteOf } from './prices';
import type { Reading } from './readings';
import { isCertified, productsAt } from './scrapBases';

const FIRST_ID = 820_001;
const DAYS_KEPT = 7;
/** Room for the ids of the days between. */
const MOST_DAYS = 20;

/** What a scrap base tells its suppliers when it pays something else than the day before. */
type BaseNotice = Reading & { base: Company };

/**
 * Gives an empty array for a base without products or a day without change, which the caller's
 * `flatMap` drops.
 */
function noticeOf(base: Company, order: number, days: number): BaseNotice | [] {
  const products = productsAt(base);
  const [first] = products;
  const quote = first && quoteOf(first, days);
  if (!quote?.change) return [];
  const { name } = base;
  // The word carries the direction, so the number loses its sign: -30 becomes 下调30元/吨.
  const change = `${quote.change > 0 ? '上调' : '下调'}${Math.abs(quote.change)}元/吨`;
  const summary = `${monthAndDay(days)}起${first.grade}收购价${change}，执行${quote.price}元/吨。`;
  const rows = products.map((product) => [product.grade, quoteOf(product, days).priceStr, quoteOf(product, days).uad]);
  // The second base (order 1) three days ago gets 820001 + 20 + 3 = 820024.
  return {
    base,
    id: FIRST_ID + order * MOST_DAYS + days,
    title: `${name}${first.grade}收购价${change}`,
    summary,
    channel: '基地',
    ...publishedOn(days, quoteClock(base.id)),
    body: text(`${name}通知：${summary}`) + table(['料型', `价格(${first.unit})`, '涨跌'], rows),
  };
}

/** The notices of the certified bases, newest first. */
export const baseNotices: readonly BaseNotice[] = companiesIn('yard')
  .filter(isCertified)
  .flatMap((base, order) => daysOfTrade(DAYS_KEPT).flatMap((days) => noticeOf(base, order, days)))
  .sort((one, other) => other.updateTime.localeCompare(one.updateTime));

export const findBaseNotice = (id: unknown): Reading | undefined => baseNotices.find((notice) => String(notice.id) === String(id));
