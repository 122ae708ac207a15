/*
 * Supplies the pages on non-ferrous scrap: menus of areas and varieties, what buyers pay, the
 * boards of the largest moves and the prices of each market. The lists of markets, products,
 * regions and purchases are derived once when the module loads and are shared by all requests.
 * Quotes are read anew for each request, and prices that depend on the reader go through priceFor
 * with the session.
 */
import type { AreaNavigation } from '../../src/pages/commodity/prices/FysCityPage';
import type { PurchasePrice } from '../../src/pages/commodity/prices/FysPurchasePricePage';
import type { ResourceNavigation } from '../../src/pages/commodity/prices/FyszySpotPage';
import type { Board } from '../../src/pages/commodity/prices/LonghuPage';
import type { ResourceGroup } from '../../src/pages/commodity/prices/resourcePrices';
import type { Actions } from '../action';
import { findChannel, type Product, products } from '../data/commodities';
import { companiesIn } from '../data/companies';
import { markets } from '../data/markets';
import { changeInPercent, quoteOf, quoteTime } from '../data/prices';
import { found } from '../requests/search';
import { priceFor } from '../memberships/prices';
import type { Session } from '../http/session';
import { maySee } from './quotes';

/** Scrap of non-ferrous metals. */
const METALS = 20;
/**
 * Loading the module fails if this channel doesn't exist, as the rest can't do without it.
 */
const { varieties } = findChannel(METALS)!;
const metalMarkets = markets.filter(({ channel }) => channel.id === METALS);
const metals = products.filter(({ channel }) => channel.id === METALS);
/**
 * The Set drops repeated provinces and keeps the order in which the markets name them.
 */
const regions = [...new Set(metalMarkets.map(({ province }) => province))];

const ALL = '全部';
const COUNTRY = '全国';
const ALL_VARIETIES = '全部品种';
const ALL_BUYERS = '全部采购商';

/** Each buyer takes some of the grades, at prices a little beside the market's. */
const purchases = companiesIn('metals').flatMap((buyer, place) => {
  // Leaves one product for each grade. Where several cities have a grade, the last product wins
  // but stands at the place of the first.
  const grades = [...new Map(metals.map((product) => [product.grade, product])).values()];
  // Each buyer skips every third grade, shifted by its place: buyer 0 skips grades 0, 3 and 6,
  // buyer 1 skips 2 and 5. The extra lies between -3 and +3 steps: for place 1 and index 2 it is
  // (5 + 6) % 7 - 3 = 1 step. This index counts the grades that are left. Nothing is random, so a
  // buyer keeps its offers after a restart.
  return grades
    .filter((_grade, index) => (index + place) % 3 !== 0)
    .map((product, index) => ({ buyer, product, extra: (((place * 5 + index * 3) % 7) - 3) * product.step! }));
});

/**
 * The price passes through priceFor and so depends on the session, while the change and its
 * percentage come straight from the quote.
 */
const mover = (product: Product, session: Session) => {
  const quote = quoteOf(product);
  return {
    pid: product.id,
    name: `${product.city}${product.grade}`,
    avg: priceFor(product, session),
    uad: quote.change,
    uadRange: changeInPercent(quote),
    dataTime: quoteTime(product, quote),
  };
};

const MOVERS = 3;

/** Those that moved most, upwards, downwards or in either direction; no board where none did. */
function board(name: string, some: readonly Product[], weight: (change: number) => number, session: Session): Board | [] {
  // The weight turns each board into the same task, largest first. For the falling board a change
  // of -30 weighs 30 and one of +10 weighs -10, which the filter drops. Products that didn't move
  // weigh 0 and are dropped everywhere.
  const list = some
    .map((product) => mover(product, session))
    .filter(({ uad }) => weight(uad) > 0)
    .sort((one, other) => weight(other.uad) - weight(one.uad));
  // An empty list stands for no board because the caller flattens its result, and an empty list
  // vanishes in that.
  return list.length ? { name, list: list.slice(0, MOVERS) } : [];
}

/**
 * No login is asked for here. Where a handler takes the session, it just passes it on to priceFor
 * and maySee.
 */
export const metalPriceActions: Actions = {
  /** What is no area stands for the whole country, as the name of a menu's entry does. */
  'index/fysQuoteNav.do': ({ area }): AreaNavigation => ({
    areas: { values: [COUNTRY, ...regions].map((text) => ({ text })) },
    variety: regions.includes(area)
      ? metalMarkets.filter(({ province }) => province === area).map(({ id, variety }) => ({ id, text: variety.name }))
      : metalMarkets.map(({ id, variety, province }) => ({ id, text: `${province}${variety.name}` })),
  }),

  'index/queryVarCorp.do': () => [
    [ALL_VARIETIES, ...varieties.map(({ name }) => name)],
    [ALL_BUYERS, ...companiesIn('metals').map(({ shortName }) => shortName)],
  ],

  'index/queryFysQuote.do': ({ variety, factory, keyword }): PurchasePrice[] => {
    // A missing choice and the menu's entry for all mean the same, and both conditions must hold
    // for a row to stay.
    const rows = purchases.filter(
      ({ buyer, product }) =>
        (!variety || variety === ALL_VARIETIES || variety === product.variety.name) &&
        (!factory || factory === ALL_BUYERS || factory === buyer.shortName),
    );
    // Searches the grade and the buyer's short name, after the two menus have narrowed the rows.
    return found(rows, ({ buyer, product }) => [product.grade, buyer.shortName], keyword).map(({ buyer, product, extra }, index) => {
      const quote = quoteOf(product);
      return {
        goodsName: product.grade,
        alikeName: buyer.shortName,
        lastPrice: String(quote.price + extra),
        time: quoteTime(product, quote),
        // Some buyers don't want to be called.
        sms: index % 7 === 4 ? '' : buyer.contacts[0].tel,
      };
    });
  },

  'index/fysLongHuList.do': (_body, session): Board[] =>
    [
      board('涨幅榜', metals, (change) => change, session),
      board('跌幅榜', metals, (change) => -change, session),
      ...varieties.map(({ id, name }) => board(`${name}异动榜`, metals.filter(({ variety }) => variety.id === id), Math.abs, session)),
    ].flat(),

  'index/queryFYSNavigation.do': (): ResourceNavigation => ({
    channel: [ALL, ...varieties.map(({ name }) => name)].map((channelName) => ({ channelName })),
    city: [ALL, ...regions].map((province) => ({ province })),
  }),

  'index/queryFYSData.do': ({ channel, city }, session): ResourceGroup[] =>
    metalMarkets
      .filter(({ variety, province }) => (!channel || channel === variety.name) && (!city || city === province))
      .map((market) => {
        // A closed market stays in the list with its products; roleID null marks it, and priceFor
        // decides what stands in place of the prices.
        const isOpen = maySee(market, session);
        return {
          text: `${market.province}${market.variety.name}`,
          roleID: isOpen ? 1 : null,
          mobileProductPrice: market.products.map((product) => {
            const quote = quoteOf(product);
            return {
              pid: product.id,
              diffName: `${product.city}${product.grade}`,
              priceStr: priceFor(product, session),
              uad: quote.uad,
              lastTime: quoteTime(product, quote),
            };
          }),
        };
      }),
};
