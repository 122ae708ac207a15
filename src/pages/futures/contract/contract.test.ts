import dayjs from 'dayjs';

import type { FuturesBar } from '@/services/futures/bars';
import { getCurrentDate } from '@/services/values/dates';

import { candleAt, candleShapes, dateLabels, priceRange, volumeShapes } from './candleLayout';
import { type Candle, candlesOf } from './candles';
import { moved, roomFor, shownPart } from './candleWindow';
import { historyMonths } from './historyTable';
import { minuteAt, priceLine, tradingDayOf, volumeStrokes } from './minuteLayout';
import { headline } from './QuoteHeader';

const WIDTH = 305;
const day = (index: number) => dayjs('2026-03-02').add(index, 'day').format('YYYY-MM-DD');
const bars = (count: number, more: FuturesBar = {}): FuturesBar[] =>
  Array.from({ length: count }, (_, index) => ({ d: day(index), o: 100, h: 110, l: 90, c: 100 + (index % 3) - 1, v: 10 + index, j: 100, ...more }));
const outline = (shapes: { d: unknown }[]) => shapes.map(({ d }) => String(d));

test('the window holds what fits, moves candle by candle and ends where the candles do', () => {
  expect([305, 290, 344].map((width) => roomFor(width))).toEqual([30, 29, 34]);
  expect(shownPart(null, WIDTH, 100)).toEqual([70, 100]);
  const older = moved(null, 1, WIDTH, 100);
  expect(shownPart(older, WIDTH, 100)).toEqual([69, 99]);
  expect(shownPart(moved(older, -5, WIDTH, 100), WIDTH, 100)).toEqual([70, 100]);
  const oldest = moved(null, 500, WIDTH, 100);
  expect(shownPart(oldest, WIDTH, 100)).toEqual([0, 30]);
  expect(shownPart(moved(oldest, -1, WIDTH, 100), WIDTH, 100)).toEqual([1, 31]);
  expect(shownPart(moved(null, 1, WIDTH, 12), WIDTH, 12)).toEqual([0, 12]);
});

test('candles have one outline for each colour, and averages begin once they are known', () => {
  const candles = candlesOf(0, bars(30));
  const { candles: shapes, averages } = candleShapes(candles, { width: WIDTH, height: 200 });
  expect(outline(shapes).map((d) => (d.match(/Z/g) ?? []).length)).toEqual([10, 10, 10]);
  expect(outline(averages).map((d) => d.split('L').length)).toEqual([26, 21, 11, 1, 1]);
  expect(priceRange(candles)).toEqual({ max: 110 * 1.01, min: 90 * 0.99 });
  expect(outline(candleShapes(candlesOf(1, bars(30)), { width: WIDTH, height: 200 }).averages).join('')).toBe('');
});

test.each<[string, Candle[]]>([
  ['nothing', []],
  ['one candle', candlesOf(0, bars(1))],
  ['candles of no price', candlesOf(0, bars(3, { o: null, h: 0, l: 0, c: 0, v: 0 }))],
  ['candles without anything', candlesOf(0, [{}, {}])],
])('%s is drawn without a number that is none', (_name, candles) => {
  const size = { width: WIDTH, height: 200 };
  const { candles: shapes, averages } = candleShapes(candles, size);
  const drawn = outline([...shapes, ...averages, ...volumeShapes(candles, size)]).join();
  expect(drawn).not.toMatch(/NaN|Infinity/);
  expect(JSON.stringify(dateLabels(candles, WIDTH, false))).not.toMatch(/null|NaN/);
});

test('dates stand under the first, the middle and the last candle, and never too close', () => {
  const texts = (count: number, isFull = false) => dateLabels(candlesOf(0, bars(count)), WIDTH, isFull).map(({ text }) => text);
  expect(texts(30, true)).toEqual(['2026/03/02', '2026/03/17', '2026/03/31']);
  expect(texts(8)).toEqual(['2026/03/02', '2026/03/09']);
  expect([texts(7), texts(1)]).toEqual([['2026/03/08'], []]);
  expect([candleAt(-20, 30), candleAt(14, 30), candleAt(15, 30), candleAt(900, 30), candleAt(5, 0)]).toEqual([0, 1, 2, 29, -1]);
});

const SESSIONS = [['21:00', '21:02'], ['09:00', '09:02']];

test('the minutes of a day run up to the latest one, and a finger finds the next', () => {
  const reply = { time: SESSIONS, data: [['21:00', 100, 0, 7, 50], ['21:02', 101, 0, 9, 60], ['09:00', 100, 0, 0, 60]] };
  const known = tradingDayOf(reply)!;
  expect(known.minutes.map(({ price, volume, position }) => [price, volume, position])).toEqual(
    [[100, 7, 50], [100, 0, 50], [101, 9, 60], [100, 0, 60]],
  );
  expect(known.labels).toEqual([0]);
  expect(String(priceLine(known, 50, 100).line).match(/[ML][\d.]+/g)).toEqual(['M0', 'L10', 'L20', 'L30']);
  expect(String(volumeStrokes(known, 50, 100)).match(/M/g)).toHaveLength(2);
  expect([0, 1, 10, 11, 49, -5].map((x) => minuteAt(x, known, 50))).toEqual([0, 1, 1, 2, 3, 0]);
});

test('minutes in the other form have no volume, and what has no minutes is not drawn', () => {
  const nested = { time: SESSIONS, data: { result: { data: { minLine_1d: [['21:00', 100, 5]] } } } };
  expect(tradingDayOf(nested)).toMatchObject({ showsVolume: false, minutes: [{ price: 100 }] });
  expect([null, {}, { time: SESSIONS, data: [] }, { data: [['21:00', 1, 1]] }, { time: [null], data: [null, [], '5'] }].map(tradingDayOf)).toEqual(
    [null, null, null, null, null],
  );
  const one = tradingDayOf({ time: [['09:00', '09:00']], data: [['09:00', 5, 0]] })!;
  expect(String(priceLine(one, 50, 100).area)).not.toMatch(/NaN/);
});

test('the table tells each day against the one before, the newest month first', () => {
  const history = [
    { d: '2026-02-27', c: 100, j: 101 },
    { d: '2026-03-02', c: 103.5, j: 0 },
    { d: '2026-03-03 00:00:00', c: 99, j: 99 },
    { d: getCurrentDate(), c: 1, j: 1 },
  ];
  const rows = (code: string) => historyMonths(history, code).map(({ title, data }) => [title, ...data.map(({ datetime, uad }) => `${datetime} ${uad}`)]);
  expect(rows('rb')).toEqual([['2026-03', '03-03 周二 ', '03-02 周一 2.5'], ['2026-02', '02-27 周五 ']]);
  expect(rows('050101')[0]).toEqual(['2026-03', '03-03 周二 -4.5', '03-02 周一 3.5']);
});

test.each([
  [{ trade: 3131, prevsettlement: 3100 }, ['3131', '31', '1%', '↑', '#F11200']],
  [{ last: '3100', prev: 3100 }, ['3100', '0', '--', '', 'gray']],
  [{ trade: 3131 }, ['3131', '--', '--', '', 'gray']],
  [{ trade: 0, prevsettlement: 3100 }, ['--', '--', '--', '', 'gray']],
  [null, ['--', '--', '--', '', 'gray']],
])('the headline of %j', (quote, [price, change, percent, arrow, color]) => {
  expect(headline(quote)).toEqual({ price, change, percent, arrow, color });
});
