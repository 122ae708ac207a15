import { QuoteUtils } from './QuoteUtils';

import { middlePrice, priceBounds } from './priceBounds';

/** One day in the history of a price. */
export type PriceHistoryRow = {
  /** As "2025-05-28". */
  datetime: string;
  showDatetime?: string | null;
  /** A number, or a range such as "230-240". */
  priceStr?: string | number | null;
  uad?: string | null;
  /** The day's average, which charts draw. */
  avgPrice?: number | string | null;
};

/** Days of a history that are counted together. */
export type PriceGroup = {
  rows: PriceHistoryRow[];
  /** The highest and the lowest price; "--" when no row has a number. */
  max: number | string;
  min: number | string;
  /** With two decimals. */
  avg: string;
  /** The oldest day and the newest. */
  start: string;
  end: string;
};

export type Period = 'week' | 'month' | 'whole';

const NONE = '--';

/** Whether a day belongs to the group that another one began. */
const joins: Record<Period, (first: string, date: string) => boolean> = {
  week: QuoteUtils.isWeekEqual,
  month: QuoteUtils.isMonthEqual,
  whole: () => true,
};

/** The statistics of a history, newest first as it is itself. Only days that follow one another are put together. */
export function priceGroups(history: readonly PriceHistoryRow[], period: Period): PriceGroup[] {
  const groups: PriceHistoryRow[][] = [];
  for (const row of history) {
    const open = groups.at(-1);
    if (open && joins[period](open[0].datetime, row.datetime)) open.push(row);
    else groups.push([row]);
  }
  return groups.map(summary);
}

function summary(rows: PriceHistoryRow[]): PriceGroup {
  const bounds = rows.map(({ priceStr }) => priceBounds(priceStr));
  const known = bounds.filter(({ low, high }) => Number.isFinite(low + high));
  const averages = rows.map(({ avgPrice }) => middlePrice(avgPrice)).filter(Number.isFinite);
  const sum = averages.reduce((total, price) => total + price, 0);
  return {
    rows,
    max: known.length ? Math.max(...known.map(({ high }) => high)) : NONE,
    min: known.length ? Math.min(...known.map(({ low }) => low)) : NONE,
    avg: averages.length ? roundedAverage(sum / averages.length) : NONE,
    start: rows[rows.length - 1].datetime,
    end: rows[0].datetime,
  };
}

/** Rounds a little more than halves away from zero, as the reports do. */
function roundedAverage(average: number): string {
  const hundredths = Math.trunc(Math.abs(average) * 100 + 0.51);
  return ((Math.sign(average) * hundredths) / 100).toFixed(2);
}
