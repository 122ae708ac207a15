import { middlePrice, priceBounds } from './priceBounds';
import { type PriceHistoryRow, priceGroups } from './priceHistory';

test.each([
  ['230-240', 230, 240],
  ['-30', -30, -30],
  ['-30.00', -30, -30],
  ['-50--30', -50, -30],
  ['-50-30', -50, 30],
  ['2180元-2230元', 2180, 2230],
  ['2,310-12,450.5', 2310, 12450.5],
  [12.5, 12.5, 12.5],
  ['--', NaN, NaN],
  [null, NaN, NaN],
])('the price %p lies from %p to %p', (price, low, high) => {
  expect(priceBounds(price)).toEqual({ low, high });
  expect(middlePrice(price)).toBe((low + high) / 2);
});

const day = (datetime: string, avgPrice: any, priceStr: any = avgPrice): PriceHistoryRow => ({ datetime, avgPrice, priceStr });
const figures = (rows: PriceHistoryRow[], period: 'week' | 'month' | 'whole') =>
  priceGroups(rows, period).map(({ start, end, max, min, avg }) => [start, end, max, min, avg].join(' '));

test('a history is counted by weeks and months, or as a whole', () => {
  const rows = [day('2024-06-03', 10), day('2024-06-02', 20, '15-25'), day('2024-06-01', -40), day('2023-06-30', '--')];
  expect(figures(rows, 'week')).toEqual([
    '2024-06-02 2024-06-03 25 10 15.00',
    '2024-06-01 2024-06-01 -40 -40 -40.00',
    '2023-06-30 2023-06-30 -- -- --',
  ]);
  expect(figures(rows, 'month')).toEqual(['2023-06-30 2024-06-03 25 -40 -3.33']);
  expect(figures(rows, 'whole')).toEqual(figures(rows, 'month'));
  expect(priceGroups([], 'whole')).toEqual([]);
});

test.each([[12.344, '12.34'], [12.345, '12.35'], [12.3449, '12.35'], [-40, '-40.00'], [12, '12.00']])('the average %p reads %s', (average, text) => {
  expect(priceGroups([day('2024-06-03', average)], 'whole')[0].avg).toBe(text);
});
