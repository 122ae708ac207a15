/** The sample data's today: fixed, so that every start shows the same. */
const TODAY = Date.UTC(2025, 4, 28);
const DAY_MS = 86_400_000;

/** The date so many days before the sample's today, as "2025-05-28". */
export function daysAgo(days: number): string {
  return new Date(TODAY - days * DAY_MS).toISOString().slice(0, 10);
}

/** The same day as "5月28日". */
export function monthAndDay(days: number): string {
  const [, month, day] = daysAgo(days).split('-').map(Number);
  return `${month}月${day}日`;
}
