import { ScrollPair } from './ScrollPair';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function openPair() {
  const pair = new ScrollPair();
  const moved: string[] = [];
  pair.place('names', { scrollTo: ({ y }) => moved.push(`names ${y}`) });
  pair.place('values', { scrollTo: ({ y }) => moved.push(`values ${y}`) });
  return { pair, moved };
}

test('the moved side leads, and the echo of the other moves nothing', () => {
  const { pair, moved } = openPair();
  pair.scroll('values', 40);
  pair.scroll('names', 40);
  pair.scroll('values', 90);
  pair.scroll('names', 40);
  expect(moved).toEqual(['names 40', 'names 90']);
  jest.advanceTimersByTime(200);
  pair.scroll('names', 10);
  expect(moved.at(-1)).toBe('values 10');
});

test('a finger takes over from a side that still rolls on', () => {
  const { pair, moved } = openPair();
  pair.scroll('values', 90);
  pair.touch('names');
  pair.scroll('values', 120);
  pair.scroll('names', 80);
  expect(moved).toEqual(['names 90', 'values 90', 'values 80']);
});
