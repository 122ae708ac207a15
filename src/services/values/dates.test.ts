import * as dates from './dates';

jest.useFakeTimers({ now: new Date(2024, 4, 1, 0, 30) });

test('days are compared in local time', () => {
  expect(dates.getCurrentDate()).toBe('2024-05-01');
  expect(dates.isToday('2024-05-01 23:59:00')).toBe(true);
  expect(dates.isToday(new Date(2024, 3, 30, 23))).toBe(false);
  expect(dates.isToday2('2023-05-01')).toBe(true);
  expect([null, '', undefined].map(dates.isToday)).toEqual([false, false, false]);
  expect(dates.getDayName('2024-05-01')).toBe('周三');
  expect(dates.timestampCalculation(Date.now() + 5000, Date.now() + 7)).toBe(7);
});
