import { minutesOf, type TradingSession } from '../../../src/services/futures/minutes';
import { daysAgo, now, tradingDays } from '../calendar';

const DAY_MINUTES = 1440;
const EVENING = 20 * 60;
/** Until then the day before is the latest, so that there is always something to see. */
const FIRST_LOOK = 10 * 60;

const minuteOf = (clock: string): number => {
  const [hours, minutes] = clock.split(':').map(Number);
  return hours * 60 + minutes;
};

const hasBegun = tradingDays[0] !== daysAgo(0) || minuteOf(now().slice(11)) >= FIRST_LOOK;

/** Where the latest trading day stands in `tradingDays`. */
export const LATEST = hasBegun ? 0 : 1;
export const latestDay = tradingDays[LATEST];

/** The minutes of a trading day, each with its distance from the midnight at which the day begins. */
export function axisOf(sessions: readonly TradingSession[]): { clock: string; at: number }[] {
  return sessions.flatMap(([start, end]) => {
    const from = minuteOf(start) - (minuteOf(start) >= EVENING ? DAY_MINUTES : 0);
    return minutesOf(start, end).map((clock, passed) => ({ clock, at: from + passed }));
  });
}

/** The minute of the latest trading day that it is now; endless on a later day. */
function minuteNow(): number {
  const [date, clock] = now().split(' ');
  return date === latestDay ? minuteOf(clock) : Infinity;
}

/** How many of these minutes have begun. */
export const minutesTraded = (axis: readonly { at: number }[]): number => axis.filter(({ at }) => at <= minuteNow()).length;

/** Whether the last of these minutes is over. */
export const hasClosed = (axis: readonly { at: number }[]): boolean => axis[axis.length - 1].at < minuteNow();

/** How many trading days before the latest one the last one up to that date lies; 0 for no date. */
export function daysBack(date: unknown): number {
  const index = tradingDays.findIndex((day) => day <= String(date));
  return date && index >= 0 ? Math.max(index - LATEST, 0) : 0;
}

export const tradingDay = (back: number): string => tradingDays[LATEST + back];
