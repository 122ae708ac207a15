/*
 * Answers the tabs of a section's page by their names. tabOf resolves the entry's id to a section,
 * turns the request into a Query and hands it to the function that TABS holds for the category, or
 * to a news function when it holds none. The usual course from there is to take the records of the
 * section, or of the neighbour that sectionWithPrices names, narrow them by place and channel,
 * search by keyword, cut out a page and shape its rows. Some tabs leave out steps, and some reply
 * with an object instead of a list.
 */
import type { NewsItem } from '../../src/components/feed/pressRow';
import type { IndicatorRow } from '../../src/pages/steel/research/IndicatorTable';
import type { SupplyDemandPost } from '../../src/components/market/SupplyDemandRowView';
import type { ScrapBase } from '../../src/services/market/scrapBase';
import type { PriceRow, QuoteRow } from '../../src/services/quotes/quote';
import type { Action } from '../action';
import { type Article, reportsOf } from '../data/articles';
import { findCity } from '../data/cities';
import { findChannel, type Product, productsBy } from '../data/commodities';
import { companiesIn, type TradeName } from '../data/companies';
import { type GoodsSource, goodsSources } from '../data/goodsSources';
import { goodsRequests } from '../data/goodsSources/requests';
import { type Indicator, type IndicatorKind, indicators, isNational } from '../data/indicators';
import { markets } from '../data/markets';
import { millNotices } from '../data/millNotices';
import { mills } from '../data/mills';
import { CLOSED, quoteOf, quoteTime } from '../data/prices';
import { baseRow, spotOf } from '../data/scrapBases';
import { noteRow } from '../data/scrapNotes';
import { newsOfSection, sectionOfEntry } from '../data/sectionNews';
import { pageOf } from '../requests/paging';
import { maySeePrice, priceFor } from '../memberships/prices';
import { found } from '../requests/search';
import type { Session } from '../http/session';
import { newsRow } from './newsLists';
import { marketRow } from './quotes';
import { starOf } from './quoteStars';

/** The channel that leaves out nothing. */
export const ALL_VARIETIES = '全部';

/** What a tab asks for. */
type TabBody = {
  id?: unknown;
  /** A city, or the name of the menu entry until the user has picked one. */
  pName?: unknown;
  category?: unknown;
  keyword?: unknown;
  /**
   * The name of a variety, not an id. Prices must match it exactly, while news and figures need
   * only contain it.
   */
  channel?: unknown;
  page?: unknown;
  pageSize?: unknown;
  /**
   * The position isn't read here by name; basesFor passes it on to spotOf with the rest of the
   * request.
   */
  lng?: unknown;
  lat?: unknown;
};

type Query = TabBody & { section: number; session: Session };

/** Sections without prices of their own show those of a neighbour. */
const NEIGHBOURS: Record<number, number> = { 1000: 20, 2000: 486, 0: 20 };

/**
 * 2000 becomes 486, a section that findChannel knows stays as it is, and any unknown one becomes
 * 21. The neighbours are looked up first, so they apply even to a section that is a known channel.
 */
export const sectionWithPrices = (pid: number) => NEIGHBOURS[pid] ?? (findChannel(pid) ? pid : 21);

/** The products of a section in a city, or else in its province; everywhere when no city is named. */
export function productsNear(section: number, name: unknown): Product[] {
  const city = findCity(name);
  const channelId = sectionWithPrices(section);
  if (!city) return productsBy({ channelId });
  // The province is tried only when the city has no products at all. Filters for a variety or
  // keyword come later and don't widen the search again.
  const inCity = productsBy({ channelId, city: city.name });
  return inCity.length ? inCity : productsBy({ channelId, province: city.province });
}

const priceRow = (product: Product, session: Session): PriceRow => {
  const quote = quoteOf(product);
  return {
    pid: product.id,
    shortName: `${product.city}${product.grade}`,
    originPlace: product.city,
    name: product.grade,
    specification: product.variety.name,
    priceStr: priceFor(product, session),
    uad: quote.uad,
    dateTime: quoteTime(product, quote),
    role: maySeePrice(product, session),
    ...starOf(product.id, session),
  };
};

/** Mills sell by variety; a grade tells the material and then the size. */
function millPrice({ grade, variety, city }: Product): Partial<PriceRow> {
  // "Q235B 5.5 1500" gives the material "Q235B" and the specification "5.5 1500"; a grade without
  // a space leaves the specification empty. When no mill is near the city, the first of all mills
  // stands in.
  const [material, ...size] = grade.split(' ');
  return { name: variety.name, material, specification: size.join(' '), originPlace: (millsNear(city)[0] ?? mills[0]).shortName };
}

const projectPrice = ({ grade, variety }: Product): Partial<PriceRow> => ({ name: variety.name, specification: grade });

