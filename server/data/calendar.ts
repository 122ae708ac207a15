import { present, START } from '../clock';
import { isHoliday } from './holidays';

const DAY_MS = 86_400_000;
const CHINA_MS = 8 * 3_600_000;

/** Date and time in China, whatever the machine's own zone. */
const inChina = (time: number) => new Date(time + CHINA_MS).toISOString();

/** A clock time as "16:10" or in minutes since midnight. */
type Clock = string | number;

function minuteOf(clock: Clock): number {
  if (typeof clock === 'number') return clock;
  const [hours, minutes] = clock.split(':').map(Number);
  return hours * 60 + minutes;
}

/** The sample data is as old as it says at the moment at which the server starts. */
const MINUTES_TODAY = minuteOf(inChina(START).slice(11, 16));

const two = (value: number) => String(value).padStart(2, '0');

/** This very moment as "2025-05-28 16:05", for what users do while the server runs. */
export const now = () => inChina(present()).slice(0, 16).replace('T', ' ');

/** The moment so many minutes before the start, as "2025-05-28 16:05". */
export const minutesAgo = (minutes: number) => inChina(START - minutes * 60_000).slice(0, 16).replace('T', ' ');

/** How many minutes before the start that moment was, such as "2025-05-28 16:05"; endless without one. */
export const minutesSince = (moment?: string) =>
  moment ? (START + CHINA_MS - Date.parse(`${moment.replace(' ', 'T')}Z`)) / 60_000 : Infinity;

/** The date so many days before the sample's today, as "2025-05-28". */
export const daysAgo = (days: number) => inChina(START - days * DAY_MS).slice(0, 10);

/** The same day as "5月28日". */
export function monthAndDay(days: number): string {
  const [, month, day] = daysAgo(days).split('-').map(Number);
  return `${month}月${day}日`;
}

/** The month of that day, or one so many months later, as "5月". */
export function monthOf(days: number, later = 0): string {
  const month = Number(daysAgo(days).slice(5, 7)) - 1 + later;
  return `${(((month % 12) + 12) % 12) + 1}月`;
}

/** The month so many months after today's, as "2701". */
export function monthCode(later: number): string {
  const [year, month] = daysAgo(0).split('-').map(Number);
  const months = year * 12 + month - 1 + later;
  return `${two(Math.floor(months / 12) % 100)}${two((months % 12) + 1)}`;
}

/** Whether it has been that time on the day so many days ago. */
export const hasCome = (days: number, clock: Clock): boolean => days > 0 || minuteOf(clock) <= MINUTES_TODAY;

type Published = {
  /** What lists show: a clock time for today's, and else the date. */
  time: string;
  /** Date and time. */
  updateTime: string;
};

/** When something came out that belongs to the day so many days ago; `hasCome` tells whether it has. */
export function publishedOn(days: number, clock: Clock): Published {
  const minute = minuteOf(clock);
  const shown = `${two(Math.floor(minute / 60))}:${two(minute % 60)}`;
  const date = daysAgo(days);
  return { time: days === 0 ? shown : date, updateTime: `${date} ${shown}` };
}

/** The day on which it was last that time, or one so many days before it. */
export const lastDayAt = (clock: Clock, days = 0): number => (hasCome(0, clock) ? days : days + 1);

/** When something came out that could belong to any day: so many days before it was last that time. */
export const published = (days: number, clock: Clock): Published => publishedOn(lastDayAt(clock, days), clock);

/** The moment at which a part of the time between another and the start had passed. */
export const momentSince = (moment: string, part: number): string => minutesAgo(minutesSince(moment) * (1 - part));

export const newestFirst = <Thing extends Pick<Published, 'updateTime'>>(things: readonly Thing[]): Thing[] =>
  [...things].sort((one, other) => other.updateTime.localeCompare(one.updateTime));

const isTradingDate = (date: string): boolean => new Date(date).getUTCDay() % 6 !== 0 && !isHoliday(date);

/** Whether the trade works on the day so many days ago; -1 is tomorrow. */
export const isTradingDay = (days: number): boolean => isTradingDate(daysAgo(days));

/** Mills and markets tell what they pay by this time of the day; until then the prices of the day before hold. */
export const PRICES_KNOWN = 8 * 60 + 30;

/** The day whose prices were known so many minutes before the start, as days before today. */
export const daysToPrices = (minutes: number): number =>
  (Date.parse(daysAgo(0)) - Date.parse(minutesAgo(minutes + PRICES_KNOWN).slice(0, 10))) / DAY_MS;

const YEARS_BACK = 2;

const tradedOn = Array.from({ length: YEARS_BACK * 366 }, (_, days) => days).filter(
  (days) => isTradingDay(days) && hasCome(days, PRICES_KNOWN),
);

/** The days whose prices are known, newest first, two years back: there are none at weekends and on holidays. */
export const tradingDays: readonly string[] = tradedOn.map(daysAgo);

/** The latest of them on which it has been that time, as days before today, newest first. */
export const daysOfTrade = (count: number, clock: Clock = 0): number[] =>
  (hasCome(tradedOn[0], clock) ? tradedOn : tradedOn.slice(1)).slice(0, count);

/** Whether the trade's next day lies in another week, or month. */
const isLastBefore = (spanOf: (date: string) => unknown) => (days: number): boolean => {
  let next = days - 1;
  while (!isTradingDay(next)) next--;
  return spanOf(daysAgo(days)) !== spanOf(daysAgo(next));
};

/** Counts weeks from Monday to Sunday; the first of all dates was a Thursday. */
const weekOf = (date: string) => Math.floor((Date.parse(date) / DAY_MS + 3) / 7);

/** Whether a trading day is the last one of its week. */
export const endsWeek = isLastBefore(weekOf);

/** Whether a trading day is the last one of its month. */
export const endsMonth = isLastBefore((date) => date.slice(0, 7));
