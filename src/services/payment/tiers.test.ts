import { tiersIn } from './tiers';

test('prices keep the place that the server knows them by', () => {
  const price = [{ longTime: 1, specialPrice: 0 }, { longTime: 3, costPrice: 300, specialPrice: 260 }];
  const [tier, ...others] = tiersIn([null, { vid: 5 }, { vid: 7, title: '标准会员', price }, { vid: 8, title: '旗舰会员' }]);
  expect(tier.price).toEqual([{ longTime: 3, costPrice: 300, specialPrice: 260, position: 2 }]);
  expect(others).toEqual([{ vid: 8, title: '旗舰会员', price: [] }]);
  expect(tiersIn({})).toEqual([]);
});
