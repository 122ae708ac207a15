import { textWidth } from '@/components/text/textWidth';

import { addCurve, addLine, type Point } from './lines';
import { Path } from './Path';
import { type Bounds, groupDigits, heightOf, roundScale, type Scale } from './scale';

/** A value, or a value with a colour of its own; null leaves its place empty. */
export type ChartValue = number | string | null | { value: number | string | null; itemStyle?: { color?: string } };

export type Series = {
  name?: string;
  /** One value for each category. */
  data: readonly ChartValue[];
  color?: string;
  type?: 'bar' | 'line';
  /** The value axis that it is measured on. */
  axis?: 'left' | 'right';
  strokeDash?: readonly number[];
  /** Rounds a line off between its points. */
  isSmooth?: boolean;
};

/** The part of the categories that is shown: from the left edge of one to the right edge of another. */
export type Window = { from: number; to: number };

export type ChartInput = {
  width: number;
  height: number;
  categories: readonly string[];
  series: readonly Series[];
  /** Fixed ends of the value axes, in place of round ones. */
  bounds?: { left?: Bounds; right?: Bounds };
  /** Writes the categories upwards at 60 degrees, so that there is room for more of them. */
  slantsLabels?: boolean;
  window: Window;
  fontSize: number;
  defaultColor: string;
};

export type ChartLabel = { text: string; /** The middle of the text. */ x: number; y: number };

type Tick = { text: string; y: number };

export type ChartLayout = {
  /** Where the values are drawn; all other places are counted from its corner. */
  plot: { left: number; top: number; width: number; height: number };
  /** The width of a category. */
  pitch: number;
  /** The values beside the plot, from below to above; the rules lie at those of the left axis, if there is one. */
  ticks: Record<'left' | 'right', Tick[]>;
  rules: number[];
  base: number;
  bars: { color: string; d: Path }[];
  lines: { color: string; d: Path; strokeDash?: readonly number[] }[];
  barLabels: ChartLabel[];
  categoryLabels: ChartLabel[];
};

const MARGIN = 0.1;
const SIDE = 10;
const GAP = 6;
/** The part of a category that its bars take together. */
const FILLED = 0.7;
const WIDEST_BAR = 48;
export const SLANT = Math.PI / 3;

export function valueOf(entry: ChartValue | undefined): number {
  const value = entry !== null && typeof entry === 'object' ? entry.value : entry;
  return value === null || value === undefined || value === '' ? NaN : Number(value);
}

/** The colour that a value has of its own. */
export const colorOf = (entry: ChartValue | undefined) =>
  entry !== null && typeof entry === 'object' ? entry.itemStyle?.color : undefined;

const isOn = (side: 'left' | 'right') => (item: Series) => (item.axis ?? 'left') === side;

/** Where everything in the chart stands. */
export function chartLayout(input: ChartInput): ChartLayout {
  const { width, height, categories, series, bounds, window, fontSize, slantsLabels } = input;
  const scaleOf = (side: 'left' | 'right'): Scale | null => {
    const measured = series.filter(isOn(side));
    const values = measured.flatMap((item) => item.data.map(valueOf));
    // Bars stand on 0; lines alone use the whole height for their own range.
    const hasBars = measured.some(({ type }) => type !== 'line');
    return values.some(Number.isFinite) ? roundScale(values, bounds?.[side], hasBars) : null;
  };
  const scales = { left: scaleOf('left'), right: scaleOf('right') };
  const widest = (side: 'left' | 'right') =>
    scales[side] ? GAP + Math.max(0, ...scales[side].ticks.map((tick) => textWidth(groupDigits(tick), fontSize))) : 0;

  const left = SIDE + widest('left');
  const top = height * MARGIN;
  const widestCategory = Math.max(0, ...categories.map((text) => textWidth(text, fontSize)));
  const labelHeight = slantsLabels ? widestCategory * Math.sin(SLANT) : fontSize;
  const plot = {
    left,
    top,
    width: Math.max(width - left - SIDE - widest('right'), 1),
    height: Math.max(height - 2 * top - labelHeight - 2 * GAP, 1),
  };
  const pitch = plot.width / Math.max(window.to - window.from, 1);
  const middle = (index: number) => (index + 0.5 - window.from) * pitch;
  const place = { plot, pitch, middle, scales, color: input.defaultColor };
  const ticksOf = (scale: Scale | null): Tick[] =>
    scale?.ticks.map((tick) => ({ text: groupDigits(tick), y: heightOf(tick, scale, plot.height) })) ?? [];
  const ticks = { left: ticksOf(scales.left), right: ticksOf(scales.right) };
  const ruled = [ticks.left, ticks.right, ticksOf(roundScale([]))].find(({ length }) => length)!;

  return {
    plot,
    pitch,
    ticks,
    rules: ruled.map(({ y }) => y),
    base: scales.left ? heightOf(Math.max(scales.left.min, 0), scales.left, plot.height) : plot.height,
    ...barsOf(series.filter((item) => item.type !== 'line'), place),
    lines: series.filter((item) => item.type === 'line').map((item) => lineOf(item, place)),
    categoryLabels: categoryLabelsOf(categories, { ...place, below: plot.height + Math.max(GAP, fontSize / 2 + 2) }, window, slantsLabels ? fontSize / Math.sin(SLANT) : widestCategory + 2 * GAP, slantsLabels),
  };
}

