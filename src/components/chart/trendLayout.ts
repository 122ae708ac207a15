import { changeDecimal } from '@/services/futures/numbers';
import { middlePrice } from '@/services/quotes/priceBounds';

import { addLine, type Point } from './lines';
import { Path } from './Path';
import { heightOf, roundBands, valuesDown } from './scale';

/** What changes over time. */
export type TrendSeries = {
  /** From the oldest to the newest, one for each date. A range is drawn at its middle, and the line passes over what is no number. */
  values: readonly (number | string | null | undefined)[];
  color: string;
  /** Shades the area under the line. */
  isFilled?: boolean;
};

type TrendInput = { width: number; height: number; series: readonly TrendSeries[] };

export type TrendLayout = {
  /** The distance from one date to the next; 0 when there are not two of them. */
  step: number;
  /** The values of the rules, from the top of the plot to its bottom; none where the series have no numbers. */
  labels: string[];
  lines: { color: string; d: Path; area?: Path }[];
  /** For each series how far below the top its points lie, NaN where it has none. */
  heights: number[][];
};

export const TREND_BANDS = 4;
const MARGIN = 0.01;

/** A range around all values, at least a hundredth wider at both ends, so that its rules have round values. */
function rangeOf(values: readonly number[]): { min: number; max: number } | null {
  const known = values.filter(Number.isFinite);
  if (!known.length) return null;
  const least = known.reduce((one, other) => Math.min(one, other));
  const greatest = known.reduce((one, other) => Math.max(one, other));
  const min = least - Math.abs(least) * MARGIN;
  const max = greatest + Math.abs(greatest) * MARGIN;
  return max > min ? roundBands(min, max, TREND_BANDS) : { min: min - 2, max: max + 2 };
}

/** Where everything in a trend chart stands, counted from the plot's corner. */
export function trendLayout({ width, height, series }: TrendInput): TrendLayout {
  const numbers = series.map(({ values }) => values.map(middlePrice));
  const range = rangeOf(numbers.flat());
  const count = Math.max(0, ...numbers.map((values) => values.length));
  const step = count > 1 ? width / (count - 1) : 0;
  const heights = numbers.map((values) => values.map((value) => (range ? heightOf(value, range, height) : NaN)));

  const labels = range ? valuesDown(range, TREND_BANDS).map((value) => String(changeDecimal(value, 4))) : [];
  const lines = series.map(({ color, isFilled }, order) => {
    const points = heights[order].flatMap((y, index) => (Number.isFinite(y) ? [{ x: index * step, y }] : []));
    // One point makes no line.
    const drawn = step && points.length > 1 ? points : [];
    return { color, d: addLine(new Path(), drawn), area: isFilled ? areaUnder(drawn, height) : undefined };
  });
  return { step, labels, lines, heights };
}

function areaUnder(points: readonly Point[], bottom: number): Path {
  const [first, last] = [points[0], points[points.length - 1]];
  if (!first) return new Path();
  return addLine(new Path(), [{ x: first.x, y: bottom }, ...points, { x: last.x, y: bottom }]).close();
}

/** The date that a finger points at, between two of them the later one; -1 when there is none. */
export function dateAt(x: number, step: number, count: number): number {
  const index = step ? Math.ceil(x / step) : -1;
  return index >= 0 && index < count ? Math.abs(index) : -1;
}

/** Moves labels that would lie over one another apart, in their order and within the height as far as they fit. */
export function spreadLabels(tops: readonly number[], gap: number, height: number): number[] {
  const order = tops.map((_, index) => index).sort((one, other) => tops[one] - tops[other]);
  const placed = [...tops];
  order.forEach((label, place) => {
    if (place) placed[label] = Math.max(placed[label], placed[order[place - 1]] + gap);
  });
  let lowest = height - gap;
  for (const label of order.reverse()) {
    placed[label] = Math.max(0, Math.min(placed[label], lowest));
    lowest = placed[label] - gap;
  }
  return placed;
}
