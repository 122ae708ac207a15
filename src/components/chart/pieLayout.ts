import { valueOf } from './chartLayout';
import { Path } from './Path';

export type PieSlice = { name: string; value?: number | string | null; color: string };

type PieInput = { width: number; height: number; series: readonly PieSlice[]; isRing: boolean };

type PieWedge = PieSlice & {
  d: Path;
  /** In per cent, with two decimals. */
  share: string;
  /** Where it begins and ends, as parts of a whole turn from the top. */
  from: number;
  to: number;
};

/** Parts of half the shorter side. */
const PIE = { inner: 0, outer: 0.55 };
const RING = { inner: 0.4, outer: 0.7 };

const sizeOf = (slice: PieSlice) => Math.max(valueOf(slice.value) || 0, 0);

export function shareText(value: number, total: number): string {
  return `${((total ? value / total : 0) * 100).toFixed(2)}%`;
}

/** One wedge for each slice that has a share in the whole, clockwise from the top. */
export function pieLayout({ width, height, series, isRing }: PieInput): PieWedge[] {
  const total = series.reduce((sum, slice) => sum + sizeOf(slice), 0);
  const { inner, outer } = isRing ? RING : PIE;
  const half = Math.min(width, height) / 2;
  let turned = 0;
  return series.flatMap((slice) => {
    const size = sizeOf(slice);
    if (!size) return [];
    const from = turned;
    turned += size / total;
    const d = new Path().wedge(width / 2, height / 2, inner * half, outer * half, from, turned);
    return [{ ...slice, d, share: shareText(size, total), from, to: turned }];
  });
}

/** The wedge under a point of the view; -1 beside them, and in the hole of a ring. */
export function wedgeAt(x: number, y: number, wedges: readonly PieWedge[], { width, height, isRing }: PieInput): number {
  const [right, down] = [x - width / 2, y - height / 2];
  const { inner, outer } = isRing ? RING : PIE;
  const distance = Math.hypot(right, down) / (Math.min(width, height) / 2);
  if (distance < inner || distance > outer) return -1;
  const angle = (Math.atan2(right, -down) / (2 * Math.PI) + 1) % 1;
  return wedges.findIndex(({ from, to }) => angle >= from && angle < to);
}
