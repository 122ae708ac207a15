/*
 * Pins both ends of progressOf's table and its fallback for counts outside it.
 */
import { progressOf } from './friends';

test.each([
  [0, 10],
  [4, 247],
  [5, 317],
  [25, 317],
  [-1, 317],
])('%p friends fill the bar by %p points', (friends, width) => {
  expect(progressOf(friends)).toBe(width);
});
