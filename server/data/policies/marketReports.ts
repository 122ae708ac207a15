import { moodOf, priceTable } from '../articles/bulletins';
import { heading, text } from '../articles/article';
import { daysAgo, monthAndDay, published, tradingDays } from '../calendar';
import { productsBy } from '../commodities';
import { quoteOf } from '../prices';
import type { Policy } from './rules';

const CHANNEL = 4;
const FIRST_ID = 391_001;
const FRIDAY = 5;
const DAYS = 90;

type Rhythm = { name: string; span: number; isDue(date: string): boolean };

const DAILY: Rhythm = { name: '日报', span: 1, isDue: (date) => tradingDays.includes(date) };
const WEEKLY: Rhythm = { name: '周报', span: 7, isDue: (date) => new Date(date).getUTCDay() === FRIDAY };
const MONTHLY: Rhythm = { name: '月报', span: 30, isDue: (date) => date.endsWith('-01') };

/** What the service's analysts write, by market. */
const MARKETS: Record<string, { varietyId: number; rhythms: Rhythm[] }> = {
  废钢: { varietyId: 1716, rhythms: [DAILY, WEEKLY, MONTHLY] },
  钢材: { varietyId: 112, rhythms: [DAILY, WEEKLY, MONTHLY] },
  废纸: { varietyId: 981, rhythms: [WEEKLY, MONTHLY] },
};

type Category = { categoryID: number; categoryName: string };

/** The categories of each market. */
export const reportCategories: Record<string, Category[]> = Object.fromEntries(
  Object.entries(MARKETS).map(([market, { rhythms }], place) => [
    market,
    rhythms.map(({ name }, index) => ({ categoryID: 41 + place * 3 + index, categoryName: `${market}${name}` })),
  ]),
);

function reportsOf(market: string, { name, span, isDue }: Rhythm, { categoryID, categoryName }: Category): Policy[] {
  const products = productsBy({ varietyId: MARKETS[market].varietyId });
  const due = Array.from({ length: DAYS }, (_, days) => days).filter((days) => isDue(daysAgo(days)));
  return due.map((days) => {
    const change = quoteOf(products[0], days).price - quoteOf(products[0], days + span).price;
    const [mood, situation, outlook] = moodOf(change);
    const moved = change ? `较上期${change > 0 ? '上涨' : '下跌'}${Math.abs(change)}元` : '与上期持平';
    return {
      articleID: FIRST_ID + categoryID * 100 + days,
      categoryID,
      categoryName,
      channelID: CHANNEL,
      title: `${monthAndDay(days)}${market}市场${name}：${mood}`,
      summary: `${products[0].city}${products[0].grade}${moved}。${situation}`,
      content:
        text(`${products[0].city}${products[0].grade}${moved}。${situation}`) +
        heading('主要地区价格') +
        priceTable(products, days) +
        heading('后市预测') +
        text(outlook),
      ...published(days, '16:30'),
    };
  });
}

/** Reports on the markets of the last months. */
export const marketReports: Policy[] = Object.entries(MARKETS).flatMap(([market, { rhythms }]) =>
  rhythms.flatMap((rhythm, index) => reportsOf(market, rhythm, reportCategories[market][index])),
);
