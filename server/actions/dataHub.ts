/*
 * Assembles the home page of the data hub from price series, the sentiment vote, arrivals of
 * goods, inventories and policy articles, and serves the arrivals for the map. Most of the work is
 * turning the latest reading of a series into the cell that the page expects. Prices pass through
 * valueFor, which closes them to sessions without the right, while arrivals are shown to everyone.
 */
import type { Arrival, PriceCell, TreasureHomeReply } from '../../src/pages/data/dataHub';
import type { ArrivalReply } from '../../src/pages/data/SteelScrapMapPage';
import type { Actions } from '../action';
import { policies, policyChannels } from '../data/policies';
import { quoteTime } from '../data/prices';
import { arrivals, catalogue, latestOf, type Series } from '../data/series';
import type { Session } from '../http/session';
import { inventories, valueFor } from './dataSeries';
import { policyItem } from './policies';
import { votesFor } from './sentiment';

const SHOWN_ARTICLES = 5;
const SHOWN_AREAS = ['江苏', '河北', '广东'];

const priceCell = (series: Series, session: Session): PriceCell => {
  // A series with a daily quote takes its time from that quote, any other from itself; the date of
  // the latest reading is used either way.
  const { date, value, change } = latestOf(series);
  return {
    productID: series.id,
    city: series.name,
    dataTime: quoteTime(series.daily ?? series, { date }),
    priceStr: valueFor(series, value, session),
    uad: change,
    diffName: series.group,
    propValueStr: series.unit,
  };
};

const arrivalIn = (series: (typeof arrivals)[number]): Arrival => {
  const { date, value, change } = latestOf(series);
  return { pid: series.id, diffName: series.area, priceStr: String(value), uad: change, datetime: quoteTime(series, { date }) };
};

/** The latest articles of each channel. */
const latestArticles = () =>
  Object.fromEntries(
    Object.entries(policyChannels).map(([channel, categories]) => {
      // A channel groups its categories one level deeper, so they are flattened to a plain list of
      // ids before the articles are matched.
      const ids = Object.values(categories).flat().map(({ categoryID }) => categoryID);
      const own = policies.filter(({ categoryID }) => ids.includes(categoryID));
      // Takes the first five in the order of policies, so that list has to run from new to old for
      // these to be the latest.
      return [channel, own.slice(0, SHOWN_ARTICLES).map(policyItem)];
    }),
  );

/**
 * In the home page's price list, the index counts through the whole catalogue and not within the
 * two groups: positions 0, 1, 5 and 6 can pass, 2 to 4 can't. Adding a series to the catalogue
 * therefore changes which prices appear.
 */
export const dataHubActions: Actions = {
  'treasure/index.do': (_body, session): TreasureHomeReply => ({
    data: catalogue.filter(({ group }, index) => ['废钢价格', '钢材价格'].includes(group) && index % 5 < 2).map((series) => priceCell(series, session)),
    vote: votesFor(session),
    arrival: arrivals.filter(({ area }) => SHOWN_AREAS.includes(area)).map(arrivalIn),
    inventory: inventories().slice(0, 3),
    article: latestArticles(),
  }),

  'treasure/queryArrivalOfGoods.do': (): ArrivalReply => ({
    url: '@origin/map/arrivals.html',
    data: Object.fromEntries(arrivals.map((series) => [series.area, arrivalIn(series)])),
  }),
};
