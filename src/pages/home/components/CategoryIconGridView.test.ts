/*
 * Checks the pure size and thumb calculations of the icon grid without rendering it.
 */
import { globals } from '@/base/globals';

import { iconGridSizes, thumbPlace } from './CategoryIconGridView';

// The font size is a global that one test raises, so it is put back for the others.
afterEach(() => {
  globals.font = 0;
});

// At 375 a cell is 36 + 5 + 25 = 66 high and the band 2 * 66 + 5 + 20 = 157.
test('sizes follow the width, names do not grow with it', () => {
  const design = iconGridSizes(375, 5);
  expect(design).toMatchObject({ icon: 36, cell: { width: expect.closeTo(75, 1), height: 66 }, bandHeight: 157 });
  const wide = iconGridSizes(430.6, 5);
  expect(wide).toMatchObject({ icon: 41.28, cell: { width: expect.closeTo(86, 1) }, fontSize: design.fontSize });
});

test('a name of four characters fits at the largest font size', () => {
  globals.font = 6;
  const { fontSize, cell } = iconGridSizes(360, 5);
  expect(4 * fontSize).toBeLessThanOrEqual(cell.width);
});

test.each([
  [0, 0],
  [120, 28],
  [240, 55],
])('scrolled by %i of 240 points, the thumb stands at %i%%', (offset, place) => {
  expect(thumbPlace(offset, 630, 390)).toBe(place);
});
