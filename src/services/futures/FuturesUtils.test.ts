/*
 * Pins down the figures, texts and chart data that FuturesUtils makes from quotes, by tables of
 * inputs and expected results. It goes from rounding and display texts through dates and the
 * minutes of trading sessions to price rows laid on those minutes, and ends with daily bars, their
 * averages and changes. Many cases sit right on a boundary, where a small change of a comparison
 * shows first.
 */
import dayjs from 'dayjs';

import { getCurrentDate } from '@/services/values/dates';

import type { FuturesBar } from './bars';
import { Format, FuturesUtils } from './FuturesUtils';

/**
 * Taken off their object here, and handed bare to map below, these methods can't rely on this.
 */
const { changeDecimal, formatSIPrice, candyBigNum, candyNum, getYearWeek } = FuturesUtils;

// Halves round upwards, so 2.5 gives 3 but -2.5 gives -2. As a binary fraction 1.005 lies just
// below its written value and gives 1, not 1.01.
test.each<[unknown, number, number | false]>([
  ['abc', 2, false],
  ['3.14159', 4, 3.1416],
  ['12.5元', 0, 13],
  [2.5, 0, 3],
  [-2.5, 0, -2],
  [1.005, 2, 1],
  ['3,850.5', 1, 3850.5],
])('%p to %i decimals is %p', (value, places, wanted) => {
  expect(changeDecimal(value, places)).toBe(wanted);
});

test('prices keep what a trader reads of them', () => {
  const shown = [[3.456], [3.456, 1], [0.12345], [1.4999], [1.5], [-1.5], [1.6, null]];
  // Left-out digits mean two decimals for 3.456, but null means none: 1.6 becomes 2. The smaller
  // 0.12345 and 1.4999 keep all their decimals.
  expect(shown.map(([value, digits]) => formatSIPrice(value, digits))).toEqual(
    [3.46, 3.5, 0.12345, 1.4999, 1.5, -1.5, 2],
  );
  const texts = [{ p: 0 }, {}, { p: '' }, null, { p: '2680.5' }].map((source) =>
    FuturesUtils.candyPriceTxtByKey(source, 'p'),
  );
  expect(texts).toEqual(['--', '--', '--', '--', 2680.5]);
  expect([candyNum(3.14159, 0.2), candyNum(3821.4, 12)]).toEqual(['3.1416', 3821]);
  expect(['3.50', 12, 'abc', '0.125'].map(FuturesUtils.getDecimalNum)).toEqual([1, 0, 0, 3]);
});

// Both limits belong to the smaller unit: 10000 stays plain and 100000000 still counts in 万.
// Fractions and negative quantities come back unchanged.
test.each([
  [10000, 10000],
  [10001, '1万'],
  [15000, '1.5万'],
  ['20000', '2万'],
  [123456789, '1.23亿'],
  [100000000, '10000万'],
  [15000.5, 15000.5],
  [-20000, -20000],
])('the quantity %p reads %p', (value, wanted) => {
  expect(candyBigNum(value)).toBe(wanted);
  expect(FuturesUtils.candyNumTxtByKey({ value }, 'value')).toBe(wanted);
});

test('a change has a colour and an arrow, "--" and 0 have none', () => {
  const changes = ['0.5', -3, '--', 0];
  expect(changes.map(FuturesUtils.getColor)).toEqual(['#F11200', '#00A800', 'gray', 'gray']);
  expect(changes.map(FuturesUtils.getArrowTxt)).toEqual(['↑', '↓', '', '']);
});

test('weeks begin on Mondays and anew with each year', () => {
  // 2024 began on a Monday, so January 8 opens week 2. 2025 began on a Wednesday, so its first
  // week has only five days and January 6 is already in week 2.
  const days = ['2024-01-07', '2024-01-08', '2024-12-31', '2025-01-05', '2025-01-06'];
  expect(days.map((day) => getYearWeek(dayjs(day).toDate()))).toEqual([1, 2, 53, 1, 2]);
});

test('dates are written by a pattern, quotes with their time', () => {
  const date = dayjs('2024-08-09 09:05:03').toDate();
  // Each part is replaced once, which is why the second MM stays.
  const patterns = ['yyyy-MM-dd hh:mm:ss', 'M/d', 'E', 'yy q', 'MM MM'];
  expect(patterns.map((pattern) => Format(date, pattern))).toEqual(
    ['2024-08-09 09:05:03', '8/9', '5', '24 3', '08 MM'],
  );
  const quotes = [{ tradedate: '2024-08-09', ticktime: '093015' }, { time: '09:30:15' }, { date: '2024-08-09', time: '09:30' }];
  expect(quotes.map(FuturesUtils.handleRealTime)).toEqual(['[ 08-09 09:30:15 ]', '[  ]', '[ 08-09 09:30 ]']);
});

