import { globals } from '@/base/globals';

import { QuoteUtils } from './QuoteUtils';

test.each([
  ['2024-06-01', '2024-06-02', false],
  ['2024-06-02', '2024-06-08', true],
  ['2024/06/03', '2024-06-08', true],
  ['', '', false],
])('%s and %s in one week: %s', (one, other, same) => {
  expect(QuoteUtils.isWeekEqual(one, other)).toBe(same);
});

test('a month is the same in every year', () => {
  expect(QuoteUtils.isMonthEqual('2023-05-01', '2022-05-30')).toBe(true);
  expect(QuoteUtils.isMonthEqual('2023-5-01', '2023-05-01')).toBe(false);
});

test.each([
  [4, 2, 'A0123A'],
  [8, 3, 'A0123A4567A'],
  [7, 3, 'A0123A456'],
  [3, 2, 'A012'],
  [0, 2, ''],
  [3, 0, '012'],
])('%i rows take their share of %i ads', (rowCount, adCount, wanted) => {
  const ads = Array.from({ length: adCount }, () => ({ imgUrl: 'ad.png' }));
  globals.adConfig = { IQuoteAD: { IQuoteAD21: ads } };
  const rows = Array.from({ length: rowCount }, (_, id) => ({ id }));
  const letters = QuoteUtils.handleAd(rows, 21).map((row) => ('ad' in row ? 'A' : row.id));
  expect(letters.join('')).toBe(wanted);
  expect(rows).toHaveLength(rowCount);
  expect(QuoteUtils.handleAd(rows, 22)).toEqual(rows);
});
