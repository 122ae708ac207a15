import type { Bounds } from '@/components/chart/scale';
import { type Figure, wholeNumber } from '@/services/futures/numbers';
import { Compute } from '@/services/values/Compute';

import type { ReportReply } from './ExchangeReport';
import { dateText } from './tradeDates';

/** What all hold of a contract on one day. */
export type PositionDay = { tradeDate: string; /** Long, short, and their ratio. */ multiOrder?: Figure; blankOrder?: Figure; scale?: Figure };

/** 1 stands for the volume, 2 for long and 3 for short positions. */
export type RankingKey = 1 | 2 | 3;

/** Three rankings side by side: each row has the members at that place of each of them. */
export type RankingRow = Partial<Record<`member${RankingKey}`, string | null> & Record<`volume${RankingKey}` | `change${RankingKey}`, Figure>>;

export type PositionReply = ReportReply & { warehouseRankingTotal?: PositionDay[] | null; warehouseRanking?: RankingRow[] | null };

export type Member = { name: string; value: number; change: number };

export const countOf = (value: Figure) => wholeNumber(value) || 0;

/** One of the rankings, the largest first; places without a member are left out. */
export const ranking = (rows: readonly RankingRow[], key: RankingKey): Member[] =>
  rows
    .filter((row) => row[`member${key}`])
    .map((row) => ({ name: String(row[`member${key}`]), value: countOf(row[`volume${key}`]), change: countOf(row[`change${key}`]) }))
    .sort((one, other) => other.value - one.value);

/** The length of each member's bar, of what was added to it, and of what it has lost beyond its end. */
export function memberBars(members: readonly Member[], room: number) {
  const longest = Math.max(0, ...members.map(({ value, change }) => (change > 0 ? value : value - change)));
  const lengthOf = (amount: number) => (longest > 0 ? (Math.max(amount, 0) / longest) * room : 0);
  return members.map(({ value, change }) => ({
    kept: lengthOf(change > 0 ? value - change : value),
    added: lengthOf(change),
    lost: lengthOf(-change),
  }));
}

/** The ends of the axes: room over the bars, and the ratio between its tenths. */
export function positionBounds(days: readonly PositionDay[]): { left: Bounds; right: Bounds } {
  const top = Math.max(0, ...days.flatMap(({ multiOrder, blankOrder }) => [countOf(multiOrder), countOf(blankOrder)]));
  const ratios = days.map(({ scale }) => Number(scale)).filter(Number.isFinite);
  return {
    left: { min: 0, max: Compute.get(top).times(1.1).toDecimalPlaces(2).toNumber() },
    right: ratios.length
      ? { min: Math.floor(Math.min(...ratios) * 10) / 10, max: Math.ceil(Math.max(...ratios) * 10) / 10, step: 0.1 }
      : {},
  };
}

export const dayOf = (days: readonly PositionDay[], date: string | null) =>
  days.find(({ tradeDate }) => dateText(tradeDate) === date);
