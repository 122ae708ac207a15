/*
 * Covers the sharing of a bar between two values and the layout chosen by pid.
 */
import { ANALYSIS, looksOf, REPORTS, rowsIn, weightsOf } from './industryReport';

// 1200 / 600 gives 200 beside 100; a lone value takes the whole bar, and two missing ones halve
// it.
test.each([
  [80, '100', [80, 100]],
  ['1,200', 600, [200, 100]],
  [0, 100, [0, 1]],
  ['12', null, [1, 0]],
  [undefined, '', [1, 1]],
])('%p beside %p', (left, right, weights) => expect(weightsOf(left, right)).toEqual(weights));

test('metal scrap has reports only, whether its id is a number or a text', () => {
  expect([20, '20', 21].map((pid) => looksOf(pid).tabs)).toEqual([[REPORTS], [REPORTS], [ANALYSIS, REPORTS]]);
  expect(rowsIn({ industryReport: { list: [{ text: '月报' }] } }, ANALYSIS)).toEqual([]);
});
