/*
 * Checks which stored values yield entries for the board, and how city names are shortened.
 */
import { cityLabel, modulesIn } from './disposalIndex';

test('icons of the older home count as none', () => {
  const entry = { pName: '供应', pURL: 'zc_sell' };
  expect(modulesIn([null, entry, { name: '供应', url: 'zc_sell' }])).toEqual([entry]);
  expect([[{ name: '供应' }], [], null, {}].map(modulesIn)).toEqual([null, null, null, null]);
});

// Four characters still fit, five are cut to four plus dots.
test('long names of cities are cut', () => {
  expect([null, '', '无锡', '呼和浩特', '西双版纳州'].map(cityLabel)).toEqual(['泽沃', '泽沃', '无锡', '呼和浩特', '西双版纳...']);
});
