import { type ChoiceTree, levelsAt, turned } from './wheelPath';

const tree: ChoiceTree = { depth: 3, nameOf: ({ name }) => name, entriesOf: ({ list }) => list };
const places = [
  { name: '江苏', list: [{ name: '无锡', list: [{ name: '江阴' }, { name: '宜兴' }] }, { name: '苏州', list: [{ name: '昆山' }] }] },
  { name: '北京', list: [{ name: '市区', list: [{ name: '朝阳' }] }] },
  { name: '台湾' },
];

test('each wheel shows what lies under the choice above it', () => {
  expect(levelsAt(tree, places, [0, 1, 0])).toEqual([['江苏', '北京', '台湾'], ['无锡', '苏州'], ['昆山']]);
  expect(levelsAt(tree, places, [2, 0, 0])).toEqual([['江苏', '北京', '台湾'], [], []]);
});

test('turning a wheel sends those below it to their top', () => {
  const path = [2, 1, 3];
  expect([turned(path, 0, 1), turned(path, 1, 0), turned(path, 2, 1)]).toEqual([[1, 0, 0], [2, 0, 0], [2, 1, 1]]);
  expect(path).toEqual([2, 1, 3]);
});
