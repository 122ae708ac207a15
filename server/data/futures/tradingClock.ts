import { minutesOf, type TradingSession } from '../../../src/services/futures/minutes';
import { daysAgo, isTradingDay, now, tradingDays } from '../calendar';

const DAY_MINUTES = 1440;
const EVENING = 20 * 60;
/** When a trading day appears, with what was traded on the evening before it. */
const OPENING = 9 * 60;

const minuteOf = (clock: string): number => {
  const [hours, minutes] = clock.split(':').map(Number);
  return hours * 60 + minutes;
};

const today = daysAgo(0);

/** The latest trading day that was over when the server started. */
export const finishedDay = tradingDays.find((day) => day < today)!;

/** The latest trading day that has begun; the server may have started before it did. */
export function latestDay(): string {
  const [date, clock] = now().split(' ');
  return isTradingDay(0) && (date > today || minuteOf(clock) >= OPENING) ? today : finishedDay;
}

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
  return date === latestDay() ? minuteOf(clock) : Infinity;
}

/** How many of these minutes have begun. */
export function minutesTraded(axis: readonly { at: number }[]): number {
  const minute = minuteNow();
  return axis.filter(({ at }) => at <= minute).length;
}

/** Whether the last of these minutes is over. */
export const hasClosed = (axis: readonly { at: number }[]): boolean => axis[axis.length - 1].at < minuteNow();
