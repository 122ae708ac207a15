import { dayOf } from './supplyVideo';
import { categoryOf } from './video';

test('a link leads to the category of its id, or else of its key', () => {
  expect(categoryOf({ pURL: 'gangtiezhibo' })).toBe(9);
  expect(categoryOf({ pURL: 'gangtiezhibo', id: 3 })).toBe(3);
  expect(categoryOf({ pURL: 'constructor' })).toBeUndefined();
  expect(categoryOf({})).toBeUndefined();
});

test('videos tell the day on which they were published, if it is known', () => {
  expect(dayOf('2023-05-06 10:20')).toBe('2023-05-06');
  for (const unknown of [null, undefined, '', '昨天']) expect(dayOf(unknown)).toBe('');
});
