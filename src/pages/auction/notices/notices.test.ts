import { optionOf, suggestedName, summaryOf } from './noticeFilter';
import { markRepeated } from './notices';

test('a title is listed once: of one page the last row counts, of later pages none', () => {
  const listed = new Set<string>();
  const shown = (...titles: string[]) =>
    markRepeated(titles.map((title, id) => ({ id, title })), listed).flatMap(({ id, isRepeated }) => (isRepeated ? [] : id));
  expect(shown('废钢', '铜', '废钢')).toEqual([1, 2]);
  expect(shown('铜', '铝')).toEqual([1]);
});

test('only what was chosen is sent', () => {
  const option = optionOf({ channel: [], category: ['江苏', '无锡'], type: ['拍卖公告'], search: '' });
  expect(option).toEqual({ category: '江苏,无锡', type: '拍卖公告' });
  expect(summaryOf(option)).toBe('江苏,无锡/拍卖公告');
});

const long = '江苏,'.repeat(20);
test.each([
  [{}, ''],
  [{ search: '电缆', type: '拍卖公告', channel: '钢铁冶金,电力能源', category: '江苏' }, '钢铁冶金电力能源江苏拍卖公告电缆'],
  [{ category: long, search: '电缆' }, `${'江苏'.repeat(16)}...`.slice(0, 47)],
  [{ category: '江苏,无锡', type: long }, '江苏无锡'],
  [{ type: long, search: '电/缆' }, '电缆'],
])('the name suggested for %j', (option, name) => {
  expect(suggestedName(option)).toBe(name);
});
