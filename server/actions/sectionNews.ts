/*
 * Serves the news lists and the menus of filters above them. A list takes the articles behind a
 * menu entry, drops those that don't fit the chosen filters, searches the rest and only then cuts
 * out a page, so that pages count matching rows. entryNews makes such an action for a fixed
 * section or for the section in the request's pid, while metalNews mixes offers among the articles
 * and therefore brings these to the shape Listed first.
 */
import type { PriceNotice } from '../../src/components/feed/AdjustPriceRowView';
import type { NewsItem } from '../../src/components/feed/pressRow';
import type { GridItem } from '../../src/components/filters/SearchMenuBar';
import type { NewsChannel } from '../../src/pages/commodity/news/ChannelSearch';
import type { NewsGroup } from '../../src/pages/commodity/news/newsGroups';
import type { RegionReply } from '../../src/pages/commodity/news/RegionSearch';
import type { ResourceFilter } from '../../src/pages/commodity/news/ResourceFilters';
import type { Action, Actions } from '../action';
import { type Article, reportsOf } from '../data/articles';
import { newestFirst } from '../data/calendar';
import { findChannel } from '../data/commodities';
import { allMetalOffers, type MetalOffer, metalOffers } from '../data/metalOffers';
import { linkKeyOf, newsOfEntry, newsOfSection, reportKindOf } from '../data/sectionNews';
import { pageOf } from '../requests/paging';
import { picture } from '../pictures';
import { found } from '../requests/search';
import { newsRow } from './newsLists';

const ALL = '全部';
const EVERYWHERE = '全国';
const WASTE_PAPER = 98;
const NON_FERROUS_SCRAP = 20;

/**
 * The names in a region are split at single spaces, and each must be spelled like an article's
 * province to match it.
 */
const REGIONS: Record<string, string> = {
  华东: '上海 江苏 浙江 安徽 福建 江西 山东',
  华南: '广东 广西 海南',
  华北: '北京 天津 河北 山西 内蒙古',
  华中: '河南 湖北 湖南',
  西南: '重庆 四川 贵州 云南 西藏',
  东北: '辽宁 吉林 黑龙江',
};

const row = (article: Article): NewsItem => ({
  ...newsRow(article),
  type: article.isLot ? 'fyszy' : 'news',
});

/**
 * Tests for the beginning only, so "全部品种" and "全部地区" count as no choice just like "全部".
 */
const isChosen = (filter: unknown): filter is string => Boolean(filter) && !String(filter).startsWith(ALL);

const search = (news: readonly Article[], keyword: unknown) =>
  found(news, ({ title, summary }) => [title, summary], keyword);

/**
 * An unknown section has no varieties here, so menus built from it keep just their fixed first
 * entry.
 */
const varietiesOf = (channel: unknown) => findChannel(channel)?.varieties ?? [];

/** Lists the news behind an entry of a menu by what the reader has chosen over them. */
export const entryNews =
  (usualSection?: number): Action =>
  ({ id, keyword, title: words = keyword, category, channel, pid, ...page }) => {
    // The pid is looked up among the varieties of waste paper alone. Any other pid, such as the 0
    // behind "全部", gives no name and leaves the titles unfiltered.
    const variety = varietiesOf(WASTE_PAPER).find((one) => one.id === Number(pid))?.name;
    const news = newsOfEntry(id, usualSection ?? pid).filter(
      ({ title, province, summary }) =>
        (!isChosen(category) || category === EVERYWHERE || province === category || summary.includes(category)) &&
        (!isChosen(channel) || title.includes(channel)) &&
        (!variety || title.includes(variety)),
    );
    return pageOf(search(news, words), page).map(row);
  };

const channelNames = (section: number): NewsChannel[] =>
  [ALL, ...varietiesOf(section).map(({ name }) => name)].map((channelName) => ({ channelName }));

type Listed = NewsItem & Pick<MetalOffer, 'updateTime'> & Partial<Pick<MetalOffer, 'province' | 'kinds'>>;

const listed = (article: Article): Listed => ({ ...row(article), updateTime: article.updateTime, province: article.province });

/** All resources with what their cities pay. */
const resources: readonly Listed[] = newestFirst([...allMetalOffers, ...reportsOf(NON_FERROUS_SCRAP, 'cities').map(listed)]);

