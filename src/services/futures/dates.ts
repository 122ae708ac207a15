import dayjs from 'dayjs';

import { getCurrentDate } from '@/services/values/dates';

type DateText = string | null | undefined;

/** The times of a quote; which fields there are depends on the exchange. */
export type QuoteTimes = Partial<
  Record<'tradedate' | 'date' | 'dateupdate' | 'ticktime' | 'timeupdate' | 'time', string | number | null>
>;

const DAY_MS = 86_400_000;

/** Reads "2024-08-09 09:30:15" as a local time; 0 when there is no text. */
export function toDate(text: DateText): Date | 0 {
  return text ? dayjs(text.replaceAll('-', '/')).toDate() : 0;
}

export function getTime(text: DateText): number {
  const date = toDate(text);
  return date ? date.getTime() : 0;
}

export function isToday(text: DateText): boolean {
  return Boolean(text) && text!.slice(0, 10) === getCurrentDate();
}

export function isLeapYear(year: number): boolean {
  return year % 400 === 0 || (year % 4 === 0 && year % 100 !== 0);
}

/** The days of a month, counted from 0. */
export function getMonthDays(year: number, month: number): number {
  return [31, isLeapYear(year) ? 29 : 28, 31, 30, 31, 30, 31, 31, 30, 31, 30, 31][month];
}

/** The week within the date's year, from Monday to Sunday; the first and the last can be shorter. */
export function getYearWeek(date: Date): number {
  const year = date.getFullYear();
  const firstDay = Date.UTC(year, 0, 1);
  const day = (Date.UTC(year, date.getMonth(), date.getDate()) - firstDay) / DAY_MS;
  const daysBefore = (new Date(firstDay).getUTCDay() + 6) % 7;
  return Math.floor((day + daysBefore) / 7) + 1;
}

export const quoteDate = ({ tradedate, date, dateupdate }: QuoteTimes) => tradedate || date || dateupdate;

/** When a quote was made, as "[ 08-09 09:30:15 ]". */
export function handleRealTime(quote?: QuoteTimes | null): string | undefined {
  if (!quote) return undefined;
  const date = quoteDate(quote);
  const time = String(quote.ticktime || quote.timeupdate || quote.time || '');
  let text = '';
  if (time.length > 8) text = time;
  else if (time && date) {
    const clock = time.indexOf(':') > 0 ? time : time.replace(/^(..)(..)/, '$1:$2:');
    text = `${date} ${clock}`;
  }
  return `[ ${text.length > 9 ? text.slice(5) : text} ]`;
}

/**
 * Writes a date by a pattern such as "yyyy-MM-dd hh:mm:ss". "q" is the quarter, "S" milliseconds and
 * "E" the weekday from 0 for Sunday; two letters ask for a leading zero.
 */
export function Format(date: Date, pattern: string): string {
  const year = String(date.getFullYear()).padStart(4, '0');
  const parts: [RegExp, number][] = [
    [/M+/, date.getMonth() + 1],
    [/d+/, date.getDate()],
    [/h+/, date.getHours()],
    [/m+/, date.getMinutes()],
    [/s+/, date.getSeconds()],
    [/q+/, Math.floor((date.getMonth() + 3) / 3)],
    [/S/, date.getMilliseconds()],
    [/E/, date.getDay()],
  ];
  return parts.reduce(
    (text, [letters, value]) =>
      text.replace(letters, (run) => String(value).padStart(Math.min(run.length, 2), '0')),
    pattern.replace(/y+/, (run) => year.slice(-Math.min(run.length, 4))),
  );
}
