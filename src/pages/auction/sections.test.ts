import { EVERYTHING, type ListingFilterColumn, withChoice } from './sections';

const regions: ListingFilterColumn = {
  name: '全国',
  values: [
    { text: '全国', value: '全国' },
    { text: '江苏', value: '江苏省', values: [{ text: '全部', value: 'x' }, { text: '无锡', value: '无锡市' }] },
    { text: '无值' },
  ],
};
const before = { ...EVERYTHING, region: '上海市' };

test.each([
  [regions, [1, 1], { region: '无锡市' }],
  // The first value stands for its group.
  [regions, [1, 0], { region: '江苏省' }],
  [regions, [0, -1], { region: '全国' }],
  [regions, [2, -1], {}],
  [{ name: '项目状态', values: [{ text: '全部', value: null }] }, [0, -1], { auctionStatus: null }],
  [{ name: 'toString', values: [{ text: '其他', value: 'y' }] }, [0, -1], {}],
] as const)('%j %j', (menu, pair, change) => {
  expect(withChoice(before, menu as ListingFilterColumn, pair)).toEqual({ ...before, ...change });
});