/** News of non-ferrous scrap with some resources among them, its reports of one kind, or the resources of its market. */
export const metalNews: Action = ({ id, keyword, variety, province, ...page }) => {
  // An entry whose link key starts with "ziyuan" gets the resources, whatever else holds for it.
  // An entry for one kind of report keeps its articles unmixed, and any other has metalOffers
  // sorted in among them.
  const news = newsOfEntry(id, NON_FERROUS_SCRAP).map(listed);
  const mixed = reportKindOf(id) ? news : newestFirst([...news, ...metalOffers]);
  const rows = linkKeyOf(id)?.startsWith('ziyuan') ? resources : mixed;
  // Offers can name their kinds; a row that doesn't is matched by its text instead. Once a
  // province is chosen, rows without one drop out.
  const fitting = rows.filter(
    ({ text, kinds, province: place }) =>
      (!isChosen(variety) || kinds?.includes(variety) || text?.includes(variety)) &&
      (!isChosen(province) || place === province),
  );
  return pageOf(found(fitting, ({ text }) => [text ?? ''], keyword), page);
};

/**
 * The names "variety" and "province" are the fields that metalNews reads from a request, so they
 * must change together. The Set names each province once, in the order in which the offers first
 * mention it.
 */
const resourceFilters = (): ResourceFilter[] => [
  {
    name: 'variety',
    values: [
      { text: '全部品种' },
      ...varietiesOf(NON_FERROUS_SCRAP).map(({ name, grades }) => ({
        text: name,
        values: [ALL, ...Object.keys(grades)].map((text) => ({ text })),
      })),
    ],
  },
  {
    name: 'province',
    values: ['全部地区', ...new Set(allMetalOffers.map(({ province }) => province))].map((text) => ({ text })),
  },
];

/**
 * Here keyword holds the region and title the words to search for. A keyword that isn't in
 * REGIONS, such as "全国", leaves all news in, while "华南" keeps only articles from 广东, 广西 or 海南.
 */
const byRegion: Action = ({ id, pid, title, keyword, ...page }): RegionReply => {
  const provinces = REGIONS[String(keyword)]?.split(' ');
  const news = newsOfEntry(id, pid).filter(({ province }) => !provinces || (province && provinces.includes(province)));
  return {
    keyword: [EVERYWHERE, ...Object.keys(REGIONS)].map((region) => ({ keyword: region })),
    list: pageOf(search(news, title), page).map(row),
  };
};

const STAINLESS = 484;
const GROUPS = { 市场价格: 'cities', 一周评述: 'outlooks', 库存与开工: 'figures' } as const;

/**
 * The digits may be missing after 上调 or 下调 but not after 涨 or 跌. From "废钢采购价格下调30元" it takes
 * "下调30元", and note sends an empty string when nothing matches.
 */
const CHANGE = /[上下]调\d*元?|涨\d+|跌\d+/;

const note = ({ id, title, summary, time }: Article): PriceNotice => ({
  id,
  title,
  priceStr: summary,
  dateTime: time,
  uad: CHANGE.exec(title)?.[0] ?? '',
});

const flashNews = () => newestFirst([...reportsOf(21, 'cities'), ...newsOfSection(21)]);

export const sectionNewsActions: Actions = {
  'index/news.do': entryNews(),
  'index/newsBySteelBpc.do': entryNews(2),
  'index/newsByBxg.do': entryNews(STAINLESS),
  'index/newsByJbjs.do': entryNews(7),
  'index/newsByGjs.do': entryNews(8),

  'index/newsNavigation.do': (): GridItem[] => [
    { pid: 0, name: ALL },
    ...varietiesOf(WASTE_PAPER).map(({ id, name }) => ({ pid: id, name })),
  ],
  'index/querychannelbyDud.do': () => channelNames(52),
  'index/querychannelbyXjs.do': () => channelNames(9),
  'index/queryByNewFysZiyuanNavigation.do': resourceFilters,
  'index/newsCategorySolr.do': byRegion,
  'index/newsByBxgQingshan.do': (): NewsGroup[] =>
    Object.entries(GROUPS).map(([text, kind]) => ({ text, list: reportsOf(STAINLESS, kind).slice(0, 6).map(row) })),

  'index/newsFlashNav.do': () => ['重废', '剪切料', '钢厂', '招标', '库存'].map((category) => ({ category })),
  'index/newsFlash.do': ({ keyword, ...page }) => pageOf(search(flashNews(), keyword), page).map(note),
  'index/newsFlashShareUrl.do': ({ id }) => picture('document', Number(id) || 0),
};
