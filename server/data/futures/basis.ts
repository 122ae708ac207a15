/*
 * Sets spot prices beside futures prices for a fixed list of pairs. Each pair is bound once, when
 * the module loads, to a product and to the main contract of its variety; prices are looked up on
 * every call. The table takes the moving quote and the history takes daily bars, but both go
 * through the same subtraction, so a positive figure means that spot is dearer in either.
 */
import type { BasisHistoryRow, BasisRow } from '../../../src/pages/futures/basis';
import { type Product, productIn } from '../commodities';
import { CLOSED, historyOf } from '../prices';
import { barsOf, quoteNow } from './market';
import { type Contract, mainContract } from './contracts';
import { latestDay } from './tradingClock';

type Pair = { id: number; group: string; name: string; product: Product; contract: Contract };

const FIRST_ID = 692_001;

/** What is sold in a city beside the contract that stands for it. */
const PAIRS: readonly [group: string, name: string, variety: string, city: string, grade: string][] = [
  ['钢材', '上海螺纹钢', 'rb', '上海', 'HRB400E 20mm'],
  ['钢材', '杭州螺纹钢', 'rb', '杭州', 'HRB400E 20mm'],
  ['钢材', '上海热卷', 'hc', '上海', 'Q235B 5.75mm'],
  ['钢材', '上海线材', 'wr', '上海', 'HPB300 8mm'],
  ['钢材', '无锡不锈钢', 'ss', '无锡', '304/2B 2.0mm'],
  ['原料', '日照PB粉', 'i', '日照', 'PB粉 61.5%'],
  ['原料', '青岛巴混', 'i', '青岛', '巴混 62.5%'],
  ['原料', '日照焦炭', 'j', '日照', '准一级'],
  ['原料', '临汾焦煤', 'jm', '临汾', '瘦煤'],
  ['合金', '银川硅铁', 'SF', '银川', 'FeSi72'],
  ['合金', '银川硅锰', 'SM', '银川', 'FeMn68Si18'],
  ['有色', '上海电解铜', 'cu', '上海', '1#电解铜'],
  ['有色', '上海铝锭', 'al', '上海', 'A00铝'],
  ['有色', '上海锌锭', 'zn', '上海', '0#锌'],
  ['有色', '上海电解镍', 'ni', '上海', '1#电解镍'],
];

/**
 * Ids follow the place in PAIRS: 杭州螺纹钢, the second row, gets 692002. A row put in the middle
 * shifts the ids of all that follow, so new ones belong at the end.
 */
const pairs: readonly Pair[] = PAIRS.map(([group, name, variety, city, grade], index) => ({
  id: FIRST_ID + index,
  group,
  name,
  product: productIn(city, grade),
  contract: mainContract(variety),
}));

/**
 * A Set keeps the order of first appearance, so 钢材 comes first and is what basisIn falls back to
 * for an unknown group.
 */
export const basisGroups: readonly string[] = [...new Set(pairs.map(({ group }) => group))];

/**
 * Spot less futures: 3180 against 3125 gives 55, and 3100 gives -25. Four decimals cut off the
 * residue of binary fractions.
 */
const difference = (spot: number, futures: number) => Number((spot - futures).toFixed(4));

/**
 * Compared as text, so an id matches whether it comes as a number or a string.
 */
const findPair = (id: unknown) => pairs.find((pair) => String(pair.id) === String(id));

/** What is sold in the market of a pair. */
export const productOfBasis = (id: unknown) => findPair(id)?.product;

/** Prices that the reader may not see are left out, and the difference with them. */
export const basisIn = (wanted: unknown, maySee: (product: Product) => boolean): BasisRow[] =>
  pairs
    .filter(({ group }) => group === (basisGroups.find((one) => one === wanted) ?? basisGroups[0]))
    .map(({ id, name, product, contract }) => {
      const [{ price }] = historyOf(product, null, latestDay());
      const { symbol, trade } = quoteNow(contract);
      // Two pairs can share a contract, as both rebar rows do, so the id is appended to keep their
      // symbols apart.
      const row = { id, name, symbol: `${symbol} ${id}`, trade, futuresPrice: trade };
      // The futures price stays visible, and a difference beside it would give the closed price
      // away.
      if (!maySee(product)) return { ...row, productPrice: CLOSED, basisDiff: CLOSED };
      return { ...row, productPrice: price, basisDiff: difference(price, Number(trade)) };
    });

/** The days on which both were traded, the oldest first. */
export function basisHistory(id: unknown): BasisHistoryRow[] {
  const pair = findPair(id);
  if (!pair) return [];
  const spot = new Map(historyOf(pair.product).map(({ date, price }) => [date, price]));
  // The bars set the order and the futures side; a bar whose date has no spot price yields an
  // empty list, which flatMap drops.
  return barsOf(pair.contract).flatMap(({ d, c }): BasisHistoryRow[] => {
    const price = spot.get(d);
    return price === undefined ? [] : [[d, price, c, difference(price, c)]];
  });
}
