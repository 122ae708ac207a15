import type { ChannelNavigation, FilterColumn, QuoteChannel, QuoteMarketRow } from '../../src/services/quotes/markets';
import type { PriceHistory } from '../../src/pages/spot/history';
import type { ProductTable } from '../../src/services/quotes/quote';
import { accountOf } from '../users/accounts';
import { type Actions, Failure } from '../action';
import { minutesSince } from '../data/calendar';
import { commodityChannels } from '../users/channelOrder';
import { type Channel, findChannel, taxOf } from '../data/commodities';
import { companies, type Company, type TradeName } from '../data/companies';
import { findIronPrice } from '../data/ironMills';
import { areaId, findMarket, type Market, markets } from '../data/markets';
import { findMillPrice } from '../data/millPrices';
import { CLOSED, historyOf, type Priced, quotedAt, quoteOf, quoteTime } from '../data/prices';
import { findQuotedPrice } from '../data/quotedPrices';
import { maySeeHistory, maySeeMill, maySeePrice, needRight } from '../memberships/prices';
import { mayExport } from '../memberships/rights';
import type { Session } from '../http/session';
import { bookableCompanies } from './marketCompanies';
import { findAnyMill } from './mills';
import { starOf } from './quoteStars';
import { promote } from '../memberships/promotions';

/** The variety of what building projects pay. */
const PROJECT_QUOTES = 461;
const ALL = 0;
const HEADLINES = 4;
/** How many minutes a price counts as new. */
const JUST_NOW = 60;
const CHANGE_COLORS: Record<string, string> = { 涨: '#FF0000', 跌: '#2AAB5A' };

function areasOf(some: readonly Market[]): FilterColumn {
  const areas = [...new Set(some.map(({ province }) => province))];
  return { name: 'area', values: [{ text: '全部地区', id: ALL }, ...areas.map((text) => ({ text, id: areaId(text) }))] };
}

export function filtersOf({ id, varieties }: Channel): FilterColumn[] {
  return [
    { name: 'variety', values: [{ text: '全部品种', id: ALL }, ...varieties.map((one) => ({ text: one.name, id: one.id }))] },
    areasOf(markets.filter(({ channel }) => channel.id === id)),
  ];
}

const navigationOf = ({ id, text }: Pick<QuoteChannel, 'id' | 'text'>): QuoteChannel => ({
  id,
  text,
  quoteList: filtersOf(findChannel(id)!),
});

export const maySee = ({ products: [first] }: Market, session: Session) => maySeePrice(first, session);

export function marketRow(market: Market, session: Session): QuoteMarketRow {
  const isAllowed = maySee(market, session);
  const [first] = market.products;
  const quote = quoteOf(first);
  return {
    id: market.id,
    title: market.title,
    lastTime: minutesSince(quotedAt(first, quote)) < JUST_NOW ? '刚更新' : null,
    time: quoteTime(first, quote),
    hasRight: isAllowed,
    items: market.products.slice(0, HEADLINES).map((product) => {
      const { priceStr, uad } = quoteOf(product);
      return {
        pid: product.id,
        text: `${product.city}${product.grade}`,
        price: isAllowed ? priceStr : CLOSED,
        uad,
        color: CHANGE_COLORS[uad[0]] ?? null,
      };
    }),
  };
}

/** The markets of a channel, or of all of them, that a choice of filters leaves. */
export function marketsIn(channelId: unknown, filter?: { variety?: unknown; area?: unknown }): Market[] {
  const fits = (wanted: unknown, own: number) => !wanted || Number(wanted) === own;
  return markets.filter(
    ({ channel, variety, province }) =>
      fits(channelId, channel.id) && fits(filter?.variety, variety.id) && fits(filter?.area, areaId(province)),
  );
}

/** Who buys and sells what a channel lists. */
const TRADES: Record<number, TradeName> = { 21: 'yard', 98: 'paper', 52: 'alloy', 20: 'metals', 486: 'metals', 2706: 'dismantler' };

const companiesOf = ({ channel, variety, province }: Market) => {
  // Those that sell the very goods come first, and among them those of the market's own province.
  const fit = (one: Company) => 2 * Number(one.sells.includes(variety.name)) + Number(one.province === province);
  return companies
    .filter(({ trade }) => trade === TRADES[channel.id])
    .sort((one, other) => fit(other) - fit(one))
    .slice(0, 8)
    .map(({ id, name, logo, sells, contacts: [{ name: linkMan, tel }] }, index) => ({
      corpID: id,
      corpName: name,
      avatar: logo,
      sellInfo: sells,
      linkMan,
      linkTel: index === 5 ? '' : tel,
    }));
};

const MARKET_AD = promote('bases');

function marketTable(market: Market, session: Session): ProductTable {
  if (!maySee(market, session)) return { hasRight: false };
  return {
    hasRight: true,
    data: {
      head: ['地区', '品名', '单位', '价格类型'],
      body: market.products.map((product) => {
        const quote = quoteOf(product);
        return {
          id: product.id,
          item: [product.city, product.grade, product.unit, taxOf(product)],
          price: quote.priceStr,
          uad: quote.uad,
          time: quoteTime(product, quote),
          remarks: product.id % 5 === 2 ? '现款现货' : null,
          ...starOf(product.id, session),
        };
      }),
    },
    tips: '以上为当日市场主流成交价，仅供参考。',
    showCompany: bookableCompanies(market).length > 0,
    viewAdMobile: market.channel.id === 21 ? MARKET_AD : null,
    corpInfo: companiesOf(market),
  };
}

type Range = { begin?: string | null; end?: string | null };

const historyRows = (item: Priced, { begin, end }: Range) =>
  historyOf(item, begin, end).map((quote) => ({
    datetime: quote.date,
    showDatetime: quotedAt(item, quote).slice(11),
    priceStr: quote.priceStr,
    uad: quote.uad,
    avgPrice: quote.price,
  }));

export const quoteActions: Actions = {
  'quote/navigation.do': (_body, session): ChannelNavigation => {
    const { showData, moreData, roleName } = commodityChannels(accountOf(session));
    return { show: showData.map(navigationOf), more: moreData.map(navigationOf), roleName };
  },

  'quote/queryQuote.do': ({ id, filter }, session): QuoteMarketRow[] =>
    marketsIn(id, filter).map((market) => marketRow(market, session)),

  'quote/queryArea.do': () => areasOf(markets.filter(({ variety }) => variety.id === PROJECT_QUOTES)),

  'quote/queryProductData.do': ({ mvid }, session): ProductTable => {
    const market = findMarket(mvid);
    if (!market) throw new Failure('没有找到该市场');
    return marketTable(market, session);
  },

  'quote/queryQuoteData.do': ({ productID, ...range }, session): PriceHistory => {
    const quoted = findQuotedPrice(productID);
    if (!quoted) throw new Failure('没有找到该品种的价格');
    needRight(maySeeHistory(quoted.item, session), session);
    return {
      data: historyRows(quoted.item, range),
      specifications: quoted.name,
      priceType: quoted.priceType,
      exportPdf: true,
      exportRole: mayExport(accountOf(session)),
      isSubscribe: starOf(productID, session).isPush,
    };
  },

  'index/queryFactoryDataType.do': ({ factoryID, name, ...range }, session): PriceHistory => {
    const price = findIronPrice(factoryID, name) ?? findMillPrice(factoryID, name);
    const mill = findAnyMill(factoryID);
    if (!price || !mill) throw new Failure('没有找到该钢厂的价格');
    needRight(maySeeMill(mill, session), session);
    return { data: historyRows(price, range) };
  },
};
