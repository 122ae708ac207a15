import { dateOf, type FuturesBar, removeTodayData } from '@/services/futures/bars';
import { Format, toDate } from '@/services/futures/dates';
import { isLme } from '@/services/futures/lme';
import { changeDecimals, leadingNumber } from '@/services/futures/numbers';
import { getDayName } from '@/services/values/dates';

export type HistoryDay = { datetime: string; close: number; settle: number; /** Against the day before; an empty text when it isn't known. */ uad: string };
type HistoryMonth = { title: string; data: HistoryDay[] };

function dayName(date: string): string {
  const day = toDate(date);
  return day ? `${Format(day, 'MM-dd')} ${getDayName(day)}` : '';
}

/** The days by months, the newest first. London measures a change against the last close, others against the settlement. */
export function historyMonths(bars: readonly FuturesBar[], code: string): HistoryMonth[] {
  const byClose = isLme(code);
  const months = new Map<string, HistoryDay[]>();
  let before = 0;
  for (const bar of removeTodayData([...bars])) {
    const date = dateOf(bar);
    const close = leadingNumber(bar.c ?? bar.close);
    const settle = leadingNumber(bar.j ?? bar.settle);
    const uad = close && before ? (close - before).toFixed(changeDecimals(close, before)) : '';
    const month = date.slice(0, 7);
    months.set(month, [{ datetime: dayName(date), close, settle, uad }, ...(months.get(month) ?? [])]);
    before = byClose ? close : settle;
  }
  return [...months].reverse().map(([title, data]) => ({ title, data }));
}
