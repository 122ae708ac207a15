const DAY_MS = 86_400_000;
const CHINA_MS = 8 * 3_600_000;

/** The sample data is as old as it says on the day, in China, on which the server starts. */
const TODAY = Date.now() + CHINA_MS;

/** The date so many days before the sample's today, as "2025-05-28". */
export function daysAgo(days: number): string {
  return new Date(TODAY - days * DAY_MS).toISOString().slice(0, 10);
}

/** The same day as "5月28日". */
export function monthAndDay(days: number): string {
  const [, month, day] = daysAgo(days).split('-').map(Number);
  return `${month}月${day}日`;
}
