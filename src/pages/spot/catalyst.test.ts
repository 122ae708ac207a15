import { partsOf, roundedSum, sumOf } from './catalyst';

const converter = (...ba: number[]) => ({ specificationList: ba.map((value) => ({ ba: value, weight: value })) });

test.each([
  ['several pieces, one without the metal', [1.2, 0.8, 0], '2', '(1.2+0.8)'],
  ['a fourth piece', [1.2, 0.8, 0, 0.3], '2.3', '(1.2+0.8+0.3)'],
  ['a fifth piece, which is added but not listed', [1, 1, 1, 1, 1], '5', '(1+1+1+1)'],
  ['one piece', [12.5], '12.5', ''],
  ['next to nothing', [0.004], '0', ''],
  ['no pieces', [], '', ''],
])('the sum and the parts of %s', (_, values, sum, parts) => {
  expect([roundedSum(converter(...values), 'ba'), partsOf(converter(...values), 'ba')]).toEqual([sum, parts]);
});

test('weights add up exactly', () => {
  expect(sumOf(converter(0.1, 0.2), 'weight')).toBe(0.3);
  expect(sumOf(null, 'weight')).toBeNull();
});
