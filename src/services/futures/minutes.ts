/** From one time of day to another, as "09:30". */
export type TradingSession = readonly [start: string, end: string];

/** A minute of a trading day: its time and price, then the volume and what else the exchange gives. */
export type MinuteRow = (string | number)[];

const DAY_MINUTES = 24 * 60;

/** The labels of the time axis by the start of a day's first session. */
const SESSION_AXIS_LABELS: Record<string, readonly string[]> = {
  '06:00': ['06:00', '10:00', '14:00', '18:00', '22:00', '05:00'],
  '07:00': ['07:00', '11:00', '15:00', '19:00', '23:00', '03:00', '06:59'],
  '08:00': ['08:00', '11:00', '14:00', '17:00', '20:00', '23:00', '02:00'],
  '09:00': ['09:00', '14:00', '17:00', '20:00', '23:00', '02:00'],
  '09:30': ['09:30', '10:30', '13:00', '13:30', '14:00', '15:00'],
  '21:00': ['21:00', '22:30', '00:00', '09:29', '10:59', '15:00'],
};

/** The minute after "09:59", as "10:00". */
export function minutePlusPlus<Minute extends string | null | undefined>(minute: Minute): Minute | string {
  if (!minute) return minute;
  const [hours, minutes] = minute.split(':').map(Number);
  const next = (hours * 60 + minutes + 1) % DAY_MINUTES;
  return [Math.floor(next / 60), next % 60].map((part) => String(part).padStart(2, '0')).join(':');
}

/** Below 0 when the first is the earlier one; false when one is missing. */
export function minuteCompare(one?: string | null, other?: string | null): number | false {
  if (!one || !other) return false;
  return Number(one.replace(':', '')) - Number(other.replace(':', ''));
}

/** Every minute of the sessions, and the labels of the axis that they make. */
export function getTimeChartArr(sessions: readonly TradingSession[]): [axis: string[], labels: string[]] {
  const axis: string[] = [];
  const known = SESSION_AXIS_LABELS[sessions[0]?.[0]];
  const labels = known ? [...known] : sessions.map(([start]) => start);
  if (!known && sessions.length) labels.push(sessions[sessions.length - 1][1]);

  for (const [start, end] of sessions) {
    axis.push(...minutesOf(start, end));
  }
  return [axis, labels];
}

/** From the start to the end, which can lie beyond midnight. */
export function minutesOf(start: string, end: string): string[] {
  const minutes = [start];
  const isOvernight = Number(minuteCompare(start, end)) > 0;
  // An end that no clock shows, such as 24:00, is that of the day.
  while (minutes[minutes.length - 1] !== end && minutes.length < DAY_MINUTES) {
    const next = minutePlusPlus(minutes[minutes.length - 1]);
    if (next === '00:00' && !isOvernight) break;
    minutes.push(next);
  }
  return minutes;
}

/** Puts rows on the minutes of the axis; a minute without one repeats the last price with no volume. */
export function standardDataByTime(axis: readonly string[], rows: readonly MinuteRow[]): MinuteRow[] {
  const positions = new Map<unknown, number>();
  axis.forEach((minute, position) => {
    if (!positions.has(minute)) positions.set(minute, position);
  });
  const result: MinuteRow[] = [];
  for (const row of rows) {
    const position = positions.get(row[0]) ?? -1;
    // Every minute up to the last one has its row, so that their number is the next free place.
    if (position < result.length || row[1] === 0) continue;
    const source = result[result.length - 1] ?? row;
    while (result.length < position) result.push(fillerRow(axis[result.length], source, row.length));
    result.push(row);
  }
  return result;
}

function fillerRow(minute: string, source: MinuteRow, length: number): MinuteRow {
  if (length <= 3) return [minute, source[1], 0];
  return [minute, source[1], ...Array<number>(length - 3).fill(0), source[4]];
}

/** The minute rows of a reply, and whether they come with a volume to show. */
export function formatResultData(reply: any): [rows: MinuteRow[], showsVolume: boolean] {
  const nested = reply?.result?.data?.minLine_1d;
  const rows = nested ?? reply;
  return [Array.isArray(rows) ? handleArrFirstOne(rows) : [], !nested];
}

/** Takes from the first row, in place, what the exchange puts before or behind its minute. */
export function handleArrFirstOne(rows: MinuteRow[]): MinuteRow[] {
  const [first] = rows;
  if (!first) return rows;
  rows[0] = String(first[0] ?? '').includes(':') ? first.slice(0, 5) : first.slice(4);
  return rows;
}

export function getVolumeVal(row: MinuteRow): string | number {
  return row.length === 3 ? row[2] : row[3];
}
