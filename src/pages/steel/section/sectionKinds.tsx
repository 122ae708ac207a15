/*
 * Decides how the rows of a section's tab look, what a tap on them does and where they sit in a
 * reply. `kindOf` goes through an ordered table of rules with the tab's category and place and
 * returns one ready-made kind. The list then calls that kind's functions with the row and the
 * tab's context, while `rowsOf` takes the rows out of the answer. The kinds are built once at load
 * time, so the same tab gets the same object on each call.
 */
import type { ReactNode } from 'react';

import { ScrapBaseRowView } from '@/components/company/ScrapBaseRowView';
import { FlashNewsItemView } from '@/components/feed/FlashNewsItemView';
import type { NewsItem } from '@/components/feed/pressRow';
import { TimelineNewsRowView } from '@/components/feed/TimelineNewsRowView';
import type { ListViewProps } from '@/components/list/ListView';
import { type SupplyDemandPost, SupplyDemandRowView } from '@/components/market/SupplyDemandRowView';
import { openSectionNews } from '@/components/newsList/sectionNews';
import { QuoteStarRow } from '@/components/quote/QuoteStarRow';
import { SpotQuoteRowView } from '@/components/quote/SpotQuoteRowView';
import { ListTableHead, ListTableRow } from '@/components/table/ListTable';
import { optimizeTxt, type PriceTableLayout, priceColor } from '@/services/CommonUtils';
import { HttpUtils } from '@/services/http/HttpUtils';
import { listOf } from '@/services/http/paging';
import type { ScrapBase } from '@/services/market/scrapBase';
import type { QuoteMarketRow } from '@/services/quotes/markets';
import { openHistory } from '@/services/quotes/openHistory';
import type { PriceRow, QuoteRow } from '@/services/quotes/quote';
import { SCRAP_STEEL } from '@/services/quotes/sections';
import { changeInWords } from '@/services/values/changeTexts';

import { openMemberHistory } from '../research/openMemberHistory';
import { ResearchNewsRow } from '../research/ResearchNewsRow';
import { type PriceStars, StarPriceRow } from './components/StarPriceRow';

/** The menu entry and the section that a tab belongs to; both are compared as numbers. */
export type SectionPlace = { id?: unknown; pid?: number | string | null };

/**
 * Handed to a kind with each row, because the kinds are shared between tabs and can't hold a place
 * or stars themselves.
 */
export type TabContext = SectionPlace & { stars: PriceStars };

/** How a tab shows its rows. The settings of `ListView` belong to it, too. */
type SectionKind<Row = any> = Pick<
  ListViewProps<Row>,
  'pagination' | 'separatorView' | 'separatorMarginLeft' | 'style'
> & {
  /** The titles above the rows. */
  head?: ReactNode;
  /** Whether a row can be shown at all. */
  accepts?(row: Row): boolean;
  renderRow(row: Row, tab: TabContext, index: number): ReactNode;
  /** Opens a row; left out where the row deals with taps itself. */
  onPress?(row: Row, tab: TabContext): void;
};

const unseparated = () => null;

const stars: SectionKind<PriceRow> = {
  pagination: false,
  separatorMarginLeft: 0,
  // Spreading the tab passes on both `stars` and the `pid` that the row needs to open a history.
  renderRow: (row, tab) => <StarPriceRow row={row} subTitle={row.specification} {...tab} />,
};

/**
 * Makes a table kind whose head and rows are given the same layout object, so that their columns
 * line up.
 */
const priceTable = (layout: Omit<PriceTableLayout, 'colorRule'> & Partial<PriceTableLayout>): SectionKind<PriceRow> => {
  // The empty rule is only a default; a layout that brings its own `colorRule` overrides it.
  const table = { colorRule: {}, ...layout };
  return {
    pagination: false,
    separatorMarginLeft: 0,
    head: <ListTableHead layout={table} />,
    // The change is put into words on a copy, as a column such as 'priceStr+uad' writes it right
    // behind the price: '3230' with -20 reads '3230跌20'. The history is opened with the row as the
    // server sent it.
    renderRow: (row, { pid }) => (
      <ListTableRow
        layout={table}
        row={{ ...row, uad: changeInWords(row.uad) }}
        onPress={() => openMemberHistory(row, pid)}
      />
    ),
  };
};

/** The colour of the change that stands behind a price; a price alone has none. */
const changeColor = (text: unknown) => priceColor(String(text).replace(/^[\d.,-]+/, ''));

const grades = priceTable({
  headers: ['品名', '规格', '钢厂', '材质', '报价', '时间'],
  itemKeys: ['name', 'specification', 'originPlace', 'material', 'priceStr+uad', 'dateTime'],
  flexArr: [1, 1, 1, 1, 100, 55],
});

/**
 * The rule's key counts columns from 0, so 3 is the reference price. `changeColor` cuts the
 * leading figures off '3230涨20' and judges only '涨20'; without the cut, the price would be taken
 * for part of the change.
 */
const projects = priceTable({
  headers: ['城市', '料型', '规格', '参考价'],
  itemKeys: ['originPlace', 'name', 'specification', 'priceStr+uad'],
  flexArr: [1, 2, 2, 100],
  colorRule: { 3: changeColor },
});

const turnover = priceTable({
  headers: ['城市', '成交量', '时间'],
  itemKeys: ['shortName', 'priceStr', 'dateTime'],
  flexArr: [3, 2, 90],
});

