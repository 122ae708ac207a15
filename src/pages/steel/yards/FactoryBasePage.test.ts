/*
 * Checks the two conversions behind the yard list: metres to kilometres, and a choice in the
 * region menu to a province and city.
 */
import { kilometresOf, placeOf } from './FactoryBasePage';

test.each([
  [1234, 1.23],
  [1500, 1.5],
  [3000, 3],
  [0, 0],
  [null, null],
])('%s metres', (metres, kilometres) => {
  // Null stays null, so an unknown distance can't be mistaken for 0.
  expect(kilometresOf(metres)).toBe(kilometres);
});

test('a choice of the menu stands for a place', () => {
  const values = [{ text: '全部' }, { text: '苏州', value: '江苏省,苏州市' }, { text: '常州', value: '江苏省' }];
  const menu = [{ text: '地区筛选' }, { text: '江苏', values }];
  expect(placeOf(menu, [0, -1])).toEqual({ province: '', city: '' });
  expect(placeOf(menu, [1, 0])).toEqual({ province: '江苏', city: '全部' });
  expect(placeOf(menu, [1, 1])).toEqual({ province: '江苏省', city: '苏州' });
  expect(placeOf(menu, [1, 2])).toEqual({ province: '江苏省', city: '常州' });
});
