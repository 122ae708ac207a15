import { pricesIn } from './prices';

test('only what has a time and a price is sold', () => {
  const year = { longTime: 1, specialPrice: 980, costPrice: 1200 };
  const rows = [null, 5, {}, { longTime: 1 }, { ...year, specialPrice: 0 }, year, { longTime: 2, specialPrice: 1764 }];
  expect(pricesIn(rows)).toEqual([year, { longTime: 2, specialPrice: 1764, costPrice: 1764 }]);
  expect(pricesIn({})).toEqual([]);
});
