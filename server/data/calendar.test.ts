type Calendar = typeof import('./calendar');

/** The calendar of a server that starts at that moment. */
function calendarAt(time: string): Calendar {
  jest.useFakeTimers({ now: new Date(time) });
  let calendar!: Calendar;
  jest.isolateModules(() => {
    calendar = jest.requireActual<Calendar>('./calendar');
  });
  return calendar;
}

afterEach(() => jest.useRealTimers());

test.each(['00:00', '00:20', '06:30', '08:00', '17:59', '18:00', '23:59'])(
  'a server that starts at %s in China tells of nothing to come',
  (clock) => {
    const { published, now, daysAgo } = calendarAt(`2025-05-28T${clock}:00+08:00`);
    const day = ['00:05', '07:30', '10:15', '16:10', '19:00', '23:30'].map((time) => published(0, time));
    const times = day.map(({ updateTime }) => updateTime);
    expect(now()).toBe(`2025-05-28 ${clock}`);
    expect([...times, now()]).toEqual([...times, now()].sort());
    expect(times.every((time) => time.startsWith(daysAgo(0)))).toBe(true);
    expect(published(1, '16:10')).toEqual({ time: '2025-05-27', updateTime: '2025-05-27 16:10' });
  },
);

test('names months beyond the end of the year', () => {
  const { monthAndDay, monthOf } = calendarAt('2025-12-31T20:00:00Z');
  expect([monthAndDay(0), monthOf(0), monthOf(0, 1), monthOf(1), monthOf(1, 1)]).toEqual(['1月1日', '1月', '2月', '12月', '1月']);
});
