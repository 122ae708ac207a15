/*
 * Builds the channel of a trading section and the rolling news. The first page of a section
 * carries prices, ads, futures and menus beside the news; later pages carry news alone. Both
 * channels get their news from newsPage, which leaves out what a reader closed or an author took
 * back. The set of deleted articles is shared by all sessions and lives in memory.
 */
import type { NewsItem } from '../../src/components/feed/pressRow';
import type {
  ChannelReply,
  IndustryGroup,
  PriceGroup,
  ReferencePrice,
} from '../../src/pages/home/product/channelParts';
import { accountOf } from '../users/accounts';
import { type Action, type Actions, loggedIn } from '../action';
import type { Article } from '../data/articles';
import { findChannel, type Product, products, taxOf, type Variety } from '../data/commodities';
import { channelIcons } from '../data/home/channelIcons';
import { feed } from '../data/home/feed';
import { futuresOf, millSentiment } from '../data/home/marketFigures';
import { rollingCategories, rollingNews } from '../data/home/rollingNews';
import { changeInPercent, quoteOf, quoteTime } from '../data/prices';
import { cokeChanges, priceTables } from '../data/priceTables';
import { newsOfSection, tradingSection } from '../data/sectionNews';
import { isRemoved } from '../users/marks';
import { pageOf } from '../requests/paging';
import { picture } from '../pictures';
import { maySeePrice, priceFor } from '../memberships/prices';
import type { Session } from '../http/session';
import { newsRow } from './newsLists';
import { promote, type Promotion } from '../memberships/promotions';

/**
 * Channels with these pids show figures by variety in place of quote cards and news flashes.
 */
const INDUSTRIES = [2706, 2713];
const SCRAP_STEEL = 21;
const ALLOYS = 52;
const COKE = 38;
const PIG_IRON = 37;
const IRON_ORE = 36;
const ALL = '全部';

/**
 * Ids are kept as text, because a request may send them as numbers or strings.
 */
const deletedArticles = new Set<string>();

const ads: NewsItem[] = feed.filter(({ type }) => type === 'ad');

/** The rows that the reader has not closed, with an ad on each page. */
export function newsPage(articles: readonly Article[], body: { page?: unknown }, session: Session, isManage = false) {
  // Closed and deleted rows go before the ads are placed, so the ads keep their positions whatever
  // is missing. For a visitor isAuthor is undefined, and isManage then falls back to false.
  const rows: NewsItem[] = articles
    .filter(({ id }) => !isRemoved(id, session) && !deletedArticles.has(String(id)))
    .map((article) => ({ ...newsRow(article), isManage }));
  // Ads go in at the indexes 4, 24, 44 and so on, each only if the rows reach past that point.
  // They must go in ascending order, as each one pushes the later rows on: ten articles get one
  // ad, 25 get two, if the feed has them.
  ads.forEach((ad, page) => rows.length > page * 20 + 4 && rows.splice(page * 20 + 4, 0, ad));
  // Paging comes last, so an ad takes up a row of its page.
  return pageOf(rows, body);
}

const PROMOTIONS: Promotion[] = ['prices', 'membership', 'bases', 'conference'];
/**
 * Wraps around the list: 21 % 4 = 1 gives "membership", 22 gives "bases" and 23 "conference". The
 * number must be a whole one and not negative.
 */
const promotionOf = (number: number) => PROMOTIONS[number % PROMOTIONS.length];

/** The first grades of a variety, each where it is quoted first. */
const gradesOf = ({ id }: Variety) => [
  ...new Map(products.filter(({ variety }) => variety.id === id).reverse().map((one) => [one.grade, one])).values(),
].reverse();

function quoteCard(product: Product, session: Session) {
  const quote = quoteOf(product);
  return {
    pid: product.id,
    name: product.grade,
    avg: priceFor(product, session),
    uad: quote.change,
    uadRange: changeInPercent(quote),
    dataTime: quoteTime(product, quote),
  };
}

/**
 * The word for an unchanged price differs between the lists, so the caller passes it in.
 */
function referencePrice(product: Product, steady: string, session: Session): ReferencePrice {
  const quote = quoteOf(product);
  // A change of zero shows the word for steady instead of the quote's own text.
  const uad = quote.change ? quote.uad : steady;
  const dateTime = quoteTime(product, quote);
  return { pid: product.id, name: product.grade, shortName: product.grade, priceStr: priceFor(product, session), uad, tax: taxOf(product), dateTime };
}

const inTable = (channel: number, session: Session): PriceGroup[] =>
  priceTables
    .filter(({ channelId }) => channelId === channel)
    .map(({ id, name, prices }) => ({
      parentID: channel,
      mobileVarietyNew: { id, name },
      data: prices.slice(0, 3).map((item) => {
        const quote = quoteOf(item);
        // The place is whatever field comes first in the item, so the order of the fields in the
        // price tables matters.
        return { place: Object.values(item.fields)[0], priceStr: priceFor(item, session), uad: quote.uad, dateTime: quoteTime(item, quote) };
      }),
    }));

/**
 * Takes the first three products of the variety in the order of the data.
 */
const inCities = (channel: number, { id, name }: Variety, session: Session): PriceGroup => ({
  parentID: channel,
  mobileVarietyNew: { id, name },
  data: products
    .filter(({ variety }) => variety.id === id)
    .slice(0, 3)
    .map((product) => ({ place: product.city, priceStr: priceFor(product, session), uad: quoteOf(product).uad })),
});

