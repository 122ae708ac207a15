/*
 * Checks the pure functions behind the report screens: trading days, calendar, shares, rankings,
 * bars, axes and tabs. No component is rendered and nothing is fetched; each test passes small
 * rows and compares the whole result. Only the test of trading days depends on the clock, which it
 * fakes.
 */
import { memberBars, positionBounds, ranking } from './positions';
import { productTabs } from './productGroups';
import { largestShares } from './shares';
import { calendarMonths, dateText, tradeDates } from './tradeDates';

// Without this the faked clock would stay in place for the tests that follow.
afterEach(() => jest.useRealTimers());

// A Wednesday, a Monday and a Saturday. On the Saturday the week reaches back to Sunday the 24th,
// both weekend days drop out, and no cell is named today.
test.each<[today: string, names: string, last: string]>([
  ['2026-05-27T12:00', '周四 周五 周一 周二 今日', '2026-05-27'],
  ['2026-05-25T12:00', '周二 周三 周四 周五 今日', '2026-05-25'],
  ['2026-05-30T12:00', '周一 周二 周三 周四 周五', '2026-05-29'],
])('on %s there are five trading days to choose from', (today, names, last) => {
  // Noon at +08:00 is 04:00 UTC, which is the same calendar day from UTC-4 to UTC+14.
  jest.useFakeTimers({ now: Date.parse(`${today}+08:00`) });
  const dates = tradeDates();
  expect([dates.map(({ name }) => name).join(' '), dates[4].date]).toEqual([names, last]);
});

test('a calendar has whole months, of which a part can be chosen', () => {
  const [january, february] = calendarMonths('2026-01-30', '2026-02-02');
  // January 2026 begins on a Thursday, so four nulls stand for Sunday to Wednesday before the 31
  // days.
  expect([january.title, january.days.indexOf(null), january.days.length]).toEqual(['2026年1月', 0, 4 + 31]);
  const open = [...january.days, ...february.days].flatMap((day) => (day?.canBeChosen ? [day.date] : []));
  expect(open).toEqual(['2026-01-30', '2026-01-31', '2026-02-01', '2026-02-02']);
  expect(['2026-05-27 00:00:00', '', null, 'x'].map(dateText)).toEqual(['2026-05-27', '', '', '']);
});

test('shares beyond the fifth are one', () => {
  const values = (count: number, isWhole: boolean) =>
    largestShares(Array.from({ length: count }, (_, value) => ({ name: 'a', value: value + 1 })), isWhole).map(({ value }) => value);
  // Of seven shares the last two, 2 and 1, become one of 3. With three shares there is no rest;
  // `isWhole` still adds that slice, and its empty sum is null.
  expect([values(7, false), values(3, false), values(3, true)]).toEqual([[7, 6, 5, 4, 3, 3], [3, 2, 1], [3, 2, 1, null]]);
});

test('a ranking has its own order, and bars leave room for what was lost', () => {
  const rows = [
    { member1: 'a', volume1: 10, change1: '5', member2: 'b', volume2: 1 },
    { member1: 'c', volume1: '80', change1: -20, member2: null, volume2: 9 },
  ];
  const members = ranking(rows, 1);
  expect(members.map(({ name }) => name)).toEqual(['c', 'a']);
  expect(ranking(rows, 2)).toEqual([{ name: 'b', value: 1, change: 0 }]);
  // The longest bar is 80 + 20 = 100, as what was lost is drawn beyond the end. The other member
  // has 10, of which 5 are new, so it splits into 5 and 5.
  expect(memberBars(members, 100)).toEqual([{ kept: 80, added: 0, lost: 20 }, { kept: 5, added: 5, lost: 0 }]);
  const texts = ['850', '3,850', '-'].map((volume1) => ({ member1: volume1, volume1 }));
  expect(ranking(texts, 1).map(({ value }) => value)).toEqual([3850, 850, 0]);
  // With nothing to measure against, the lengths must be 0 and not the NaN of 0 / 0.
  expect(memberBars([{ name: 'a', value: 0, change: 0 }], 100)).toEqual([{ kept: 0, added: 0, lost: 0 }]);
});

test('the axes of positions hold all of them', () => {
  const days = [{ tradeDate: '', multiOrder: 100, blankOrder: '90', scale: 1.11 }, { tradeDate: '', scale: 0.96 }];
  // The left axis gets a tenth more than 100. The ratios 0.96 and 1.11 are widened to the tenths
  // around them, 0.9 and 1.2.
  expect(positionBounds(days)).toEqual({ left: { min: 0, max: 110 }, right: { min: 0.9, max: 1.2, step: 0.1 } });
  expect(positionBounds([{ tradeDate: '' }]).right).toEqual({});
});

test('products become tabs, exchange by exchange', () => {
  // The second group has no products and so gives no tab.
  const groups = [{ text: '上期所', value: 'SHFE', values: [{ text: '铜', value: 'cu', values: null }] }, { value: 'X', values: null }];
  expect(productTabs(groups, 'text')).toEqual([{ exchange: '上期所', name: '铜', contracts: [] }]);
  expect(productTabs(groups, 'value')).toEqual([{ exchange: 'SHFE', name: 'cu', contracts: [] }]);
});
