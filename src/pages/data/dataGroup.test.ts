/*
 * Pins down how a phone number is split from its text and which tab a channel opens on.
 */
import { contactIn, firstTab } from './dataGroup';

// Only the ends are trimmed, so a number cut from the middle leaves two spaces.
test.each([
  ['数据咨询 13812345678', '13812345678', '数据咨询'],
  ['请拨打 0512-58671234 咨询', '0512-58671234', '请拨打  咨询'],
  ['热线400-123-4567', '400-123-4567', '热线'],
  ['13812345678', '13812345678', ''],
  ['编号 12812345678', '', ''],
  [null, '', ''],
])('%p names %p', (title, number, message) => expect(contactIn(title)).toEqual({ number, message }));

test('waste paper opens on its own tab', () => {
  const tabs = [{ name: '废钢' }, { name: '钢材' }, { name: '废纸' }];
  expect([98, '98', 21].map((pid) => firstTab(tabs, pid))).toEqual([2, 2, 0]);
  expect(firstTab(tabs.slice(0, 2), 98)).toBe(0);
});
