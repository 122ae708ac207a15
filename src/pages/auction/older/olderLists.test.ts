import { withOlderChoice } from './olderLists';

const regions = { name: 'category', values: [{ text: '全国' }, { text: '江苏', values: [{ text: '全部' }, { text: '无锡' }] }] };
const wares = { name: 'vid', values: [{ text: '全部品种' }, { text: '设备', values: [{ text: '全部', id: 7 }, { text: '轧辊', id: 9 }] }] };

test.each([
  [regions, [1, 1], { category: '无锡' }],
  [regions, [1, 0], { category: '江苏' }],
  [regions, [0, -1], { category: '全国' }],
  [wares, [1, 1], { vid: 9 }],
  [wares, [1, 0], { vid: 7 }],
  [wares, [0, -1], { vid: undefined }],
] as const)('a choice in %j at %j', (column, pair, sent) => {
  const choices = { category: '山东', vid: 1, sort: '时间排序' };
  expect(withOlderChoice(choices, column as any, pair)).toEqual({ ...choices, ...sent });
});
