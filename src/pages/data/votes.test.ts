import { sharesOf } from './votes';

test.each([
  [[1, '1', 2], [25, 25, 50]],
  [[1, 2], [33.3, 66.7]],
  [[0, null], [0, 0]],
])('the votes %j are shares of %j', (counts, shares) => {
  expect(sharesOf(counts.map((itemNumber) => ({ itemNumber })))).toEqual(shares);
});
