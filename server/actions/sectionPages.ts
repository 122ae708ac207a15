import type { NewsItem } from '../../src/components/feed/pressRow';
import type { SectionNavigationReply, SectionPrice } from '../../src/pages/steel/section/sectionReply';
import type { Action, Actions } from '../action';
import { findChannel, type Product, productsBy } from '../data/commodities';
import { quoteOf, quoteTime } from '../data/prices';
import { entryOf, linkKeyOf, newsOfSection, sectionOfEntry } from '../data/sectionNews';
import { priceFor } from '../memberships/prices';
import { pageOf } from '../requests/paging';
import type { Session } from '../http/session';
import { newsRow } from './newsLists';
import { entryNews, metalNews } from './sectionNews';
import { ALL_VARIETIES, millsNear, productsNear, sectionWithPrices, tabOf } from './sectionTabs';

/** The tabs of an entry's page. One that the entry is named after comes first: "炉料调价" starts with "钢厂调价". */
function tabs(names: string, id: unknown): SectionNavigationReply['navigation'] {
  const title = entryOf(id)?.pName ?? '';
  const isNamed = (name: string) => title.includes(name.slice(0, 2)) || title.includes(name.slice(-2));
  const all = names.split(' ');
  const first = all.find(isNamed) ?? all[0];
  return [first, ...all.filter((name) => name !== first)].map((category) => ({ category }));
}

const withMills =
  (names: string): Action =>
  ({ id, pName }): SectionNavigationReply => ({
    navigation: tabs(names, id),
    factory: millsNear(pName).map((mill) => ({ id: mill.id, name: mill.shortName, logo: mill.logo })),
  });

const plain =
  (names: string): Action =>
  ({ id }): SectionNavigationReply => ({ navigation: tabs(names, id) });

/** Names the varieties of the section as its channels, behind the one for all of them, which the app picks first. */
const withChannels =
  (usual: number, names: string): Action =>
  ({ id }): SectionNavigationReply => {
    const channel = findChannel(sectionWithPrices(sectionOfEntry(id) ?? usual));
    const channelNames = channel && [ALL_VARIETIES, ...channel.varieties.map(({ name }) => name)];
    return { navigation: tabs(names, id), channel: channelNames?.map((channelName) => ({ channelName })) };
  };

function sectionPrice(product: Product, session: Session, name = product.city): SectionPrice {
  const quote = quoteOf(product);
  return {
    pid: product.id,
    name,
    specification: `${product.city} ${product.grade}`,
    priceStr: priceFor(product, session),
    uad: quote.uad,
    dateTime: quoteTime(product, quote),
  };
}

const FLAT_STEEL = 2;

/** The entries with the index of a section, whose pages head with tiles. */
const INDEX_ENTRIES = [103, 93];

/** The varieties of a section, and below them the first one in other cities. */
function indexTiles(section: number, session: Session) {
  const varieties = findChannel(section)!.varieties.map(({ id }) => productsBy({ varietyId: id }));
  return {
    price: varieties.map(([product]) => sectionPrice(product, session, product.variety.name)),
    price2: varieties[0].slice(1, 5).map((product) => sectionPrice(product, session)),
  };
}

/** Entries whose pages have room for mills, not for prices. */
const WITH_MILLS = ['luliaotiaojiaByluliao', 'luliaojidiByluliao', 'touyanshujuByzhonghou'];

const STEEL_TABS = '数据报告 库存 利润 带钢结算价 钢厂调价 基地';

const steelProducts: Action = (body, session): SectionNavigationReply => {
  const { id } = body;
  if (WITH_MILLS.includes(linkKeyOf(id) ?? '')) return withMills(STEEL_TABS)(body, session) as SectionNavigationReply;
  const section = sectionOfEntry(id) ?? FLAT_STEEL;
  const topText = {
    title: '今日提示',
    text: newsOfSection(section).slice(0, 3).map(({ title }) => ({ priceStr: title })),
  };
  if (INDEX_ENTRIES.includes(id)) return { navigation: tabs('指数解读 市场价格 成交量', id), topText, ...indexTiles(section, session) };
  const price = productsNear(section, null).slice(0, 6).map((product) => sectionPrice(product, session));
  return { navigation: tabs(STEEL_TABS, id), topText, price };
};

const DATA_TABS = '数据报告 开工率 库存 出货量 利润 钢厂历史价 市场库存';
const STOCK_TABLE = 171;

/** Trades in ore are told in one line each, led by the port. */
const oreTrades: Action = (body) => {
  const ports = ['日照港', '青岛港', '曹妃甸港', '京唐港'];
  return pageOf(newsOfSection(36), body).map((article, index): NewsItem => {
    const [product] = productsNear(36, null).slice(index % 8);
    return { ...newsRow(article), text: `【${ports[index % ports.length]}】${product.grade}成交${quoteOf(product, article.day).priceStr}元/吨` };
  });
};

/** Lists that are news by themselves and hold a tab's rows when a request names one; the news know a category as a region. */
const tabOrNews =
  (usual: number, news: Action): Action =>
  (body, session) =>
    body.category ? tabOf(usual, () => news({ ...body, category: null }, session))(body, session) : news(body, session);

export const sectionPageActions: Actions = {
  'index/queryForecastByDuvavavNavigation.do': plain('日评 周评 月评'),
  'index/forecastByDuvavav.do': tabOrNews(21, entryNews(21)),

  'index/queryByDuvavavCityNavigation.do': withMills('市场价 钢厂调价 基地 供应 求购 实时快讯 本地资讯'),
  'index/queryByDuvavavCity.do': tabOf(21),

  'index/queryByJiancaiNavigation.do': plain('分析预测 市场资讯 实时快讯 钢厂调价 检修'),
  'index/newsByJianCai.do': tabOrNews(11, entryNews(11)),

  'index/queryByJianCaiCityNavigation.do': withMills('市场价格 工程价格 成交量 钢厂调价'),
  'index/queryByJianCaiDataNavigation.do': ({ id }): SectionNavigationReply => ({
    navigation: tabs(id === STOCK_TABLE ? '市场库存 钢厂历史价 数据报告' : DATA_TABS, id),
  }),
  'index/queryByJianCity.do': tabOf(11),

  'index/queryByFysZiyuanNavigation.do': plain('供应 求购 资源'),
  'index/queryByFysTiaojiaNavigation.do': plain('调价 市场价 实时快讯 数据报告'),
  'index/newsByFys.do': tabOrNews(20, metalNews),

  'index/queryByThjjgNavigation.do': withChannels(52, '钢招资讯 市场价 供应 求购 数据报告'),
  'index/newsByVeraroda.do': tabOrNews(52, entryNews(52)),

  'index/queryByXjsNavigation.do': withChannels(9, '市场资讯 市场价 调价 供应 求购 数据报告'),
  'index/newsByXjs.do': tabOrNews(9, entryNews(9)),

  'index/queryByGcNavigation.do': steelProducts,
  'index/newsBySteel.do': tabOf(2),

  'index/ironTransactionPriceNav.do': plain('港口成交 远期成交'),
  'index/ironTransactionPrice.do': oreTrades,
};
