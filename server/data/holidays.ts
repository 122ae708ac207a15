/** New Year, the Qingming Festival, Labour Day and the National Day, as the end of a date. */
const FIXED = /-(01-01|04-05|05-0[1-5]|10-0[1-7])$/;
/** The Spring, Dragon Boat and Mid-Autumn Festivals, by month and day of the moon's calendar. */
const LUNAR = /^(1\/[1-7]|5\/5|8\/15)$/;

const moonCalendar = new Intl.DateTimeFormat('en-u-ca-chinese', { month: 'numeric', day: 'numeric', timeZone: 'UTC' });

/** Those known already: the moon's calendar takes its time. */
const known = new Map<string, boolean>();

/** Whether the whole country rests on a date such as "2026-10-01". */
export function isHoliday(date: string): boolean {
  const isKnown = known.get(date) ?? (FIXED.test(date) || LUNAR.test(moonCalendar.format(new Date(date))));
  known.set(date, isKnown);
  return isKnown;
}
