/*
 * Checks how values become wedges of a pie, and how a point is traced back to its wedge.
 */
import { pieLayout, type PieSlice, wedgeAt } from './pieLayout';

const slices = (...values: PieSlice['value'][]) => values.map((value, place) => ({ name: `${place}`, value, color: 'red' }));
const pie = (...values: PieSlice['value'][]) => ({ width: 200, height: 100, isRing: false, series: slices(...values) });

// Null, negative and unreadable values count as 0, so the total is 40 and 30 makes 75%.
test('each slice has its share, and none has a share of nothing', () => {
  const shares = (...values: PieSlice['value'][]) => pieLayout(pie(...values)).map(({ name, share }) => `${name} ${share}`);
  expect(shares(30, '10', null, -5, '--')).toEqual(['0 75.00%', '1 25.00%']);
  expect(shares(0, undefined)).toEqual([]);
  expect(shares(8)).toEqual(['0 100.00%']);
});

// An arc that ends where it starts draws nothing, hence two; 27.5 is 0.55 of half the height.
test('a single slice fills the disc, which one arc could not', () => {
  const [{ d }] = pieLayout(pie(8));
  expect(String(d).match(/A27\.5/g)).toHaveLength(2);
  expect(String(d)).not.toMatch(/NaN/);
});

// The point (110, 40) lies an eighth of a turn from the top, inside the first quarter.
test('a tap finds its wedge, and none beside them', () => {
  const input = pie(25, 75);
  const find = (x: number, y: number, more = {}) => wedgeAt(x, y, pieLayout(input), { ...input, ...more });
  expect([find(110, 40), find(110, 60), find(90, 40), find(190, 50)]).toEqual([0, 1, 1, -1]);
  expect(find(101, 49, { isRing: true })).toBe(-1);
});
