import { chance } from '../chance';
import { daysAgo } from '../calendar';
import { isHoliday } from '../holidays';
import { historyOf } from '../prices';
import type { Count, Series } from './catalogue';

type Reading = { date: string; value: number };

const YEARS = { week: 5, month: 10 };
const FRIDAY = 5;
/** A month's count comes out in the middle of the next one. */
const MONTHLY_DAY = '-15';
const DAYS = 365.25;

const partOfYear = (date: string) => (Number(date.slice(5, 7)) - 1) / 12 + Number(date.slice(8)) / 366;

function datesOf({ every }: Count): string[] {
  const days = Array.from({ length: Math.round(YEARS[every] * DAYS) }, (_, day) => daysAgo(day));
  return days.filter((date) =>
    every === 'month' ? date.endsWith(MONTHLY_DAY) : new Date(date).getUTCDay() === FRIDAY && !isHoliday(date),
  );
}

function countsOf(id: number, count: Count): Reading[] {
  const { value, decimals, peak, season, growth } = count;
  const next = chance(id);
  const dates = datesOf(count);
  const waveAt = (date: string) => Math.cos(2 * Math.PI * (partOfYear(date) - (peak - 0.5) / 12)) * season;
  let stray = 0;
  return dates.map((date, index) => {
    if (index) stray = stray * 0.9 + (next() - 0.5) * 0.03;
    const years = (Date.parse(dates[0]) - Date.parse(date)) / (DAYS * 86_400_000);
    const level = (1 + waveAt(date)) / (1 + waveAt(dates[0]));
    return { date, value: Number((value * level * (1 - growth * years) * (1 + stray)).toFixed(decimals)) };
  });
}

/** All that was read of a series, newest first. */
export function readingsOf({ id, daily, count }: Series): Reading[] {
  if (daily) return historyOf(daily).map(({ date, price }) => ({ date, value: price }));
  return count ? countsOf(id, count) : [];
}

/** Without the digits that a subtraction leaves behind. */
const clean = (value: number) => Number(value.toFixed(4));

/** The latest value, or the one that held so many days ago, and how it differs from the one before. */
export function latestOf(series: Series, days = 0): Reading & { change: number } {
  const [latest, before = latest] = readingsOf(series).filter(({ date }) => date <= daysAgo(days));
  return { ...latest, change: clean(latest.value - before.value) };
}