const items: SectionKind<QuoteRow> = {
  pagination: false,
  separatorMarginLeft: 0,
  // A row's title is made of `item` alone, so a row where it is missing or empty has nothing to
  // show.
  accepts: ({ item }) => Boolean(item?.length),
  renderRow: ({ item, price, uad, time }) => {
    const texts = listOf<string>(item).map((text) => optimizeTxt(text));
    // Two neighbouring texts make a line: the first and second form the title, the third and
    // fourth the subtitle. Missing or empty ones drop out without leaving a stray space.
    const line = (from: number) => texts.slice(from, from + 2).filter(Boolean).join(' ');
    return <QuoteStarRow title={line(0)} subTitle={line(2)} price={price} uad={uad} time={time} />;
  },
  onPress: (row) => openHistory(row, { id: row.id }),
};

const markets: SectionKind<QuoteMarketRow> = {
  // The row handles its own taps, so this kind has no `onPress`. The section's `pid` is written
  // over the row's own in what the detail page receives.
  renderRow: (row, { pid }) => (
    <SpotQuoteRowView
      look="project"
      data={row}
      onClick={() => HttpUtils.navigate('OldSpotDetailPage', { data: { ...row, pid } })}
      adOnPress={() => {}}
    />
  ),
};

const posts: SectionKind<SupplyDemandPost> = {
  renderRow: (row) => <SupplyDemandRowView {...row} />,
  onPress: ({ id }) => HttpUtils.navigate('SteelScrapDetailPage', { id }),
};

const bases: SectionKind<ScrapBase> = {
  renderRow: (row) => <ScrapBaseRowView {...row} />,
  // Scrap steel has a detail page of its own; the comparison is strict, so the type of `pid`
  // matters.
  onPress: ({ corpID }, { pid }) =>
    HttpUtils.navigate(pid === SCRAP_STEEL ? 'SteelScrapBaseDetailPageNew' : 'SteelScrapBaseDetailPage', { corpID, pid }),
};

const openNews = (row: NewsItem) => openSectionNews(row);

const flashes: SectionKind<NewsItem> = {
  separatorView: unseparated,
  style: { flex: 1, backgroundColor: '#F6F5F5' },
  renderRow: ({ text, time, defaultPicUrl }) => <FlashNewsItemView title={text} time={time} img={defaultPicUrl} />,
  onPress: openNews,
};

/**
 * Two kinds come from here, one for live news and one for the iron entry, and they differ only in
 * `isIron`. The index marks the first row, where the timeline begins.
 */
const timeline = (isIron: boolean): SectionKind<NewsItem> => ({
  separatorView: unseparated,
  renderRow: ({ text, time, defaultPicUrl }, _tab, index) => (
    <TimelineNewsRowView title={text} time={time} img={defaultPicUrl} isFirst={index === 0} isIron={isIron} />
  ),
  onPress: openNews,
});

/**
 * Needs no `onPress`, since the whole row is left to `ResearchNewsRow`; it is also what unknown
 * categories get.
 */
const news: SectionKind<NewsItem> = { renderRow: (row) => <ResearchNewsRow row={row} /> };

const REPORTS = ['数据报告', '开工率', '库存', '出货量', '利润', '带钢结算价'];

/** Whether the tab has indicators above its news. */
export const isReport = (category: string) => REPORTS.includes(category);

/**
 * A condition that is left out fits everything; those that are given must all fit.
 */
type Rule = { categories?: readonly string[]; id?: number; pid?: number; kind: SectionKind };

/** The first row that fits decides how a tab looks; the server's names are compared as they are. */
const RULES: readonly Rule[] = [
  { categories: ['市场价'], kind: stars },
  { categories: ['市场价格'], kind: grades },
  { categories: ['工程价格'], kind: projects },
  { categories: ['成交量'], kind: turnover },
  { categories: ['市场库存'], id: 171, kind: items },
  { categories: ['市场库存'], kind: { ...markets, pagination: false } },
  { categories: ['钢厂历史价'], kind: markets },
  { categories: ['供应', '求购'], kind: posts },
  { categories: ['调价', '钢厂调价'], kind: flashes },
  { categories: ['实时快讯'], kind: timeline(false) },
  { categories: ['基地'], kind: bases },
  { id: 267, pid: 36, kind: timeline(true) },
  { kind: news },
];

/**
 * Ids are compared strictly: for '市场库存' an id of 171 gives the table of items, while '171' skips
 * that row and gets the markets without pages.
 */
export function kindOf(category: string, { id, pid }: SectionPlace): SectionKind {
  const rule = RULES.find(
    (row) =>
      (!row.categories || row.categories.includes(category)) &&
      (row.id === undefined || row.id === id) &&
      (row.pid === undefined || row.pid === pid),
  );
  // The last rule has no conditions, so a match is certain as long as it stays; placed any
  // earlier, it would hide the rules after it.
  return rule!.kind;
}

/** Some sections list their stocks as a table of quotes. */
const STOCK_TABLE = { category: '市场库存', pid: 17 };

/** The rows in the answer of any action that lists what a tab holds. */
export function rowsOf(reply: any, category: string, { pid }: SectionPlace): unknown {
  // Both the category and the number 17 must match. Anything missing on the way gives undefined
  // instead of an error.
  if (category === STOCK_TABLE.category && pid === STOCK_TABLE.pid) return reply?.data?.body;
  // Some actions answer with the rows themselves, others with an object that holds them under
  // `news` beside other data.
  return Array.isArray(reply) ? reply : reply?.news;
}
