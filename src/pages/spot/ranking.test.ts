/*
 * Covers plain figures, a density, empty parts and a number in place of text.
 */
import { dimensionsOf } from './ranking';

test.each([
  ['6', '1.0t/m³', '6mm，1.0t/m³'],
  [null, '800×600', '800×600mm'],
  ['', undefined, ''],
  [6 as unknown as string, null, '6mm'],
])('thickness %s and size %s', (thickness, size, text) => {
  expect(dimensionsOf({ thickness, size })).toBe(text);
});
