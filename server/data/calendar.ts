import { present, START } from '../clock';

const DAY_MS = 86_400_000;
const CHINA_MS = 8 * 3_600_000;
const DAY_MINUTES = 1440;
/** Everything that the sample tells of its today has happened by this minute of the day. */
const LAST_MINUTE = 18 * 60;

/** Date and time in China, whatever the machine's own zone. */
const inChina = (time: number) => new Date(time + CHINA_MS).toISOString();

/** The sample data is as old as it says at the moment at which the server starts. */
const [START_HOUR, START_MINUTE] = inChina(START).slice(11, 16).split(':').map(Number);
const MINUTES_TODAY = START_HOUR * 60 + START_MINUTE;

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

/**
 * A working day's minute, such as 16:10, moved so close before the start that nothing of today lies
 * in the future; the order of the day stays. From the evening on it is left as it is.
 */
function minuteOfToday(minute: number): number {
  if (MINUTES_TODAY >= LAST_MINUTE) return Math.min(minute, MINUTES_TODAY);
  const pace = Math.min(0.25, MINUTES_TODAY / LAST_MINUTE);
  return Math.floor(MINUTES_TODAY - (LAST_MINUTE - Math.min(minute, LAST_MINUTE)) * pace);
}

/**
 * When something appeared: so many days ago, at a clock time ("16:10", or minutes since midnight).
 * `time` is what lists show, a clock time for today's and else the date; `updateTime` is both.
 */
export function published(days: number, clock: string | number): { time: string; updateTime: string } {
  const [hours, minutes] = typeof clock === 'number' ? [0, clock] : clock.split(':').map(Number);
  const given = (hours * 60 + minutes) % DAY_MINUTES;
  const minute = days === 0 ? minuteOfToday(given) : given;
  const shown = `${two(Math.floor(minute / 60))}:${two(minute % 60)}`;
  const date = daysAgo(days);
  return { time: days === 0 ? shown : date, updateTime: `${date} ${shown}` };
}

const YEARS_BACK = 2;

/** The days on which the trade quotes prices, newest first, two years back: there are none at weekends. */
export const tradingDays: readonly string[] = Array.from({ length: YEARS_BACK * 366 }, (_, days) => daysAgo(days)).filter(
  (date) => new Date(date).getUTCDay() % 6 !== 0,
);
