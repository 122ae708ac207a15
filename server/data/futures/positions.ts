import type { PositionDay, RankingKey, RankingRow } from '../../../src/pages/futures/report/positions';
import { chance } from '../chance';
import { historyOf } from '../prices';
import { barsOf } from './market';
import type { Contract } from './contracts';
import { members } from './members';
import { LATEST, reportDay } from './reportDays';

/** How many days reports show, and how many they can be asked for. */
const SHOWN_DAYS = 20;
/** What the twenty largest have of the whole. */
const LARGEST = 0.72;
const KEYS: readonly RankingKey[] = [1, 2, 3];

/** The days that are reported, the newest first. */
const daysOf = (contract: Contract) => barsOf(contract).filter(({ d }) => d <= reportDay(0)).reverse();

/** How many contracts were held at the end of each trading day, the newest first. */
function heldOf({ priced, variety, share }: Contract): number[] {
  const now = Math.round(variety.turnover * share * 1300);
  return historyOf({ id: priced.id + 3000, price: now, step: 1, swing: now * 0.2 }).slice(LATEST).map(({ price }) => price);
}

/** What each member traded, or held long or short, so many trading days back. */
function amountsOf(contract: Contract, key: RankingKey, back: number): number[] {
  const whole = key === 1 ? (daysOf(contract)[back]?.v ?? 0) : (heldOf(contract)[back] ?? 0);
  const weights = members.map((_, place) => {
    const steady = chance(contract.priced.id * 31 + key * 7 + place)();
    const lately = chance(contract.priced.id * 17 + key * 5 + place * 101 + back * 997)();
    return 0.2 + steady ** 2 * 3 + lately * 0.25;
  });
  const sum = weights.reduce((total, weight) => total + weight, 0);
  // The mood turns within weeks, so that the two sides differ.
  const mood = key === 1 ? 1 : 1 + 0.06 * Math.sin(contract.priced.id + key * 2 + back / 5);
  return weights.map((weight) => Math.round((whole * LARGEST * mood * weight) / sum));
}

/** Three rankings side by side, each with its own order. */
export function rankingOf(contract: Contract, back: number): RankingRow[] {
  const columns = KEYS.map((key) => {
    const [now, before] = [amountsOf(contract, key, back), amountsOf(contract, key, back + 1)];
    return members
      .map((member, place) => ({
        [`member${key}`]: member.replace('期货', ''),
        [`volume${key}`]: now[place],
        [`change${key}`]: now[place] - before[place],
      }))
      .sort((one, other) => Number(other[`volume${key}`]) - Number(one[`volume${key}`]));
  });
  return members.map((_, place) => Object.assign({}, ...columns.map((column) => column[place])));
}

const sumOf = (amounts: readonly number[]) => amounts.reduce((total, amount) => total + amount, 0);

/** What was held long and short on the days up to that one, the oldest first. */
export const positionDays = (contract: Contract, back: number): PositionDay[] =>
  daysOf(contract)
    .slice(back, back + SHOWN_DAYS)
    .map(({ d }, day) => {
      const [multiOrder, blankOrder] = [2, 3].map((key) => sumOf(amountsOf(contract, key as RankingKey, back + day)));
      return { tradeDate: d, multiOrder, blankOrder, scale: Number((multiOrder / Math.max(blankOrder, 1)).toFixed(2)) };
    })
    .reverse();
