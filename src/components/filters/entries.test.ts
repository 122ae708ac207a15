import { findPosByCity } from './entries';

const menu = [
  { text: '全国' },
  { text: '江苏', values: [{ text: '全部' }, { text: '无锡' }, { text: '吉林' }] },
  { text: '吉林', values: [{ text: '全部' }, { text: '长春' }] },
];

test.each([
  ['江苏', [1, 0]],
  ['长春', [2, 1]],
  ['无锡', [1, 1]],
  // A province comes before a city of the same name.
  ['吉林', [2, 0]],
  ['拉萨', [0, 0]],
  [undefined, [0, 0]],
])('the place of %s in the menu', (name, place) => {
  expect(findPosByCity(menu, name)).toEqual(place);
});