/**
 * Makes the function for one price tab. What describe returns is spread last and so replaces the
 * fields of priceRow that it names, while price, time and star stay.
 */
const pricesFor = (describe?: (product: Product) => Partial<PriceRow>) => ({ section, session, pName, keyword, channel, ...page }: Query): PriceRow[] => {
  const products = productsNear(section, pName).filter(({ variety }) => !channel || variety.name === channel);
  const rows = found(products, ({ city, grade, variety }) => [city, grade, variety.name], keyword);
  return pageOf(rows, page).map((product) => ({ ...priceRow(product, session), ...describe?.(product) }));
};

function turnoverFor({ section, pName, session }: Query): PriceRow[] {
  const rows = indicators.filter(({ kind, channelId }) => kind === '成交量' && channelId === sectionWithPrices(section));
  // Figures of turnover have no city of their own, so they are matched by the city at the start of
  // their names.
  const cities = productsNear(section, pName).map(({ city }) => city);
  return rows
    .filter(({ name }) => cities.some((city) => name.startsWith(city)))
    .map((item) => {
      const quote = quoteOf(item);
      return { pid: item.id, shortName: item.name.replace('成交量', ''), priceStr: maySeePrice(item, session) ? `${quote.priceStr}吨` : CLOSED, uad: quote.uad, dateTime: quoteTime(item, quote) };
    });
}

export const indicatorRow = (item: Indicator, session: Session): IndicatorRow => ({
  pid: item.id,
  shortName: item.name,
  priceStr: priceFor(item, session),
  uad: quoteOf(item).uad,
  unit: item.unit,
});

/** A section's figures of one kind; without a kind, the national ones of all kinds. */
export function indicatorsOf(section: number, session: Session, kind?: IndicatorKind): IndicatorRow[] {
  const channelId = sectionWithPrices(section);
  const rows = indicators.filter((one) => (kind ? one.kind === kind : isNational(one)) && one.channelId === channelId);
  // When the section has no figures of the kind asked for, those of that kind from every section
  // are shown, so the tab isn't empty.
  return (rows.length ? rows : indicators.filter((one) => one.kind === kind)).map((one) => indicatorRow(one, session));
}

/**
 * Makes a news tab from a source of articles. The source is given the section after
 * sectionWithPrices, so a section with a neighbour shows that neighbour's news.
 */
const newsFrom =
  (articlesOf: (section: number) => readonly Article[]) =>
  ({ section, keyword, channel, ...page }: Query): NewsItem[] => {
    const articles = articlesOf(sectionWithPrices(section)).filter(({ title }) => !channel || title.includes(String(channel)));
    return pageOf(found(articles, ({ title }) => [title], keyword).map(newsRow), page);
  };

const newsFor = newsFrom(newsOfSection);

/** What the editors write about the market of one day. */
const dailyReviews = (section: number) => newsOfSection(section).filter(({ title }) => /^\d+月\d+日.*市场/.test(title));

const SCRAP_STEEL = 21;

/** Mills announce what they pay for scrap; of their other prices there is only news. */
function millChangesFor(query: Query): NewsItem[] {
  // Compares the section itself, before any neighbour is looked up, so a section that merely falls
  // back to 21 for its prices still gets news here.
  if (query.section !== SCRAP_STEEL) return newsFor(query);
  const { pName, keyword, ...page } = query;
  // Without a city all mills count, because millsNear would cut them to ten. The Set compares
  // objects, not ids, so a notice must refer to the same mill objects that the list holds.
  const near = new Set(findCity(pName) ? millsNear(pName) : mills);
  const notices = millNotices.filter(({ mill }) => near.has(mill));
  return pageOf(found(notices, ({ title }) => [title], keyword), page).map(({ id, title, time, text }) => ({
    id,
    type: 'news',
    text: title,
    description: text,
    time,
  }));
}

/**
 * The kind is fixed when TABS is built; without one the figures are the national ones of all
 * kinds. A chosen channel narrows both the figures and the news, and only the news are paged.
 */
const report = (kind?: IndicatorKind) => (query: Query) => ({
  price: indicatorsOf(query.section, query.session, kind).filter(({ shortName }) => !query.channel || shortName?.includes(String(query.channel))),
  news: newsFor(query),
});

const marketsFor = ({ section, pName, session, ...page }: Query) => {
  const province = findCity(pName)?.province;
  // The channel is taken out of each market here, so the inner name doesn't clash with the query
  // and only the section's id is compared.
  const rows = markets.filter(({ channel, ...market }) => channel.id === sectionWithPrices(section) && (!province || market.province === province));
  return pageOf(rows, page).map((market) => marketRow(market, session));
};

