/*
 * Checks `panelMaxHeight` for fitting and overlong content, a custom bar height and a missing
 * container.
 */
import { panelMaxHeight } from './SearchBarFrame';

// With 700 the bar's 44 + 10 leave 646: 225 fits, while 900 gets 646 × 0.8 = 516.8.
test.each([
  ['twenty rows do not fit', 20 * 45, { containerHeight: 700 }, 516.8],
  ['five rows do', 5 * 45, { containerHeight: 700 }, 225],
  ['a lower bar leaves more room', 35 * 45, { containerHeight: 800, searchBarHeight: 36 }, 603.2],
  ['no limit without a container', 900, {}, undefined],
])('height of a panel: %s', (_, content, rule, height) => {
  // Rounding to one decimal hides floating-point noise; `found &&` lets undefined through.
  const found = panelMaxHeight(content, rule);
  expect(found && Math.round(found * 10) / 10).toBe(height);
});
