import { inventoryBars } from './inventory';

const bars = (...values: (string | null)[]) => inventoryBars(values.map((priceStr) => ({ priceStr })), 300, 130);

test('bars stand between gaps, on a scale that lets the smallest one show', () => {
  const { labels, bars: drawn } = bars('100', '200');
  expect([labels[0], labels[4]].map(Number)).toEqual([220, 90]);
  expect(drawn.map(({ x, top }) => [x, Math.round(top)])).toEqual([[60, 120], [180, 20]]);
  expect(bars('50').bars[0]).toMatchObject({ x: 100, width: 100, top: expect.closeTo(65) });
});

test('what is no number draws no bar, and alone no scale', () => {
  expect(bars('5', '--', '7').bars.map(({ value }) => value)).toEqual([5, 7]);
  expect(bars('--', null)).toEqual({ labels: [], bars: [] });
  expect(bars('1', '2', '3', '4', '5').bars).toHaveLength(4);
});
