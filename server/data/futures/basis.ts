import type { BasisHistoryRow, BasisRow } from '../../../src/pages/futures/basis';
import { type Product, productsBy } from '../commodities';
import { historyOf, quoteOf } from '../prices';
import { barsOf, quoteNow } from './market';
import { type Contract, mainContract } from './contracts';

type Pair = { id: number; group: string; name: string; product: Product; contract: Contract };

const FIRST_ID = 692_001;

/** What is sold in a city beside the contract that stands for it. */
const PAIRS: readonly [group: string, name: string, variety: string, varietyId: number, city: string, grade: string][] = [
  ['钢材', '上海螺纹钢', 'rb', 112, '上海', 'HRB400E 20mm'],
  ['钢材', '杭州螺纹钢', 'rb', 112, '杭州', 'HRB400E 20mm'],
  ['钢材', '上海热卷', 'hc', 23, '上海', 'Q235B 5.75mm'],
  ['钢材', '上海线材', 'wr', 113, '上海', 'HPB300 8mm'],
  ['钢材', '无锡不锈钢', 'ss', 4841, '无锡', '304/2B 2.0mm'],
  ['原料', '日照PB粉', 'i', 361, '日照', 'PB粉 61.5%'],
  ['原料', '青岛巴混', 'i', 361, '青岛', '巴混 62.5%'],
  ['原料', '日照焦炭', 'j', 381, '日照', '准一级'],
  ['原料', '临汾焦煤', 'jm', 382, '临汾', '瘦煤'],
  ['合金', '银川硅铁', 'SF', 522, '银川', 'FeSi72'],
  ['合金', '银川硅锰', 'SM', 521, '银川', 'FeMn68Si18'],
  ['有色', '上海电解铜', 'cu', 71, '上海', '1#电解铜'],
  ['有色', '上海铝锭', 'al', 72, '上海', 'A00铝'],
  ['有色', '上海锌锭', 'zn', 73, '上海', '0#锌'],
  ['有色', '上海电解镍', 'ni', 75, '上海', '1#电解镍'],
];

const pairs: readonly Pair[] = PAIRS.map(([group, name, variety, varietyId, city, grade], index) => {
  const product = productsBy({ varietyId, city }).find((one) => one.grade === grade);
  if (!product) throw new Error(`Nobody sells ${grade} in ${city}.`);
  return { id: FIRST_ID + index, group, name, product, contract: mainContract(variety) };
});

export const basisGroups: readonly string[] = [...new Set(pairs.map(({ group }) => group))];

const difference = (spot: number, futures: number) => Number((spot - futures).toFixed(4));

export const basisIn = (wanted: unknown): BasisRow[] =>
  pairs
    .filter(({ group }) => group === (basisGroups.find((one) => one === wanted) ?? basisGroups[0]))
    .map(({ id, name, product, contract }) => {
      const productPrice = quoteOf(product).price;
      const { symbol, trade } = quoteNow(contract);
      return { id, name, symbol: `${symbol} ${id}`, trade, productPrice, futuresPrice: trade, basisDiff: difference(productPrice, Number(trade)) };
    });

/** The days on which both were traded, the oldest first. */
export function basisHistory(id: unknown): BasisHistoryRow[] {
  const pair = pairs.find((one) => String(one.id) === String(id));
  if (!pair) return [];
  const spot = new Map(historyOf(pair.product).map(({ date, price }) => [date, price]));
  return barsOf(pair.contract).flatMap(({ d, c }): BasisHistoryRow[] => {
    const price = spot.get(d);
    return price === undefined ? [] : [[d, price, c, difference(price, c)]];
  });
}