test('the minutes of a trading day, whatever its sessions', () => {
  const [axis, labels] = FuturesUtils.getTimeChartArr([['09:00', '10:15'], ['10:30', '11:30'], ['13:30', '15:00']]);
  // Sessions include both ends: 76 + 61 + 91 minutes make 228, and index 76 is the first minute of
  // the second session.
  expect([axis.length, axis[76], labels[1]]).toEqual([228, '10:30', '14:00']);
  expect(FuturesUtils.getTimeChartArr([['09:15', '11:30'], ['13:00', '15:15']])[1]).toEqual(['09:15', '13:00', '15:15']);
  expect(FuturesUtils.getTimeChartArr([['23:58', '24:00'], ['09:00', '09:00']])[0]).toEqual(['23:58', '23:59', '09:00']);
});

test('a night session goes on past midnight', () => {
  const [axis] = FuturesUtils.getTimeChartArr([['21:00', '02:30'], ['09:00', '10:15']]);
  // From 21:00 to 23:59 there are 180 minutes, so midnight has index 180 and 02:30 index 330.
  expect([axis.length, axis[180], axis[330], axis[331]]).toEqual([331 + 76, '00:00', '02:30', '09:00']);
  // No minute is ever called 02:70, so the axis ends after one full day of 1440 minutes.
  expect(FuturesUtils.getTimeChartArr([['23:59', '02:70']])[0]).toHaveLength(1440);
});

test('minutes without a trade repeat the last price', () => {
  const axis = ['09:00', '09:01', '09:02', '09:03'];
  const place = (rows: (string | number)[][]) => FuturesUtils.standardDataByTime(axis, rows);
  // 09:00 comes before the first trade and borrows its price of 10, with a volume of 0.
  expect(place([['09:01', 10, 5], ['09:03', 11, 2]])).toEqual([
    ['09:00', 10, 0],
    ['09:01', 10, 5],
    ['09:02', 10, 0],
    ['09:03', 11, 2],
  ]);
  // The row off the axis and the one with price 0 are passed over, so 09:01 repeats price 10 and
  // the last column's 9. Nothing follows the last trade at 09:02, though the axis goes on.
  expect(place([['09:00', 10, 1, 5, 9], ['08:00', 1, 1, 1, 1], ['09:01', 0, 1, 1, 1], ['09:02', 12, 1, 6, 8]])).toEqual([
    ['09:00', 10, 1, 5, 9],
    ['09:01', 10, 0, 0, 9],
    ['09:02', 12, 1, 6, 8],
  ]);
  // Neither a first row that can't be used nor a late or repeated one moves the others.
  expect(place([['08:59', 9, 1], ['09:02', 10, 5], ['09:01', 8, 1], ['09:02', 8, 1], ['09:03', 11, 2]])).toEqual([
    ['09:00', 10, 0],
    ['09:01', 10, 0],
    ['09:02', 10, 5],
    ['09:03', 11, 2],
  ]);
  expect(FuturesUtils.formatResultData([['a', 'b', 'c', 'd', '09:00', 10, 5]])).toEqual([[['09:00', 10, 5]], true]);
});

const bar = (d: string, c: number, j: number, v = 1): FuturesBar => ({ d, o: c - 1, h: c + 2, l: c - 2, c, v, j });

test('bars of weeks and months leave today out', () => {
  const today = `${getCurrentDate()} 00:00:00`;
  const bars = [bar('2024-05-31', 10, 9), bar('2024-06-03', 20, 19), bar('2024-06-04', 15, 16), bar(today, 99, 99)];
  const weeks = FuturesUtils.kLineDataByType(1, bars);
  // Today's bar is removed from the caller's own array, so the call for months below gets three
  // bars.
  expect(bars).toHaveLength(3);
  expect(weeks).toHaveLength(2);
  expect(weeks[1]).toEqual({ open: 19, high: 22, low: 13, close: 15, settle: 16, volume: 2, date: '2024-06-04' });
  expect(FuturesUtils.kLineDataByType(2, bars).map(({ date }) => date)).toEqual(['2024-05-31', '2024-06-04']);
});

test('averages begin with a full window, changes with a settlement before them', () => {
  // The third bar has 0 for j, so the fourth has nothing to be compared with and its change stays
  // empty.
  const bars = [1, 2, 3, 4, 5, 6].map((close) => bar(`2024-06-0${close}`, close, close === 3 ? 0 : close));
  expect(FuturesUtils.calcMAverages(bars).map(({ ma5 }) => ma5)).toEqual([undefined, undefined, undefined, undefined, 3, 4]);
  const changes = FuturesUtils.calcUad(bars).map(({ uad, percentUad }) => [uad, percentUad]);
  expect(changes).toEqual([['', ''], ['1', 100], ['1', 50], ['', ''], ['1', 25], ['1', 20]]);
  // 800 less the earlier 799.5 is 0.5, which is 0.0625 percent of 799.5 and rounds to 0.06.
  const [, half] = FuturesUtils.calcUad([bar('2024-06-03', 800, 799.5), bar('2024-06-04', 800, 800)]);
  expect([half.uad, half.percentUad]).toEqual(['0.5', 0.06]);
});

test('London contracts are known by their codes', () => {
  // The prefix before the @ makes no difference, and a missing code is simply no match.
  const codes = ['050109', 'lme@050109', '050157', undefined];
  expect(codes.map(FuturesUtils.isLme)).toEqual([true, true, false, false]);
});
