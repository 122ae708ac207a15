/*
 * Rows hold their own index, 0 to 44, so the first value shows where a page starts: page 3 starts
 * at 40 and has the 5 that are left.
 */
import { pageOf } from './paging';

const rows = Array.from({ length: 45 }, (_, index) => index);

test.each([
  ['no fields', undefined, 0, 20],
  ['the last page', { page: 3 }, 40, 5],
  ['texts', { page: '2', pageSize: '10' }, 10, 10],
  ['a page beyond the end', { page: 4 }, undefined, 0],
  ['what is no number', { page: 'x', pageSize: {} }, 0, 20],
  ['what can’t be converted', { page: Object.create(null), pageSize: -5 }, 0, 20],
  ['numbers out of range', { page: 0, pageSize: Infinity }, 0, 20],
])('%s', (_name, body, first, length) => {
  const page = pageOf(rows, body);
  expect([page[0], page.length]).toEqual([first, length]);
});
