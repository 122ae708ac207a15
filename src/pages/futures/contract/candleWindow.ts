/** The width of a candle with the gap behind it. */
export const PITCH = 10;

/** The first candle that is shown; nothing while the newest ones are to be shown. */
export type WindowStart = number | null;

/** How many candles the width holds; the last one needs no gap. */
export const roomFor = (width: number) => Math.max(Math.floor((width - 1 + PITCH / 2) / PITCH), 1);

const within = (start: number, room: number, count: number) => Math.min(Math.max(start, 0), Math.max(count - room, 0));

/** The first candle to show and the one behind the last. */
export function shownPart(start: WindowStart, width: number, count: number): [from: number, to: number] {
  const room = roomFor(width);
  const from = within(start ?? count, room, count);
  return [from, Math.min(from + room, count)];
}

/** Lets so many older candles in at the left. */
export function moved(start: WindowStart, by: number, width: number, count: number): WindowStart {
  const [from] = shownPart(start, width, count);
  return within(from - by, roomFor(width), count);
}
