import type { NewsItem } from '@/components/feed/pressRow';
import type { QuoteItem } from '@/components/quote/QuoteCard';
import { listOf } from '@/services/http/paging';
import { textOf, withoutCommas } from '@/services/values/texts';

type Figure = number | string | null;

/** Quote cards under a title. */
export type CardGroup = { name?: string | null; list?: QuoteItem[] | null };

/** A report on sale. */
export type SoldReport = { text: string; price?: string | null; /** Its web page. */ link?: string | null };

export type IndustryReport = {
  sdContrast?: { name?: string | null; supply?: Figure; demand?: Figure } | null;
  /** This week's stock beside last week's. */
  stockContrast?: { name?: string | null; stock?: Figure; lastStock?: Figure } | null;
  supply?: CardGroup | null;
  demand?: CardGroup | null;
  stock?: CardGroup | null;
  profit?: CardGroup | null;
  priceIndex?: CardGroup | null;
  priceDifference?: CardGroup | null;
  analysis?: { list?: NewsItem[] | null } | null;
  industryReport?: { list?: SoldReport[] | null } | null;
};

export const ANALYSIS = '分析预测';
export const REPORTS = '在售报告';

export type IndustryRow = { news: NewsItem } | { report: SoldReport };

/** Scrap of non-ferrous metals has prices where others have supply and demand, and no forecasts. */
const METAL_SCRAP = '20';
const SHARED_FEED = '4000';

export function looksOf(pid: unknown) {
  const isMetalScrap = String(pid) === METAL_SCRAP;
  return {
    tabs: isMetalScrap ? [REPORTS] : [ANALYSIS, REPORTS],
    groups: isMetalScrap ? (['priceIndex', 'priceDifference', 'stock', 'profit'] as const) : (['supply', 'demand', 'stock', 'profit'] as const),
    comparesStocks: !isMetalScrap,
    /** Rows on a timeline, which can be shared; otherwise they can be closed. */
    isTimeline: String(pid) === SHARED_FEED,
  };
}

export const rowsIn = (report: IndustryReport | null, tab: string): IndustryRow[] =>
  tab === ANALYSIS
    ? listOf<NewsItem>(report?.analysis?.list).map((news) => ({ news }))
    : listOf<SoldReport>(report?.industryReport?.list).map((sold) => ({ report: sold }));

/** How two values share the length of a bar; one that is missing or 0 has no part in it. */
export function weightsOf(left: Figure | undefined, right: Figure | undefined): [left: number, right: number] {
  const [one, other] = [left, right].map((figure) => Number(withoutCommas(textOf(figure))) || 0);
  if (one && other) return [100 * Number((one / other).toFixed(2)), 100];
  return one || other ? [Number(Boolean(one)), Number(Boolean(other))] : [1, 1];
}
