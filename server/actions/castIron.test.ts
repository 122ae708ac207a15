import type { CastIronPriceTable } from '../../src/pages/commodity/prices/castIron';
import { findQuotedPrice } from '../data/quotedPrices';
import { actions } from '.';

test('a price is with the same tax in every table and in its history', () => {
  const ask = (action: string, body: object) => (actions.get(action)!(body, { id: 'iron' }) as CastIronPriceTable).list;
  const rows = [
    ...['炼钢生铁', '铸造生铁'].flatMap((label) => ask('index/getCastIronSummary.do', { label })),
    ...[371, 372, 305].flatMap((id) => ask('index/getCastIronQuotation.do', { id })),
  ] as { productID: number; tax: string }[];
  expect(new Set(rows.map(({ tax }) => tax)).size).toBe(2);
  expect(rows.map(({ productID }) => findQuotedPrice(productID)?.priceType)).toEqual(rows.map(({ tax }) => `市场价(${tax})`));
});
