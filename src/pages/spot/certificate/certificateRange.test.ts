import { firstRange, startingOn } from './certificateRange';

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 4, 28, 9) }));
afterEach(() => jest.useRealTimers());

test.each([
  ['without dates', null, null, '2025-05-28', '2026-05-28'],
  ['with an old end alone', null, '2024-02-29', '2023-02-28', '2024-02-29'],
  ['with a recent start', '2026-01-05', null, '2026-01-05', '2026-05-28'],
  ['over two years', '2024-05-28', '2026-05-28', '2025-05-28', '2026-05-28'],
  ['from an old start on', '2024-11-28', null, '2024-11-28', '2026-05-28'],
  ['the wrong way round', '2026-03-01', '2025-03-01', '2026-03-01', '2026-03-01'],
])('a certificate asked for %s', (_, startDate, endDate, start, end) => {
  expect(firstRange(startDate, endDate)).toEqual({ start, end });
});

test.each([
  ['2026-05-20', '2026-05-28', '2026-05-28'],
  ['2026-06-01', '2026-05-28', '2026-06-01'],
  ['2025-03-28', '2026-05-28', '2026-03-28'],
  ['2024-02-29', '2026-05-28', '2025-02-28'],
])('a start on %s takes the end from %s to %s', (start, end, next) => {
  expect(startingOn(start, end)).toEqual({ start, end: next });
});
