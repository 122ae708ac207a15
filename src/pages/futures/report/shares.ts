import type { PieSlice } from '@/components/chart/pieLayout';
import { Compute } from '@/services/values/Compute';

const COLORS = ['#45d2e6', '#5aa0e8', '#fa5655', '#fd8548', '#ffb246'];
const OTHERS = { name: '其他', color: '#9c85bd' };

type Share = { name: string; value: number };

/** The five largest as slices, and one for all others; `isWhole` has that one even when it is empty. */
export function largestShares(rows: readonly Share[], isWhole: boolean): PieSlice[] {
  const sorted = [...rows].sort((one, other) => other.value - one.value);
  const rest = sorted.slice(COLORS.length);
  const slices: PieSlice[] = sorted.slice(0, COLORS.length).map((row, index) => ({ ...row, color: COLORS[index] }));
  if (rest.length || isWhole) slices.push({ ...OTHERS, value: Compute.reduceAdd(rest.map(({ value }) => value)) });
  return slices;
}
