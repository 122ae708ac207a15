import { isToday as isLotOfToday } from '../links/auctionTexts';
import { removeTodayData } from '../futures/bars';
import * as dates from './dates';

afterEach(() => jest.useRealTimers());

test("today is China's, wherever the phone is", () => {
  // Half past midnight in Beijing: still the last year in London and New York.
  jest.useFakeTimers({ now: Date.parse('2026-12-31T16:30:00Z') });
  expect(dates.getCurrentDate()).toBe('2027-01-01');
  expect(dates.getCurrentTime()).toBe('2027-01-01 00:30:00');
  expect(['2027-01-01 00:10:00', '2026-12-31', null, '', undefined].map(dates.isToday)).toEqual([true, false, false, false, false]);
  expect(['2026-01-01', '2027-12-31'].map(dates.isToday2)).toEqual([true, false]);
  expect(['01-01', '12-31', '2027-01-01 00:10', '2026-01-01'].map(isLotOfToday)).toEqual([true, false, true, false]);
  // The day that has just ended is complete, the new one is not.
  expect(removeTodayData([{ d: '2026-12-31' }, { d: '2027-01-01' }])).toEqual([{ d: '2026-12-31' }]);
  expect(removeTodayData([{ d: '2026-12-31' }])).toHaveLength(1);
});

test('days have their names, and a start in the future counts as now', () => {
  jest.useFakeTimers();
  expect(dates.getDayName('2024-05-01')).toBe('周三');
  expect(dates.timestampCalculation(Date.now() + 5000, Date.now() + 7)).toBe(7);
});
