import type { Window } from './chartLayout';

/** The fewest categories that fill the chart. */
const FEWEST = 3;

function fitted(from: number, size: number, count: number): Window {
  const start = Math.min(Math.max(from, 0), count - size);
  return { from: start, to: start + size };
}

/** Moves by so many categories, as far as there are any. */
export function panned({ from, to }: Window, by: number, count: number): Window {
  return fitted(from + by, to - from, count);
}

/** Enlarges around a place, given as a part of the width; a factor below 1 shows more categories. */
export function zoomed({ from, to }: Window, factor: number, around: number, count: number): Window {
  const size = Math.min(Math.max((to - from) / factor, Math.min(FEWEST, count)), count);
  return fitted(from + (to - from - size) * around, size, count);
}
