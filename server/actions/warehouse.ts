/*
 * Answers the requests for futures position rankings and warehouse receipts. The menus of both
 * reports are built once, when the module loads, and the handlers return them unchanged. The other
 * requests turn the posted date into a number of days back, which every lookup then shares, so the
 * parts of one reply belong to the same day. Names that lead to no contract or product end in a
 * Failure instead of an empty report.
 */
import type { PositionReply } from '../../src/pages/futures/report/positions';
import type { ProductGroup } from '../../src/pages/futures/report/productGroups';
import type { DailyComment, ReceiptReply, Warehouse } from '../../src/pages/futures/report/receipts';
import { type Actions, Failure } from '../action';
import { allArticles } from '../data/articles';
import { futuresAnalyses } from '../data/articles/futures';
import { daysAgo } from '../data/calendar';
import { contracts, findContract } from '../data/futures/contracts';
import { exchanges, productName } from '../data/futures/exchanges';
import { areasOf, findStored, receiptDays, storedProducts, type StoredProduct, warehousesIn } from '../data/futures/receipts';
import { positionDays, rankingOf } from '../data/futures/positions';
import { daysBack, reportDay } from '../data/futures/reportDays';
import { pageOf } from '../requests/paging';

const LONDON = 'LME';
const reported = exchanges.filter(({ id }) => id !== LONDON);

/** Each product with its contracts; what is not traded has no positions. */
const positionGroups: readonly ProductGroup[] = reported.map(({ name, varieties }) => ({
  text: name,
  value: name,
  values: varieties
    .filter(({ turnover }) => turnover > 0)
    .map((variety) => ({
      text: productName(variety),
      values: contracts.filter((contract) => contract.variety === variety).map(({ code }) => ({ text: code, value: code })),
    })),
}));

/**
 * Both levels carry names as their values, not ids. An exchange without stored products stays in
 * the menu with an empty list.
 */
const receiptGroups: readonly ProductGroup[] = reported.map(({ name }) => ({
  text: name,
  value: name,
  values: storedProducts
    .filter(({ exchange }) => exchange.name === name)
    .map((product) => ({ text: product.name, value: product.name })),
}));

/**
 * Callers get a product or none of their code after this runs, so they need no check of their own.
 */
function productNamed({ exchange, name }: { exchange: unknown; name: unknown }): StoredProduct {
  const product = findStored(exchange, name);
  if (!product) throw new Failure('没有这个品种的仓单');
  return product;
}

/**
 * The ids pick the futures analyses out of all articles. Their titles open with the contract's
 * name, so a title such as "铜窄幅整理：…" is then found for the product 铜 by its beginning.
 */
const analyses = new Set(futuresAnalyses.map(({ id }) => id));

/** What analysts say of a product. */
const commentsOn = ({ name }: StoredProduct): DailyComment[] =>
  allArticles
    .filter(({ id, title }) => analyses.has(id) && title.startsWith(name))
    .map(({ id, title, channel, hits, time, summary }) => ({
      id,
      text: title,
      channelName: channel,
      hits,
      time,
      description: summary,
      link: `@origin/data/news/share.do?id=${id}`,
    }));

/**
 * Worked out at load and sent with both reports, so it keeps one value for as long as the server
 * runs.
 */
const todayIsUpdate = reportDay(0) === daysAgo(0);

export const warehouseActions: Actions = {
  'warehouse/analysisNav.do': () => positionGroups,

  'warehouse/analysis.do': ({ code, dateTime }): PositionReply => {
    const contract = findContract(code);
    if (!contract) throw new Failure('没有这个合约');
    const back = daysBack(dateTime);
    return {
      dateTime: reportDay(back),
      todayIsUpdate,
      warehouseRankingTotal: positionDays(contract, back),
      warehouseRanking: rankingOf(contract, back),
    };
  },

  'warehouse/dailyPaperNav.do': () => receiptGroups,

  /** With a page it is asked for the comments alone. */
  'warehouse/dailyPaper.do': (body): ReceiptReply => {
    const product = productNamed(body);
    // Further pages of comments return here, before the date is read or any receipts are gathered.
    if (body.page) return { newsList: pageOf(commentsOn(product), body) };
    const back = daysBack(body.dateTime);
    const proportion = areasOf(product, back);
    // The first area is the one whose warehouses come with the report; the others are asked for by
    // dailyPaperArea.do. The list must not be empty, or reading the city from it throws.
    const [{ city }] = proportion;
    return {
      dateTime: reportDay(back),
      todayIsUpdate,
      proportion,
      city,
      proportionDetail: warehousesIn(product, back, city),
      positionTotal: receiptDays(product, back),
      ranking: warehousesIn(product, back),
    };
  },

  'warehouse/dailyPaperArea.do': (body): Warehouse[] =>
    warehousesIn(productNamed(body), daysBack(body.dateTime), body.city),
};
