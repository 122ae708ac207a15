/*
 * Simulates warehouse receipts by treating the stock of each warehouse as a price series whose
 * "price" is a count. The stores are built once at load; city, warehouse and daily figures are
 * then all read through stockAt, so they add up to one another. Callers pick a product with
 * findStored and pass it on with `back`, the number of trading days before the latest report.
 */
import type { Area, ReceiptDay, Warehouse } from '../../../src/pages/futures/report/receipts';
import { chance } from '../chance';
import { historyOf, type Priced } from '../prices';
import { type Exchange, type FuturesVariety, exchanges, productName } from './exchanges';
import { LATEST, reportDay } from './reportDays';

type Store = { city: string; warehouse: string; stock: Priced };

const FIRST_ID = 695_001;
const SHOWN_DAYS = 20;
/**
 * Order matters: the first keepers appear in more cities and hold more in each.
 */
const KEEPERS = ['国储物资', '港务', '中储发展', '金属物流', '远洋仓储', '保税仓', '钢材城'];

/** Where a product can be delivered, the place with most of it first. */
const CITIES: Record<string, string> = {
  黑色: '天津 唐山 上海 杭州 广州 镇江 日照',
  有色: '上海 佛山 无锡 宁波 天津 重庆',
  贵金属: '上海 深圳 北京',
  化工: '宁波 常州 广州 青岛',
  合金: '银川 呼和浩特 天津 郑州',
  建材: '沙河 武汉 邯郸',
  '': '上海 昆明 宜宾 大连 湛江',
};

/**
 * Raised before use, so the first store gets 695002. The id also seeds the size of the stock, so a
 * new variety, city or keeper changes the figures of all stores built after it.
 */
let lastId = FIRST_ID;

/** Larger cities have more warehouses, and these hold more. */
function storesOf({ group, turnover }: FuturesVariety): Store[] {
  // Each group used in exchanges.ts needs its entry, the empty one included, or the split throws.
  const cities = CITIES[group].split(' ');
  // Warehouses per city go 7, 5, 3 and then 1 for all further ones.
  return cities.flatMap((city, order) =>
    KEEPERS.slice(0, Math.max(KEEPERS.length - 2 * order, 1)).map((keeper, place) => {
      const id = ++lastId;
      // For rb the base is 1650 * 14 = 23100, varied by up to a fifth either way, then divided by
      // 6 for the third keeper of the second city. The floor of 5 gives stock even to a variety
      // with no turnover.
      const price = Math.round((Math.max(turnover, 5) * 14 * (0.8 + chance(id)() * 0.4)) / (order + 1) / (place + 1));
      return { city, warehouse: `${city}${keeper}`, stock: { id, price, step: 1, swing: price * 0.35 } };
    }),
  );
}

export type StoredProduct = { exchange: Exchange; variety: FuturesVariety; name: string; stores: Store[] };

/** What the exchanges' warehouses hold; London's are no part of it. */
export const storedProducts: readonly StoredProduct[] = exchanges
  .filter(({ id }) => id !== 'LME')
  .flatMap((exchange) =>
    exchange.varieties.map((variety) => ({ exchange, variety, name: productName(variety), stores: storesOf(variety) })),
  );

/**
 * Takes the exchange's name, not its id, and the product's name without 沪: 上期所 and 铜. Gives
 * undefined if nothing matches.
 */
export const findStored = (exchange: unknown, name: unknown) =>
  storedProducts.find((product) => product.name === name && product.exchange.name === exchange);

/** Receipts in a warehouse so many trading days ago. */
const stockAt = ({ stock }: Store, back: number) => Math.max(historyOf(stock)[LATEST + back]?.price ?? 0, 0);

const sumAt = (stores: readonly Store[], back: number) => stores.reduce((sum, store) => sum + stockAt(store, back), 0);

export function areasOf({ stores }: StoredProduct, back: number): Area[] {
  // Keeps the order of CITIES; the sums are not sorted again.
  const cities = [...new Set(stores.map(({ city }) => city))];
  return cities.map((city) => ({ city, sum: sumAt(stores.filter((store) => store.city === city), back) }));
}

/**
 * Without a city all warehouses are listed; an unknown city gives an empty list.
 */
export const warehousesIn = ({ stores }: StoredProduct, back: number, city?: unknown): Warehouse[] =>
  stores
    .filter((store) => !city || store.city === city)
    .map((store) => {
      const [volume, preVolume] = [stockAt(store, back), stockAt(store, back + 1)];
      return { warehouse: store.warehouse, preVolume, volume, change: volume - preVolume };
    });

/** The days up to that one, the oldest first. */
export const receiptDays = ({ stores }: StoredProduct, back: number): ReceiptDay[] =>
  Array.from({ length: SHOWN_DAYS }, (_, day) => back + SHOWN_DAYS - 1 - day).map((day) => {
    // Here `day` counts backwards: for `back` 0 it runs from 19 to 0. The oldest row still needs
    // day 20 for its change.
    const sum = sumAt(stores, day);
    return { datetime: reportDay(day), sum, change: sum - sumAt(stores, day + 1) };
  });
