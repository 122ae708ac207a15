/*
 * Checks how forecast points are filtered, turned into chart lines, told in the tooltip and
 * formatted as percentages.
 */
import { type ForecastPoint, forecastSeries, formatChangePercent, isAhead, pointsOf, toldAt } from './forecast';

/**
 * One point for each case: a real value, a real 0, empty strings, and no real value at all.
 */
const POINTS: ForecastPoint[] = [
  { dataMonth: '1月', his: 2210, ai: 2200 },
  { dataMonth: '2月', his: 0, ai: 2190 },
  { dataMonth: '3月', his: '', ai: '' },
  { dataMonth: '4月', ai: 2230 },
];

test('only a point without any real value lies ahead, and empty values leave gaps', () => {
  expect(POINTS.filter(isAhead).map(({ dataMonth }) => dataMonth)).toEqual(['4月']);
  expect(forecastSeries(POINTS).map(({ data }) => data)).toEqual([
    [2210, null, null, null],
    [2200, 2190, null, 2230],
  ]);
});

test('points without a name are left out, and numbers serve as names', () => {
  expect(pointsOf([null, 5, { ai: 1 }, { dataMonth: 202601, ai: 2 }])).toEqual([{ dataMonth: '202601', ai: 2 }]);
  expect(pointsOf(null)).toEqual([]);
});

// The real 0 of the second point is a gap in the line, so its forecast is told instead; the third
// has neither.
test('the tooltip tells the real value where there is one, else the forecast', () => {
  const series = forecastSeries(POINTS);
  const told = POINTS.map((_, index) => toldAt(series, index).map(({ name }) => name));
  expect(told).toEqual([['真实值:'], ['AI预测:'], [], ['AI预测:']]);
});

// A plus is written for values above 0, while the minus comes from the number itself, so 0 has no
// sign.
test.each([
  [0.1234, '+12.34%'],
  [-0.05, '-5.00%'],
  [-0.0001, '-0.01%'],
  [0, '0.00%'],
])('the weight %p reads %s', (value, text) => expect(formatChangePercent(value)).toBe(text));
