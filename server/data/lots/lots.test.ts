/*
 * Checks that the generated board is varied enough for its filters.
 */
import { lots, stateOf } from '.';

const kindsIn = (name: string) => new Set(lots.filter(({ owner }) => owner.city === name).map(({ label }) => label));

test('large cities have lots of all kinds, and each kind has open and closed lots', () => {
  expect(lots).toHaveLength(300);
  expect(['上海', '无锡', '广州', '深圳'].map((city) => kindsIn(city).size)).toEqual([4, 4, 4, 4]);
  // Lots that end today are left out, since after 23:30 they count as closed.
  for (const state of ['报名中', '已结束']) {
    expect(new Set(lots.filter((lot) => stateOf(lot) === state).map(({ label }) => label)).size).toBe(4);
  }
});