/**
 * The cards of scrap steel and pig iron lead to the cities' markets, and so does the first of coke; the
 * others lead to tables.
 */
function priceCards(channel: number, varieties: readonly Variety[], session: Session): PriceGroup[] {
  // The card by cities replaces the first table, which slice(1) leaves out. The channel needs at
  // least one variety.
  if (channel === COKE) return [inCities(channel, varieties[0], session), ...inTable(channel, session).slice(1)];
  return [SCRAP_STEEL, PIG_IRON].includes(channel) ? varieties.map((variety) => inCities(channel, variety, session)) : inTable(channel, session);
}

/**
 * Used as slice(1, 3): the variety's first product is skipped, since gradesOf already has it as
 * the first quote of its grade.
 */
const OTHER_CITIES = 2;

/** Each grade where it is quoted first, and what is paid for the first one elsewhere. */
const industryProducts = (variety: Variety) => [
  ...gradesOf(variety),
  ...products.filter((product) => product.variety.id === variety.id).slice(1, 1 + OTHER_CITIES),
];

const industryFigures = (varieties: readonly Variety[], session: Session): IndustryGroup[] =>
  varieties.map((variety) => ({
    name: `${variety.name}回收价`,
    mvnid: variety.id,
    list: industryProducts(variety).map((product) => {
      // The price text and isRole both depend on the session; the change and the date are filled
      // in for everyone.
      const quote = quoteOf(product);
      return {
        pid: product.id,
        name: `${product.city}${product.grade}`,
        datetime: quote.date,
        avg: priceFor(product, session),
        unit: product.unit,
        uad: quote.change,
        isRole: maySeePrice(product, session),
        barChart: picture('barChart', product.id),
      };
    }),
  }));

/**
 * A type matches as part of the title or as the whole channel name; none, or "全部", keeps all
 * articles.
 */
function newsOfType(articles: readonly Article[], type: unknown): readonly Article[] {
  if (!type || type === ALL) return articles;
  return articles.filter(({ title, channel }) => title.includes(String(type)) || channel === type);
}

/** A section's channel: which parts it has follows from what there is to show. */
export const sectionChannel: Action = (body, session): ChannelReply => {
  const pid = Number(body.pid);
  // The pid decides which parts the reply has, while the section it maps to supplies the news and
  // varieties.
  const sectionId = tradingSection(pid);
  const section = findChannel(sectionId);
  // An unknown section is answered with empty news, not with an error.
  if (!section) return { news: [] };
  const articles = newsOfSection(sectionId);
  const news = newsPage(newsOfType(articles, body.type), body, session);
  // A missing page gives NaN, which is not above 1, and so gets the full first page.
  if (Number(body.page) > 1) return { news };

  const { varieties } = section;
  const isIndustry = INDUSTRIES.includes(pid);
  // These names become the news menu, and the chosen one returns as body.type for newsOfType.
  // Scrap steel has fixed topics; the others use their varieties.
  const categories = pid === SCRAP_STEEL ? ['钢厂', '企业', '政策'] : varieties.map(({ name }) => name);
  // Quote cards take up to three grades of each variety and eight in all, so early varieties can
  // crowd out later ones. Element prices come from the second variety of channel 9, which must
  // therefore exist.
  return {
    news,
    fgcyData: isIndustry ? industryFigures(varieties, session) : [],
    ad: [0, 1].map((number) => promote(promotionOf(pid + number), 'banner')),
    products: isIndustry ? [] : varieties.flatMap((variety) => gradesOf(variety).slice(0, 3)).slice(0, 8).map((one) => quoteCard(one, session)),
    subscription: channelIcons.get(pid) ?? [],
    topData2: pid === IRON_ORE ? inTable(pid, session) : [],
    zelvoPrice: pid === ALLOYS ? varieties.flatMap(gradesOf).slice(0, 5).map((one) => referencePrice(one, '稳', session)) : [],
    elementPrice: pid === ALLOYS ? gradesOf(findChannel(9)!.varieties[1]).map((one) => referencePrice(one, '平', session)) : [],
    newsFlash: isIndustry ? [] : articles.slice(0, 6).map(({ title }) => ({ priceStr: title })),
    futures: futuresOf(pid),
    marketSentiment: pid === SCRAP_STEEL ? millSentiment() : null,
    topData: pid === IRON_ORE ? [] : priceCards(pid, varieties, session),
    centerText: pid === COKE ? cokeChanges : [],
    adCenter: [promote(promotionOf(pid + 2))],
    newsNav: categories.length > 1 ? [ALL, ...categories].map((category) => ({ category })) : [],
  };
};

/** News around the clock; authors may take articles back. */
export const rollingChannel: Action = (body, session): ChannelReply => ({
  news: newsPage(rollingNews(body.channel), body, session, accountOf(session)?.isAuthor),
});

export const sectionChannelActions: Actions = {
  'index/indexNav7Ride24.do': () => [{ values: rollingCategories }],

  'corp/delArt.do': loggedIn(({ id }, session) => {
    // newsPage reads this set for sections and rolling news alike, so the article vanishes from
    // both, for every reader.
    if (accountOf(session)?.isAuthor) deletedArticles.add(String(id));
    return true;
  }),
};
