/*
 * Checks that a province and its cities replace each other when turned, and that an entry without
 * a value is matched by its text.
 */
import { type ChoiceEntry, isChosen, withAreaTurned } from './choices';

const [changchun, jilinCity]: ChoiceEntry[] = [
  { text: '长春', value: '吉林 长春' },
  { text: '吉林', value: '吉林 吉林' },
];
/**
 * One city has the same text as its province, so only the values '吉林' and '吉林 吉林' keep them apart.
 */
const jilin: ChoiceEntry = { text: '吉林', value: '吉林', values: [changchun, jilinCity] };
const wuxi: ChoiceEntry = { text: '无锡', value: '江苏 无锡' };

test('a province takes the place of its cities, and a city that of its province', () => {
  const cities = withAreaTurned(withAreaTurned([wuxi], jilin, changchun), jilin, jilinCity);
  expect(cities).toEqual([wuxi, changchun, jilinCity]);
  expect(withAreaTurned(cities, jilin, jilin)).toEqual([wuxi, jilin]);
  expect(withAreaTurned([wuxi, jilin], jilin, jilinCity)).toEqual([wuxi, jilinCity]);
  expect(withAreaTurned([wuxi, jilinCity], jilin, jilinCity)).toEqual([wuxi]);
});

test('an area without a value is known by its text, and is not chosen twice', () => {
  expect(isChosen([{ text: '无锡' }], wuxi)).toBe(true);
  // The tapped city matches the entry without a value, so that entry is removed and nothing is
  // added.
  expect(withAreaTurned([{ text: '无锡' }], { text: '江苏', value: '江苏', values: [wuxi] }, wuxi)).toEqual([]);
});
