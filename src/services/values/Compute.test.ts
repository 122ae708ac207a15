/*
 * Pins rounding, thousands commas, skipped non-numbers and the null result.
 */
import { Compute } from './Compute';

// 1.4 + 1.4 without decimals gives 3: the sum 2.8 is rounded, not the first figure.
test.each([
  [[0.1, 0.2], undefined, 0.3],
  [[1.005], undefined, 1.01],
  [[1.005, 2], undefined, 3.01],
  [[null, 'abc', 5], undefined, 5],
  [['3,850', '1,234,567.5', '-'], undefined, 1238417.5],
  [[1.4, 1.4], 0, 3],
  [[-1.005], undefined, -1.01],
  [[0], undefined, 0],
  [[], undefined, null],
  [[null, undefined, ''], undefined, null],
])('the sum of %j with %s decimals is %s', (list, decimals, sum) => {
  expect(Compute.reduceAdd(list, decimals)).toBe(sum);
});
