/*
 * Checks the price of a group and the way a choice changes, without drawing a page. The alert is
 * replaced by a mock, and the ids that the choice reports are collected in a list.
 */
import { AlertUtils } from '@/services/alerts/AlertUtils';

import { groupPrice, RightsChoice, type RightsItem } from './RightsChoice';

const items: RightsItem[] = [
  { id: 21, name: '全部', price: 980, selected: true },
  { id: 2101, name: '采购价', price: 480.1 },
  { id: 2102, name: '基地报价', price: 480.2 },
];

// With 2101 and 2102 chosen the sum is 480.1 + 480.2 = 960.3. For group 9 the first child's id
// differs, so both chosen prices count: 980 + 480.1 = 1460.1.
test.each([
  ['nothing chosen', 21, [], 900],
  ['single rights', 21, [2101, 2102], 960.3],
  ['the right that stands for the group, whatever else is chosen', 21, [2101, 21], 980],
  ['a first right that does not stand for the group', 9, [2101, 21], 1460.1],
  ['a right of another group', 21, [7], 900],
])('the price of a group with %s', (_, id, selectIds, price) => {
  expect(groupPrice({ id, name: '废钢', price: 900, children: items }, selectIds)).toBe(price);
});

test('rights are chosen in order, one always stays, and what has no name is left out', () => {
  const alert = jest.spyOn(AlertUtils, 'alertWithMsg').mockImplementation();
  const asked: string[] = [];
  const choice = new RightsChoice((rightID) => asked.push(rightID));
  // The last entry is marked as selected, so id 3 would turn up in the first report if rows
  // without a name were let through.
  const odd = [null, 5, {}, { id: 3, name: null, selected: true }] as unknown as RightsItem[];
  const single = { id: 5301, name: '铁矿石', selected: true };
  choice.take({ nav: [{ id: 21, name: '废钢', children: [...odd, ...items] }, ...(odd as [])], otherNav: [...odd, single] });
  choice.toggle(items[1]);
  choice.toggle(items[0]);
  choice.toggle(single);
  choice.toggle(items[1]);
  // Four reports stand for one take and four toggles: the last toggle hits the only right left,
  // which raises the alert and reports nothing.
  expect(asked).toEqual(['21,5301', '21,5301,2101', '5301,2101', '2101']);
  expect(alert).toHaveBeenCalledWith('请至少选择一个频道！');
  expect([choice.state.groups.length, choice.state.otherNavs.length]).toEqual([1, 1]);
});
