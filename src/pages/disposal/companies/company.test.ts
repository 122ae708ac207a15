import { isInOrder, regionOf } from './company';

const menu = [
  { text: '全国', value: '' },
  { text: '吉林', value: 'p22', values: [{ text: '全部', value: 'all' }, { text: '吉林', value: 'c2202' }] },
  { text: '地区筛选' },
];

test.each([
  [[0, -1], { area: '全国', region: '' }],
  [[1, 0], { area: '吉林', region: 'p22' }],
  [[1, 1], { area: '吉林', region: 'c2202' }],
  [[2, -1], { area: '地区筛选', region: 'before' }],
] as const)('the choice %p', (pair, choice) => expect(regionOf(menu, pair, 'before')).toEqual(choice));

test('only the statuses of companies that go on are in order', () => {
  expect(['存续', '已歇业', '注销', '', null].map(isInOrder)).toEqual([true, true, false, false, false]);
});
