import { daysAgo, daysOfTrade, tradingDays } from '../calendar';

/** When the exchanges tell of a day's receipts and positions. */
const REPORTED = '16:30';

/** Where the latest day that they have reported on stands in `tradingDays`. */
export const LATEST = tradingDays.indexOf(daysAgo(daysOfTrade(1, REPORTED)[0]));

/** How many reports before the latest one the last one up to that date lies; 0 for no date. */
export function daysBack(date: unknown): number {
  const index = tradingDays.findIndex((day) => day <= String(date));
  return date && index >= 0 ? Math.max(index - LATEST, 0) : 0;
}

export const reportDay = (back: number): string => tradingDays[LATEST + back];
