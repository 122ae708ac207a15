/*
 * Maps the names of news lists to functions that build a list's description from the menu's entry
 * and the screen that hosts it: title, action, fields to send, look of the rows, search bar. The
 * descriptions are turned into screens once, when the module loads, and exported under the same
 * names. Within a description later keys replace earlier ones, so a spread has to stand before
 * whatever is meant to override it.
 */
import { keywordSearch } from '@/components/newsList/KeywordSearch';
import type { NewsListHost } from '@/components/newsList/NewsList';
import { type NewsListScreen, newsListPage } from '@/components/newsList/newsListPage';
import { feedRows, pictureRows, timelineRows, unmarkedRows } from '@/components/newsList/newsRows';
import { openArticle, openSectionNews, sectionNews } from '@/components/newsList/sectionNews';
import { HttpUtils } from '@/services/http/HttpUtils';
import type { CategoryItem } from '@/services/links/navigateLink';
import { BILLETS, IRON_ORE } from '@/services/quotes/sections';
import { whiteBar } from '@/services/Utils';

import { bannerOf } from './banners';
import { CategorySearch } from './CategorySearch';
import { ChannelSearch } from './ChannelSearch';
import { groupedNews } from './newsGroups';
import { RegionSearch } from './RegionSearch';
import { ResourceFilters } from './ResourceFilters';
import { supplyRows, taggedRows } from './rowStyles';
import { within } from './searchBars';

/**
 * The rows are `any` because the lists differ in row type; grouped news, for one, mixes headings
 * with articles.
 */
type Describe = (item: CategoryItem, screen: NewsListHost) => NewsListScreen<any>;

/**
 * The lists of news that the menus of the sections open, and how they differ. `sectionNews` gives a list
 * its title, the action of its section, rows with pictures, and what a tap opens.
 */
const newsLists = {
  BxgNewsListPage: (item, screen) => ({
    ...sectionNews(item),
    renderSearch: within(CategorySearch, item, screen),
    headerView: bannerOf(item, screen),
  }),
  // The action and fields stand after the spread so that they replace any that `sectionNews`
  // brings.
  BxgNewsListPage2: (item, screen) => ({
    ...sectionNews(item),
    action: 'index/newsCategorySolr.do',
    fields: { pid: item.pid, id: item.id, resetInput: null },
    // Only the rows are taken here; the regions beside them reach `RegionSearch` through the whole
    // reply, which `within` passes on.
    pick: (reply) => reply.list,
    renderSearch: within(RegionSearch, item, screen),
    headerView: bannerOf(item, screen),
  }),
  BxgNewsSectionListPage: ({ pName }) => ({
    title: pName,
    bar: whiteBar,
    action: 'index/newsByBxgQingshan.do',
    ...groupedNews,
  }),
  FysNewsListPage: (item) => ({
    ...sectionNews(item),
    ...timelineRows,
  }),

  // The list is the child of the filters, which mount it once they have loaded and then start the
  // first search.
  FyszyNewsPage: (item, screen) => ({
    title: item.pName,
    action: 'index/newsByFys.do',
    fields: { id: item.id },
    ...pictureRows,
    onPress: openSectionNews,
    renderSearch: within(ResourceFilters, item, screen),
  }),
  // `channel` is the key under which `ChannelSearch` reports a tapped tag.
  FerroalloyPricePage: (item, screen) => ({
    title: item.pName,
    action: 'index/newsByVeraroda.do',
    fields: { id: item.id, channel: null },
    ...unmarkedRows,
    onPress: openArticle,
    renderSearch: within(ChannelSearch, item, screen),
  }),
  MetalsNewsPage: ({ id, pName }) => ({
    title: pName,
    bar: whiteBar,
    action: 'index/newsByXjs.do',
    fields: { id },
    ...unmarkedRows,
    // This `id` is the row's and hides the entry's `id` from the outer function.
    onPress: ({ id, text, time }) =>
      HttpUtils.navigate('NewsContentPage2', { data: { title: text, id, time, hasRight: true } }),
  }),

  // Asks by section, not by entry, so entries of one section send the same fields.
  FlashNewsListPage2: ({ pid }, screen) => ({
    title: pid === IRON_ORE ? '市场快讯' : '快讯',
    action: 'index/getFysNewsFlash.do',
    fields: { pid },
    ...feedRows(screen),
    renderSearch: keywordSearch(),
  }),
  MarketInformationPage: ({ id }, screen) => ({
    title: '市场信息',
    action: 'index/news.do',
    fields: { id },
    ...feedRows(screen),
    renderSearch: keywordSearch(),
  }),
  IronNewsListPage: ({ id, pName }) => ({
    title: pName,
    action: 'index/news.do',
    fields: { id },
    ...timelineRows,
    onPress: openArticle,
    renderSearch: keywordSearch({ provinces: true, placeholder: '请输入您想搜索的钢厂、矿山名称' }),
  }),
  // The rows need the host because their share button works through its `requests`.
  SteelSourcePage: ({ id }, screen) => ({
    title: '货源',
    action: 'index/news.do',
    fields: { id },
    ...supplyRows(screen),
    onPress: openSectionNews,
    renderSearch: keywordSearch({ placeholder: '请输入关键词硫酸渣、原矿、高硫等', firstKeyword: null }),
  }),
  // Any section other than `BILLETS` falls to the second action.
  SteelDataListPage: ({ id, pid }) => ({
    title: '数据快讯',
    action: pid === BILLETS ? 'index/sjByGangpi.do' : 'index/sjByTiekuangshi.do',
    fields: { id },
    ...taggedRows,
    onPress: openArticle,
  }),
} satisfies Record<string, Describe>;

/**
 * `satisfies` checks the table without widening its keys; an annotation as a `Record` would reduce
 * this type to `string`.
 */
export type NewsListName = keyof typeof newsLists;

/**
 * Must not be called during a render: a component type made anew each time would make React
 * remount the screen.
 */
const screenOf = (describe: Describe) => newsListPage<any, CategoryItem>(describe);

/** Each list as the screen of the route that has its name. */
export const newsListScreens = Object.fromEntries(
  Object.entries(newsLists).map(([name, describe]) => [name, screenOf(describe)]),
) as Record<NewsListName, ReturnType<typeof screenOf>>;
