import { rowHeight } from './rowHeight';

test.each([
  [['', null], 30],
  [['六个字的文本 ', '短'], 45],
  [['一二三四五六七八九十一二'], 60],
  [['长'.repeat(30), 400], 105],
  [null, 30],
])('a row of %j is %d high', (cells, height) => {
  expect(rowHeight(cells)).toBe(height);
});
