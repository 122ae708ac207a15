import { ChannelOrderUtils } from './ChannelOrderUtils';

const rows = (...ids: number[]) => ids.map((id) => ({ id }));

test.each([
  ['new channels come last', [1, 2, 3, 4], [3, 1], [3, 1, 2, 4]],
  ['channels that are gone are forgotten', [1, 2], [5, 2, 1], [2, 1]],
  ['without an order the server decides', [1, 2], [], [1, 2]],
])('%s', (_rule, channels, order, sorted) => {
  const saved = rows(...order);
  expect(ChannelOrderUtils.getSortArray(rows(...channels), saved)).toEqual(rows(...sorted));
  expect(saved).toEqual(rows(...order));
});

test('there is no order without channels', () => {
  expect(ChannelOrderUtils.getSortArray([], rows(1))).toBeNull();
});

test('lists differ by what only one of them has', () => {
  expect(ChannelOrderUtils.diff(rows(1, 2, 3), rows(4, 2, 5))).toEqual(rows(1, 3, 4, 5));
});

test('dragged rows name the channels by their former places', () => {
  const dragged = { indexArray: rows(9, 7), dataArray: rows(9, 7) };
  expect(ChannelOrderUtils.toArray(['2', '0'], rows(7, 8, 9))).toEqual(dragged);
  expect(ChannelOrderUtils.toArray(['3'], rows(7, 8, 9))).toBeNull();
  expect(ChannelOrderUtils.toArray([], rows(7))).toBeNull();
});
