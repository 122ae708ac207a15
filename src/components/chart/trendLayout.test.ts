/*
 * Checks the trend chart from values to scale, lines and shaded areas, then the two helpers that
 * work on its results: finding a date under a finger and keeping labels apart. Scales are compared
 * through their label texts, turned back into numbers.
 */
import { dateAt, spreadLabels, trendLayout, type TrendSeries } from './trendLayout';

const layout = (...values: TrendSeries['values'][]) =>
  trendLayout({ width: 300, height: 100, series: values.map((list) => ({ values: list, color: 'red', isFilled: true })) });
const labels = (...values: TrendSeries['values'][]) => layout(...values).labels.map(Number);

// 100 and 200 widen to 99 and 202; bands of 25 would end at 175, so bands of 30 run from 90 to
// 210. A range counts as its middle: '230-240' is 235.
test.each<[string, TrendSeries['values'], number, number]>([
  ['prices', [100, '200'], 210, 90],
  ['negative prices', [-100, -50], -45, -105],
  ['ranges', ['230-240', '-50--30'], 240, -80],
  ['one price', [100, 100], 101, 99],
  ['nothing but 0', [0, 0], 2, -2],
])('the scale holds %s', (_name, values, top, bottom) => {
  const drawn = layout(values);
  expect([drawn.labels[0], drawn.labels[4]].map(Number)).toEqual([top, bottom]);
  drawn.heights.flat().filter(Number.isFinite).forEach((y) => {
    expect(y).toBeGreaterThanOrEqual(0);
    expect(y).toBeLessThanOrEqual(100);
  });
});

test('a history without a number has no scale', () => expect(labels(['--', null])).toEqual([]));

// Equal values of 100 get a scale from 99 to 101 and so lie at half the height. Missing dates
// still take up their step, which puts the last point at 300.
test('series share a scale, and a line joins the points beside a gap', () => {
  expect(labels([10, 20], [1000, 30])).toEqual([1200, 900, 600, 300, 0]);
  const { lines, step } = layout([100, null, '--', 100]);
  expect(step).toBe(100);
  expect(String(lines[0].d)).toBe('M0 50L300 50');
  expect(String(lines[0].area)).toBe('M0 100L0 50L300 50L300 100Z');
});

// A lone point has nothing to join, even when a second date gives a step.
test.each([[[]], [[2600]], [[null, 5]]])('%j makes no line', (values) => {
  const { lines } = layout(values);
  expect([String(lines[0].d), String(lines[0].area)]).toEqual(['', '']);
});

test('a finger between two dates means the later one, and beside them none', () => {
  expect([0, 1, 100, 101, 301, -150].map((x) => dateAt(x, 100, 4))).toEqual([0, 1, 1, 2, -1, -1]);
  expect(dateAt(10, 0, 1)).toBe(-1);
});

test('without any number the chart has no scale', () => expect(labels(['--', null])).toEqual([]));

// The first pass pushes 96 down to 109; the second, from the bottom up, pulls it to 86 and its
// neighbour to 72.
test('labels beside close points lie apart, in their order, and stay in the chart', () => {
  expect(spreadLabels([50, 10, 52], 14, 100)).toEqual([50, 10, 64]);
  expect(spreadLabels([95, 96, -8], 14, 100)).toEqual([72, 86, 0]);
});
