import dayjs from 'dayjs';

import { getCurrentDate, getDayName, isToday } from '@/services/values/dates';

const DAY = 'YYYY-MM-DD';
const SATURDAY = 6;

export type TradeDate = { date: string; /** The weekday, or "今日". */ name: string; day: string };

/** The days of the last week on which there was trade, the oldest first. */
export function tradeDates(): TradeDate[] {
  return Array.from({ length: 7 }, (_, back) => dayjs(getCurrentDate()).subtract(6 - back, 'day'))
    .filter((date) => date.day() % SATURDAY !== 0)
    .map((date) => {
      const text = date.format(DAY);
      return { date: text, name: isToday(text) ? '今日' : getDayName(text), day: date.format('DD') };
    });
}

export type CalendarDay = { date: string; day: number; canBeChosen: boolean };
/** A month in weeks that begin on Sunday; the places before its first day hold null. */
type CalendarMonth = { title: string; days: (CalendarDay | null)[] };

/** The months with the days that can be chosen, from the first to the last of them. */
export function calendarMonths(first: string, last: string): CalendarMonth[] {
  const months: CalendarMonth[] = [];
  for (let month = dayjs(first).startOf('month'); !month.isAfter(last); month = month.add(1, 'month')) {
    const days = Array.from({ length: month.daysInMonth() }, (_, index): CalendarDay => {
      const date = month.date(index + 1).format(DAY);
      return { date, day: index + 1, canBeChosen: date >= first && date <= last };
    });
    months.push({ title: month.format('YYYY年M月'), days: [...Array<null>(month.day()).fill(null), ...days] });
  }
  return months;
}

/** Reports go back three months. */
export function reportPeriod(): [first: string, last: string] {
  return [dayjs(getCurrentDate()).subtract(3, 'month').format(DAY), getCurrentDate()];
}

/** A date of the server as one that can be compared; an empty text when it is none. */
export function dateText(value: unknown): string {
  const date = dayjs(value as string);
  return value && date.isValid() ? date.format(DAY) : '';
}
