export type Bounds = { min?: number; max?: number; /** The least from one named value to the next. */ step?: number };
export type Scale = { min: number; max: number; /** Round values from below to above. */ ticks: number[] };

/** Rules across a chart, about. */
const STEPS = 5;

/** A range that holds all values, and 0 unless `holdsZero` is false, with round bounds where none are given. */
export function roundScale(values: readonly number[], bounds: Bounds = {}, holdsZero = true): Scale {
  const known = values.filter(Number.isFinite);
  if (holdsZero || !known.length) known.push(0);
  let min = bounds.min ?? Math.min(...known);
  let max = bounds.max ?? Math.max(...known);
  if (!(max > min)) [min, max] = [Math.min(min, max), Math.min(min, max) + 1];

  const step = Math.max(roundStep((max - min) / STEPS), bounds.step ?? 0);
  const digits = Math.max(0, -Math.floor(Math.log10(step)));
  if (bounds.min === undefined) min = Number((Math.floor(min / step) * step).toFixed(digits));
  if (bounds.max === undefined) max = Number((Math.ceil(max / step) * step).toFixed(digits));

  const ticks: number[] = [];
  const first = Math.ceil(Number((min / step).toFixed(6)));
  for (let at = first; at * step <= max + step / 1000; at++) {
    ticks.push(Number((at * step).toFixed(digits)));
  }
  return { min, max, ticks };
}

function roundStep(least: number): number {
  const unit = 10 ** Math.floor(Math.log10(least));
  return unit * ([1, 2, 5].find((factor) => factor * unit >= least * 0.999) ?? 10);
}

const ROUND = [1, 1.5, 2, 2.5, 3, 4, 5, 6, 8, 10, 15, 20];

/** The smallest range of that many parts, each with round ends, that holds two different values. */
export function roundBands(least: number, greatest: number, bands: number): { min: number; max: number } {
  const unit = 10 ** Math.floor(Math.log10((greatest - least) / bands));
  const minOf = (step: number) => Math.floor(least / step) * step;
  const step = unit * ROUND.find((factor) => minOf(factor * unit) + bands * factor * unit >= greatest)!;
  return { min: minOf(step), max: minOf(step) + bands * step };
}

/** How far below the upper edge a value lies; in the middle when the range is none. */
export function heightOf(value: number, { min, max }: Pick<Scale, 'min' | 'max'>, height: number): number {
  return max > min ? height - ((value - min) / (max - min)) * height : height / 2;
}

/** The values from the top of a range to its bottom, `bands` parts apart. */
export const valuesDown = ({ min, max }: { min: number; max: number }, bands: number): number[] =>
  Array.from({ length: bands + 1 }, (_, order) => max - ((max - min) / bands) * order);

/** 1234567.5 as "1,234,567.5". */
export function groupDigits(value: number): string {
  const [whole, fraction] = String(value).split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, ',');
  return fraction ? `${grouped}.${fraction}` : grouped;
}
