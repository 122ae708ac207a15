/**
 * Checks how the calendar dates things for servers that start at chosen moments. The calendar
 * fixes today's minute and its trading days while it loads, so `calendarAt` sets START_TIME first
 * and then loads a fresh copy for each case.
 */
type Calendar = typeof import('./calendar');

/** The calendar of a server that starts at that moment. */
function calendarAt(time: string): Calendar {
  // Date stands still under fake timers, so no minute passes between loading the calendar and
  // reading `now()`.
  jest.useFakeTimers();
  process.env.START_TIME = time;
  let calendar!: Calendar;
  jest.isolateModules(() => {
    calendar = jest.requireActual<Calendar>('./calendar');
  });
  return calendar;
}

const usual = process.env.START_TIME;
afterEach(() => {
  jest.useRealTimers();
  process.env.START_TIME = usual;
});

test.each(['00:00', '00:20', '06:30', '12:00', '23:59'])('a server that starts at %s tells of nothing to come, and of nothing at another hour', (clock) => {
  const { published, now } = calendarAt(`2025-05-28T${clock}:00+08:00`);
  expect(now()).toBe(`2025-05-28 ${clock}`);
  for (const time of ['00:05', '07:30', '12:00', '16:10', '23:30']) {
    const [latest, before] = [0, 1].map((days) => published(days, time));
    // Padded clock times compare correctly as text, and the starting minute itself counts as come.
    const isToday = time <= clock;
    expect(latest).toEqual({ time: isToday ? time : '2025-05-27', updateTime: `2025-05-${isToday ? 28 : 27} ${time}` });
    expect(before.updateTime).toBe(`2025-05-${isToday ? 27 : 26} ${time}`);
  }
});

test('a trading day counts once its prices are known; weekends and holidays never do', () => {
  const latest = (time: string) => calendarAt(`${time}+08:00`).tradingDays[0];
  // In turn: a minute before prices are known, the very minute, a Saturday, a Monday just after
  // midnight, and two holidays.
  expect(['2026-12-16T08:29', '2026-12-16T08:30', '2026-12-19T20:00', '2026-12-14T00:30', '2026-10-07T12:00', '2026-02-23T12:00'].map(latest)).toEqual([
    '2026-12-15',
    '2026-12-16',
    '2026-12-18',
    '2026-12-11',
    '2026-09-30',
    '2026-02-16',
  ]);
});

test('weeks and months end with their last working day', () => {
  const { daysAgo, daysOfTrade, endsMonth, endsWeek } = calendarAt('2026-10-09T18:00+08:00');
  const lastOf = (ends: (days: number) => boolean) => daysOfTrade(30).filter(ends).map(daysAgo).slice(0, 3);
  // The last two weeks end early, on a Wednesday and a Thursday, because holidays follow.
  expect(lastOf(endsWeek)).toEqual(['2026-10-09', '2026-09-30', '2026-09-24']);
  expect(lastOf(endsMonth)).toEqual(['2026-09-30', '2026-08-31']);
});

test('names months beyond the end of the year', () => {
  // 20:00 UTC is already 04:00 on 1 January in China.
  const { monthAndDay, monthOf } = calendarAt('2025-12-31T20:00:00Z');
  expect([monthAndDay(0), monthOf(0), monthOf(0, 1), monthOf(1), monthOf(1, 1)]).toEqual(['1月1日', '1月', '2月', '12月', '1月']);
});
