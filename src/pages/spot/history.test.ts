/*
 * Checks the pure functions behind the history screen: the title, the request and the filtering of
 * days, for products and mills alike.
 */
import { requestOf, rowsOf, titleOf } from './history';

// The third case joins to '江阴,重废,,不含税'; the first comma goes, then the double one.
test.each([
  [{ item: ['重废'] }, '重废'],
  [{ item: '重废\n≥6mm' }, '重废≥6mm'],
  [{ item: ['江阴', '重废', '', '不含税'] }, '江阴重废不含税'],
  [{ factoryID: 7, name: '破碎料', item: '别的' }, '破碎料'],
  [{ factoryID: 7, item: '中废' }, '中废'],
  [{}, ''],
])('%j is titled %p', (subject, title) => {
  expect(titleOf(subject)).toBe(title);
});

test('a mill has a history of its own, of days with an average', () => {
  const day = (avgPrice: any) => ({ datetime: '2025-05-28', avgPrice });
  // The null entry is dropped for both subjects, the textual '2400' just for the mill.
  const data = [day(2400), day('2400'), null as never];
  const mill = { factoryID: 7, name: '破碎料' };
  expect(requestOf(mill, null, '2025-05-28')).toEqual([
    'index/queryFactoryDataType.do',
    { begin: null, end: '2025-05-28', ...mill },
  ]);
  expect(rowsOf({ data }, mill)).toEqual([day(2400)]);
  expect(requestOf({ id: 5 }, null, null)).toEqual(['quote/queryQuoteData.do', { begin: null, end: null, productID: 5 }]);
  expect(rowsOf({ data }, { id: 5 })).toHaveLength(2);
  expect(rowsOf({}, { id: 5 })).toEqual([]);
});