type Place = {
  plot: ChartLayout['plot'];
  pitch: number;
  middle(index: number): number;
  scales: Record<'left' | 'right', Scale | null>;
  color: string;
};

function barsOf(series: readonly Series[], { plot, pitch, middle, scales, color }: Place) {
  const width = Math.min((pitch * FILLED) / Math.max(series.length, 1), WIDEST_BAR);
  const paths = new Map<string, Path>();
  const barLabels: ChartLabel[] = [];
  series.forEach((item, order) => {
    const scale = scales[item.axis ?? 'left'];
    if (!scale) return;
    const base = heightOf(Math.min(Math.max(0, scale.min), scale.max), scale, plot.height);
    item.data.forEach((entry, index) => {
      const value = valueOf(entry);
      if (!Number.isFinite(value)) return;
      const from = middle(index) + (order - series.length / 2) * width;
      const to = from + width * 0.92;
      const end = heightOf(value, scale, plot.height);
      const own = colorOf(entry) ?? item.color ?? color;
      if (!paths.has(own)) paths.set(own, new Path());
      paths.get(own)!.moveTo(from, base).lineTo(from, end).lineTo(to, end).lineTo(to, base).close();
      barLabels.push({ text: groupDigits(value), x: (from + to) / 2, y: Math.min(end, base) });
    });
  });
  return {
    bars: [...paths].map(([own, d]) => ({ color: own, d })),
    barLabels: barLabels.filter(({ x }) => x >= 0 && x <= plot.width),
  };
}

/** The line stops where a value is missing and goes on at the next one. */
function lineOf(item: Series, { plot, middle, scales, color }: Place): ChartLayout['lines'][number] {
  const scale = scales[item.axis ?? 'left'];
  const runs: Point[][] = [[]];
  item.data.forEach((entry, index) => {
    const value = valueOf(entry);
    if (!scale || !Number.isFinite(value)) runs.push([]);
    else runs[runs.length - 1].push({ x: middle(index), y: heightOf(value, scale, plot.height) });
  });
  const add = item.isSmooth ? addCurve : addLine;
  const d = runs.reduce((path, points) => add(path, points), new Path());
  return { d, color: item.color ?? color, strokeDash: item.strokeDash };
}

/** As many labels as there is room for; `room` is what each of them takes. */
function categoryLabelsOf(
  categories: readonly string[],
  { plot, pitch, middle, below }: Place & { /** Clear of the lowest value, which reaches below the plot. */ below: number },
  { from, to }: Window,
  room: number,
  isSlanted = false,
): ChartLabel[] {
  const every = Math.max(1, Math.ceil(room / pitch));
  const first = Math.ceil(from - 0.5);
  const labels = categories.flatMap((text, index) => {
    if (index < first || index + 0.5 > to || index % every !== 0) return [];
    const rightmost = isSlanted ? plot.width : plot.width + SIDE + GAP - room / 2;
    return [{ text, x: Math.min(middle(index), rightmost), y: below }];
  });
  // The last one is moved to stay within the chart, and must not touch the one before.
  return labels.filter(({ x }, index) => isSlanted || index + 2 !== labels.length || labels[index + 1].x - x >= room - GAP);
}

/** The category under a point of the plot; -1 when there is none. */
export function categoryAt(x: number, { pitch }: ChartLayout, window: Window, count: number): number {
  const index = Math.floor(window.from + x / pitch);
  return index >= 0 && index < count ? index : -1;
}