/** Stocks as the tables of quotes have them; sections differ in where they look for the rows. */
function stocksFor({ section, session }: Query) {
  const news: QuoteRow[] = indicators
    .filter(({ channelId, kind }) => kind === '库存' && channelId === sectionWithPrices(section))
    .map((item) => {
      const quote = quoteOf(item);
      // The name is split after two characters, so "上海螺纹钢库存" fills the first two cells with "上海"
      // and "螺纹钢库存".
      return { id: item.id, item: [item.name.slice(0, 2), item.name.slice(2), item.unit, '周度'], price: priceFor(item, session), uad: quote.uad, time: quoteTime(item, quote) };
    });
  // The same rows go out under both keys, so a change to their shape reaches both kinds of
  // readers.
  return { news, data: { body: news } };
}

/**
 * Looks up the city once and returns the test for each place. A name that is no city, such as that
 * of a menu entry, lets every place pass.
 */
const isNear = (pName: unknown) => {
  const province = findCity(pName)?.province;
  return (place: { province: string }) => !province || place.province === province;
};

const postsFrom = (all: readonly GoodsSource[]) => (query: Query): SupplyDemandPost[] => {
  const near = isNear(query.pName);
  const ofSection = all.filter(({ channelId }) => channelId === sectionWithPrices(query.section));
  // Falls back to the posts of all sections only when this one has none at all. The filter by
  // province comes afterwards and may still leave the list empty.
  const sources = ofSection.length ? ofSection : all;
  const posts = sources.filter(({ company }) => near(company));
  return pageOf(found(posts, ({ content, company }) => [content, company.name], query.keyword), query).map((source) => ({
    ...noteRow(source),
    datetime: source.updateTime.slice(5, 10),
  }));
};

/**
 * Looked up after sectionWithPrices, so section 1000 becomes 20 and finds "metals". Sections not
 * named here get the companies of "yard".
 */
const TRADES: Record<number, TradeName> = { 98: 'paper', 52: 'alloy', 9: 'alloy', 20: 'metals' };

const basesFor = ({ section, pName, ...page }: Query): ScrapBase[] => {
  const bases = companiesIn(TRADES[sectionWithPrices(section)] ?? 'yard').filter(isNear(pName));
  return pageOf(bases, page).map((company) => baseRow(company, spotOf(page)));
};

/** How the rows of a tab are found, by its name; all others hold news. */
const TABS: Record<string, (query: Query) => unknown> = {
  市场价: pricesFor(),
  市场价格: pricesFor(millPrice),
  工程价格: pricesFor(projectPrice),
  成交量: turnoverFor,
  数据报告: report(),
  开工率: report('开工率'),
  库存: report('库存'),
  出货量: report('出货量'),
  利润: report('利润'),
  带钢结算价: report('带钢结算价'),
  // STOCK_TABLE is declared further down, which works because this function reads it only when a
  // request comes in. Reading it while TABS is being built would throw.
  市场库存: (query) => (Number(query.id) === STOCK_TABLE ? stocksFor(query) : marketsFor(query)),
  钢厂历史价: marketsFor,
  钢厂调价: millChangesFor,
  日评: newsFrom(dailyReviews),
  周评: newsFrom((section) => reportsOf(section, 'outlooks')),
  月评: newsFrom((section) => reportsOf(section, 'months')),
  供应: postsFrom(goodsSources),
  求购: postsFrom(goodsRequests),
  基地: basesFor,
};

const STOCK_TABLE = 171;

/** Lists what a tab of a section's page holds. */
export const tabOf =
  (usual: number, news: (query: Query) => unknown = newsFor): Action =>
  (body: TabBody, session) => {
    // Only a missing section gives way to the usual one. A section 0 is kept, and
    // sectionWithPrices turns it into 20.
    const section = sectionOfEntry(body.id) ?? usual;
    const category = String(body.category ?? '');
    // The category comes from the request, and a plain lookup would also find inherited members
    // such as "toString". An empty or unknown category leads to the news.
    const find = Object.hasOwn(TABS, category) ? TABS[category] : news;
    // The functions behind the tabs take a missing channel as no filter, so the name for all
    // varieties must not reach them, or they would search for it literally.
    const channel = body.channel === ALL_VARIETIES ? undefined : body.channel;
    // The body is spread first so that fields of the same names in a request can't replace the
    // resolved section, the channel or the session.
    return find({ ...body, channel, section, session });
  };

/** The mills of a city, or else of its province; the first ones when no city is named. */
export function millsNear(name: unknown) {
  const city = findCity(name);
  // Without a city the comparison is with undefined, and isNear then lets every mill pass, so the
  // result is the first ten of the whole list.
  const inCity = mills.filter((mill) => mill.city === city?.name);
  return (inCity.length ? inCity : mills.filter(isNear(name))).slice(0, 10);
}
