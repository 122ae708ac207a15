import { priceParts } from './priceParts';

test.each([
  // Ranges and sizes end a line between their numbers.
  ['86000-87000', ['86000-', '87000']],
  ['9.5-10.25', ['9.5-', '10.25']],
  ['≤1000×600', ['≤1000×', '600']],
  ['2680 涨30', ['2680 ', '涨30']],
  ['3850（含税）', ['3850', '（含税）']],
  ['银川FeMn68Si18', ['银川', 'FeMn68Si18']],
  ['2026-12-25 10:30', ['2026-', '12-25 ', '10:30']],
  // These would tell something else.
  ['12-25', ['12-25']],
  ['-1250', ['-1250']],
  ['2,310.50', ['2,310.50']],
  ['¥ 1299', ['¥ 1299']],
  ['3850元/吨', ['3850元/吨']],
])('a line may end in "%s" only where no number is broken', (price, parts) => {
  expect(priceParts(price)).toEqual(parts);
});
