/*
 * Checks the region lists by fixed counts, so a place added to or dropped from the data shows up
 * as a failing number here.
 */
import {
  formatProvinceCity,
  getProvinceArr,
  getProvinceCityJson,
  provinceAndCities,
} from './provinceAndCity';

const citiesOf = (province: string) =>
  provinceAndCities.find((entry) => entry.province === province)?.cities;

test('the list of provinces starts with the whole country and is the caller’s own', () => {
  const names = getProvinceArr();
  expect(names).toHaveLength(35);
  expect([names[0], names[1], names[34]]).toEqual(['全国', '河北', '新疆']);
  // Emptying the returned array leaves the next caller's untouched, because each call builds a new
  // one.
  names.length = 0;
  expect(getProvinceArr()).toHaveLength(35);
});

test('only the picker knows the districts of a municipality', () => {
  expect(citiesOf('重庆')).toEqual(['全部']);
  expect(citiesOf('香港')).toEqual(['全部', '香港']);
  expect(citiesOf('山东')).toHaveLength(45);
  const picker = getProvinceCityJson();
  expect(picker).toHaveLength(35);
  expect(picker[0]).toEqual({ text: '全国', values: [{ text: '全部' }] });
  expect(picker.find(({ text }) => text === '北京')?.values).toHaveLength(17);
  // The total includes one "全部" for each of the 35 rows, so 750 are named places.
  expect(picker.flatMap(({ values }) => values)).toHaveLength(785);
});

test('a province that is its own city is named once', () => {
  expect(formatProvinceCity('上海', '上海')).toBe('上海');
  expect(formatProvinceCity('江苏', '苏州')).toBe('江苏 苏州');
});
