/*
 * Writes market reports in the same shape as policies, computed once at module load. Each market
 * has a variety of products and a few rhythms. Each rhythm gets a category and picks its due days
 * from the recent days of trade, and each report compares a due day's prices with those of the due
 * day before. Categories are matched to rhythms by position, so both must keep the same order.
 */
import { moodOf, priceTable } from '../articles/bulletins';
import { heading, text } from '../articles/article';
import { daysOfTrade, endsMonth, endsWeek, monthAndDay, publishedOn } from '../calendar';
import { productsBy } from '../commodities';
import { marketChange, movedBy } from '../marketMoves';
import type { Policy } from './rules';

const CHANNEL = 4;
/**
 * Ids add a hundred per category: the first 废钢日报 is 391001 + 41 * 100 + 0 = 395101, and 废钢周报
 * starts at 395201. More than a hundred reports in one category would run into the next one's ids.
 */
const FIRST_ID = 391_001;
const CLOCK = '16:30';
const DAYS = 65;

type Rhythm = { name: string; isDue(day: number): boolean };

const DAILY: Rhythm = { name: '日报', isDue: () => true };
const WEEKLY: Rhythm = { name: '周报', isDue: endsWeek };
const MONTHLY: Rhythm = { name: '月报', isDue: endsMonth };

/** What the service's analysts write, by market. */
const MARKETS: Record<string, { varietyId: number; rhythms: Rhythm[] }> = {
  废钢: { varietyId: 1716, rhythms: [DAILY, WEEKLY, MONTHLY] },
  钢材: { varietyId: 112, rhythms: [DAILY, WEEKLY, MONTHLY] },
  废纸: { varietyId: 981, rhythms: [WEEKLY, MONTHLY] },
};

/**
 * Each market reserves three ids: 废钢 has 41 to 43, 钢材 44 to 46, 废纸 47 and 48. A fourth rhythm
 * would take the next market's first id.
 */
type Category = { categoryID: number; categoryName: string };

/** The categories of each market. */
export const reportCategories: Record<string, Category[]> = Object.fromEntries(
  Object.entries(MARKETS).map(([market, { rhythms }], place) => [
    market,
    rhythms.map(({ name }, index) => ({ categoryID: 41 + place * 3 + index, categoryName: `${market}${name}` })),
  ]),
);

/** The reports of one rhythm, each on what has changed since the one before. */
function reportsOf(market: string, { name, isDue }: Rhythm, { categoryID, categoryName }: Category): Policy[] {
  const products = productsBy({ varietyId: MARKETS[market].varietyId });
  const due = daysOfTrade(DAYS, CLOCK).filter(isDue);
  // Days count back from today, newest first. The oldest due day has nothing to be compared with,
  // so it only serves as the base of the report after it.
  return due.slice(0, -1).map((days, index) => {
    // The third argument is the gap in days: a report of 3 days ago after one of 10 days ago spans
    // 7.
    const change = marketChange(products, days, due[index + 1] - days);
    const [mood, situation, outlook] = moodOf(change);
    const summary = `${market}主流价格较上期${movedBy(change, products[0].unit)}。${situation}`;
    return {
      articleID: FIRST_ID + categoryID * 100 + index,
      categoryID,
      categoryName,
      channelID: CHANNEL,
      title: `${monthAndDay(days)}${market}市场${name}：${mood}`,
      summary,
      content:
        text(summary) +
        heading('主要地区价格') +
        priceTable(products, days) +
        heading('后市预测') +
        text(outlook),
      ...publishedOn(days, CLOCK),
    };
  });
}

/** Reports on the markets of the last months. */
export const marketReports: Policy[] = Object.entries(MARKETS).flatMap(([market, { rhythms }]) =>
  rhythms.flatMap((rhythm, index) => reportsOf(market, rhythm, reportCategories[market][index])),
);
