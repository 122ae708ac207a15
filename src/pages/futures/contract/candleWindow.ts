/** The part of the candles that is shown. */
export type CandleWindow = {
  /** The width of a candle with the gap behind it. */
  pitch: number;
  /** The first candle; nothing while the newest ones are to be shown. */
  start: number | null;
};

export const USUAL: CandleWindow = { pitch: 10, start: null };
const NARROWEST = 2;
const WIDEST = 30;

/** How many candles the width holds; the last one needs no gap. */
export const roomFor = (width: number, pitch: number) => Math.max(Math.floor((width - 1 + pitch / 2) / pitch), 1);

const within = (start: number, room: number, count: number) => Math.min(Math.max(start, 0), Math.max(count - room, 0));

/** The first candle to show and the one behind the last. */
export function shownPart({ pitch, start }: CandleWindow, width: number, count: number): [from: number, to: number] {
  const room = roomFor(width, pitch);
  const from = within(start ?? count, room, count);
  return [from, Math.min(from + room, count)];
}

/** Lets so many older candles in at the left. */
export function moved(window: CandleWindow, by: number, width: number, count: number): CandleWindow {
  const [from] = shownPart(window, width, count);
  return { ...window, start: within(from - by, roomFor(width, window.pitch), count) };
}

/** Makes the candles so many times as wide; those in the middle stay there. */
export function widened(window: CandleWindow, factor: number, width: number, count: number): CandleWindow {
  const pitch = Math.min(Math.max(window.pitch * factor, NARROWEST), WIDEST);
  const [from, to] = shownPart(window, width, count);
  // What reaches to the newest candle goes on doing so.
  if (to === count) return { pitch, start: null };
  const room = roomFor(width, pitch);
  return { pitch, start: within(Math.round((from + to - room) / 2), room, count) };
}
