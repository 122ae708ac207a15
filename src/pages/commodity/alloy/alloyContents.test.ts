import { alloyList, isEmpty, isTooMuch, soundContent } from './alloyContents';

test('a field takes a share of the whole and nothing else', () => {
  const texts = ['', '0', '18.5', '5.', '100', '100.5', '-5', '-', '.', '.5', '1e1', 'abc'];
  expect(texts.map(soundContent)).toEqual(['', '0', '18.5', '5.', '100', '', '', '', '0.', '0.5', '', '']);
});

test('shares are added up exactly', () => {
  expect(24.6 + 39.7 + 35.7).toBeGreaterThan(100);
  expect(isTooMuch({ 9826: '24.6', 13111: '39.7', 1345: '35.7', 7130: '' })).toBe(false);
  expect(isTooMuch({ 9826: '99.999', 13111: '0.0011' })).toBe(true);
});

test('the estimate gets all elements in its own order, whatever was filled', () => {
  const elements = [
    { pid: 1670, name: '锰', symbol: 'Mn' },
    { pid: 9826, name: '镍', symbol: 'Ni' },
  ];
  const list = alloyList({ 1670: '0' }, elements);
  expect(list).toHaveLength(8);
  expect([list[0], list[1], list[7]]).toEqual([
    { symbol: 'Ni', content: '' },
    { symbol: null, content: '' },
    { symbol: 'Mn', content: '0' },
  ]);
  expect([{}, { 1670: '' }, { 1670: '0' }].map(isEmpty)).toEqual([true, true, false]);
});
