import type { AlloyElement } from '../../src/pages/commodity/alloy/alloyContents';
import type { AlloyEstimate } from '../../src/pages/commodity/alloy/PriceCalculatePage';
import type { AlloyPrice } from '../../src/pages/spot/components/AlloyPriceRowView';
import { type Actions, Failure } from '../action';
import { productsBy } from '../data/commodities';
import { quoteOf, quoteTime } from '../data/prices';
import { priceFor } from '../memberships/prices';
import { pageOf } from '../requests/paging';
import { found } from '../requests/search';
import { isWithin } from './regions';

const ALLOY_SCRAP = 1718;

/** What a hundredth of each element adds to a ton, in yuan. */
const ELEMENTS: (AlloyElement & { worth: number })[] = [
  { pid: 9826, name: '镍', symbol: 'Ni', worth: 1080 },
  { pid: 13111, name: '铬', symbol: 'Cr', worth: 62 },
  { pid: 1345, name: '钼', symbol: 'Mo', worth: 3150 },
  { pid: 7130, name: '钒', symbol: 'V', worth: 1240 },
  { pid: 7651, name: '钴', symbol: 'Co', worth: 2350 },
  { pid: 15503, name: '钨', symbol: 'W', worth: 2100 },
  { pid: 9815, name: '铜', symbol: 'Cu', worth: 560 },
  { pid: 1670, name: '锰', symbol: 'Mn', worth: 28 },
];

/** Of the whole price, for what is not iron and lost in turnings. */
const TURNINGS = 0.93;
const IRON_WORTH = 21.5;

function estimate(list: unknown): AlloyEstimate {
  const shares = new Map<unknown, number>();
  for (const { symbol, content } of Array.isArray(list) ? list : []) shares.set(symbol, Number(content) || 0);
  const total = [...shares.values()].reduce((sum, share) => sum + share, 0);
  // Floating-point sums of exact shares can lie a hair above the whole.
  if (total > 100.000001 || [...shares.values()].some((share) => share < 0)) throw new Failure('元素含量填写有误');
  const alloyed = ELEMENTS.reduce((sum, { symbol, worth }) => sum + (shares.get(symbol) ?? 0) * worth, 0);
  const material = Math.round(alloyed + (100 - total) * IRON_WORTH);
  return { material, shavings: Math.round(material * TURNINGS) };
}

function parsed(text: unknown): unknown {
  try {
    return JSON.parse(String(text));
  } catch {
    throw new Failure('元素含量填写有误');
  }
}

export const alloyPriceActions: Actions = {
  'index/queryAlloyData.do': ({ title, province, city, ...body }, session): AlloyPrice[] => {
    const wanted = productsBy({ channelId: 21, varietyId: ALLOY_SCRAP }).filter(({ place }) => isWithin(place, province, city));
    return pageOf(found(wanted, ({ grade, city: own }) => [grade, own], title), body).map((product) => {
      const quote = quoteOf(product);
      return {
        pid: product.id,
        originPlace: product.city,
        diffName: product.grade,
        priceStr: priceFor(product, session),
        uad: quote.uad,
        tax: '不含税',
        dateTime: quoteTime(product, quote),
      };
    });
  },

  'index/alloyPriceClacNav.do': (): AlloyElement[] => ELEMENTS.map(({ pid, name, symbol }) => ({ pid, name, symbol })),
  'index/alloyPriceClac.do': ({ alloyList }) => estimate(parsed(alloyList)),
};
