import type { NewsItem } from '../../src/components/feed/pressRow';
import type { SectionNavigationReply, SectionPrice } from '../../src/pages/steel/section/sectionReply';
import type { Action, Actions } from '../action';
import { findChannel, type Product } from '../data/commodities';
import { quoteOf, quoteTime } from '../data/prices';
import { newsOfSection, sectionOfEntry } from '../data/sectionNews';
import { pageOf } from '../paging';
import { newsRow } from './newsLists';
import { entryNews, metalNews } from './sectionNews';
import { millsNear, productsNear, sectionWithPrices, tabOf } from './sectionTabs';

const tabs = (names: string) => names.split(' ').map((category) => ({ category }));

const withMills =
  (names: string): Action =>
  ({ pName }): SectionNavigationReply => ({
    navigation: tabs(names),
    factory: millsNear(pName).map(({ id, shortName: name, logo }) => ({ id, name, logo })),
  });

const plain =
  (names: string): Action =>
  (): SectionNavigationReply => ({ navigation: tabs(names) });

/** Names the varieties of the section as its channels. */
const withChannels =
  (usual: number, names: string): Action =>
  ({ id }): SectionNavigationReply => {
    const channel = findChannel(sectionWithPrices(sectionOfEntry(id) ?? usual));
    return { navigation: tabs(names), channel: channel?.varieties.map(({ name }) => ({ channelName: name })) };
  };

function sectionPrice(product: Product): SectionPrice {
  const quote = quoteOf(product);
  return {
    pid: product.id,
    name: product.city,
    specification: `${product.city} ${product.grade}`,
    priceStr: quote.priceStr,
    uad: quote.uad,
    dateTime: quoteTime(quote, product.id),
  };
}

/** The entries with the index of a group of products, whose page heads with tiles. */
const INDEX_ENTRIES = [103, 93];

const steelProducts: Action = ({ id }): SectionNavigationReply => {
  const hasTiles = INDEX_ENTRIES.includes(id);
  const prices = productsNear(2, null).map(sectionPrice);
  return {
    navigation: tabs(hasTiles ? '指数解读 市场价格 成交量' : '数据报告 库存 利润 带钢结算价 钢厂调价 基地'),
    price: prices.slice(0, hasTiles ? 3 : 6),
    price2: hasTiles ? prices.slice(6, 10) : null,
    topText: {
      title: '今日提示',
      text: newsOfSection(2).slice(0, 3).map(({ title }) => ({ priceStr: title })),
    },
  };
};

const DATA_TABS = '数据报告 开工率 库存 出货量 利润 钢厂历史价 市场库存';
const STOCK_TABLE = 171;

/** Trades in ore are told in one line each, led by the port. */
const oreTrades: Action = (body) => {
  const ports = ['日照港', '青岛港', '曹妃甸港', '京唐港'];
  return pageOf(newsOfSection(36), body).map((article, index): NewsItem => {
    const [product] = productsNear(36, null).slice(index % 8);
    return { ...newsRow(article), text: `【${ports[index % ports.length]}】${product.grade}成交${quoteOf(product, index).priceStr}元/吨` };
  });
};

/** Lists that are news by themselves and hold a tab's rows when a request names one. */
const tabOrNews =
  (usual: number, news: Action): Action =>
  (body, session) =>
    body.category ? tabOf(usual, () => news(body, session))(body, session) : news(body, session);

export const sectionPageActions: Actions = {
  'index/queryForecastByDuvavavNavigation.do': plain('日评 周评 月评'),
  'index/forecastByDuvavav.do': tabOrNews(21, entryNews(21)),

  'index/queryByDuvavavCityNavigation.do': withMills('市场价 钢厂调价 基地 供应 求购 实时快讯 本地资讯'),
  'index/queryByDuvavavCity.do': tabOf(21),

  'index/queryByJiancaiNavigation.do': plain('市场资讯 实时快讯 钢厂调价 检修'),
  'index/newsByJianCai.do': tabOrNews(11, entryNews(11)),

  'index/queryByJianCaiCityNavigation.do': withMills('市场价格 工程价格 成交量 钢厂调价'),
  'index/queryByJianCaiDataNavigation.do': ({ id }): SectionNavigationReply => ({
    navigation: tabs(id === STOCK_TABLE ? '市场库存 钢厂历史价 数据报告' : DATA_TABS),
  }),
  'index/queryByJianCity.do': tabOf(11),

  'index/queryByFysZiyuanNavigation.do': plain('供应 求购 资源'),
  'index/queryByFysTiaojiaNavigation.do': plain('调价 市场价 实时快讯'),
  'index/newsByFys.do': tabOrNews(20, metalNews),

  'index/queryByThjjgNavigation.do': withChannels(52, '钢招资讯 市场价 供应 求购 数据报告'),
  'index/newsByVeraroda.do': tabOrNews(52, entryNews(52)),

  'index/queryByXjsNavigation.do': withChannels(9, '市场资讯 市场价 供应 求购 数据报告'),
  'index/newsByXjs.do': tabOrNews(9, entryNews(9)),

  'index/queryByGcNavigation.do': steelProducts,
  'index/newsBySteel.do': tabOf(2),

  'index/ironTransactionPriceNav.do': plain('港口成交 远期成交'),
  'index/ironTransactionPrice.do': oreTrades,
};
