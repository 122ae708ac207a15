import dayjs from 'dayjs';

import { getCurrentDate } from '@/services/values/dates';

/** The first and the last day that can be chosen, as "2025-05-28". */
type DateBounds = { min: string; max: string };
export type DatePart = 'year' | 'month' | 'day';

const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, index) => from + index);
const partsOf = (date: string) => date.split('-').map(Number);
const within = (date: string, { min, max }: DateBounds) => (date < min ? min : date > max ? max : date);

/** The day to begin with. */
export function startingDate(value: string | null | undefined, bounds: DateBounds): string {
  const date = dayjs(value || null);
  return within(date.isValid() ? date.format('YYYY-MM-DD') : getCurrentDate(), bounds);
}

/** What can be chosen beside the other parts of the date. */
export function dateChoices(date: string, { min, max }: DateBounds): Record<DatePart, number[]> {
  const [year, month] = partsOf(date);
  const [firstYear, firstMonth, firstDay] = partsOf(min);
  const [lastYear, lastMonth, lastDay] = partsOf(max);
  const isFirst = date.slice(0, 7) === min.slice(0, 7);
  const isLast = date.slice(0, 7) === max.slice(0, 7);
  return {
    year: range(firstYear, lastYear),
    month: range(year === firstYear ? firstMonth : 1, year === lastYear ? lastMonth : 12),
    day: range(isFirst ? firstDay : 1, isLast ? lastDay : new Date(year, month, 0).getDate()),
  };
}

/** The date with one part changed; a day that the month lacks becomes its last. */
export function withPart(date: string, part: DatePart, value: number, bounds: DateBounds): string {
  const [year, month, day] = partsOf(date);
  const next = { year, month, day, [part]: value };
  const lastDay = new Date(next.year, next.month, 0).getDate();
  const texts = [next.year, next.month, Math.min(next.day, lastDay)].map((number) => String(number).padStart(2, '0'));
  return within(texts.join('-'), bounds);
}
