/*
 * Checks the generated price series through the properties that other data relies on: today's
 * price is exact, changes add up, dates are trading days, and composed prices follow their parts.
 * Bounds are used where the course itself is pseudo-random.
 */
import { tradingDays } from './calendar';
import { changeInPercent, historyOf, madeOf, quoteOf } from './prices';

const scrap = { id: 5, price: 2210, market: 1 };

test('moves like a market: never at weekends, in steps, near today’s level, and adds up', () => {
  const history = historyOf(scrap);
  expect(history[0]).toMatchObject({ price: 2210, date: tradingDays[0] });
  expect(history.length).toBeGreaterThan(480);
  const prices = history.map(({ price }) => price);
  expect([Math.min(...prices) > 1700, Math.max(...prices) < 2800]).toEqual([true, true]);
  expect(history.every(({ change }, day) => change % 10 === 0 && Math.abs(change) <= 150 && day >= 0)).toBe(true);
  // `slice(1)` shifts the index, so `day` points at the newer neighbour, whose change leads back
  // to this price.
  expect(history.slice(1).every(({ price }, day) => price === prices[day] - history[day].change)).toBe(true);
  expect(new Set(history.map(({ change }) => Math.sign(change))).size).toBe(3);
  // Sunday is 0 and Saturday 6, so both leave no remainder. Dates without a time parse as UTC,
  // hence `getUTCDay`.
  expect(history.some(({ date }) => new Date(date).getUTCDay() % 6 === 0)).toBe(false);
});

test('gives a part of the history, the quote of any day, ranges and values below zero', () => {
  const [newest, , oldest] = tradingDays;
  expect(historyOf(scrap, oldest, newest).map(({ date }) => date)).toEqual(tradingDays.slice(0, 3));
  // A day before the known history falls back to the oldest quote.
  expect(quoteOf(scrap, 9999).date).toBe(tradingDays.at(-1));
  expect(quoteOf({ ...scrap, width: 40 }).priceStr).toBe('2190-2230');
  // Without `swing` it would stray by about 20 / 20 = 1 and hardly reach zero.
  const profits = historyOf({ id: 7, price: -20, swing: 90, step: 1 }).map(({ price }) => price);
  expect([Math.min(...profits) < 0, Math.max(...profits) > 0]).toEqual([true, true]);
});

test('what is made of others moves with them alone', () => {
  const other = { id: 8, price: 2000 };
  const gap = madeOf([[1, scrap], [-1, other]], { id: 9 });
  expect(gap.price).toBe(210);
  const [ends, parts] = [historyOf(gap), [scrap, other].map((item) => historyOf(item))];
  // Exact only because both parts move in tens, so rounding the difference to the default step of
  // 10 alters nothing.
  expect(ends.every(({ price }, day) => price === parts[0][day].price - parts[1][day].price)).toBe(true);
});

// The base is the absolute price before the change: -50 after +50 was -100, which gives 50.00. A
// base of zero gives 0.00 instead of dividing by it.
test.each([
  [125, 25, '25.00'],
  [80, -20, '-20.00'],
  [-50, 50, '50.00'],
  [10, 10, '0.00'],
])('a price of %d after a change of %d has changed by %s per cent of what it was', (price, change, percent) => {
  expect(changeInPercent({ price, change })).toBe(percent);
});
