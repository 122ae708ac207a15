/*
 * Builds the region tree from the real area table and compares it with the province list that
 * filters use. Most checks guard the special cases: shortened names, municipalities and districts
 * without a city.
 */
import { areaList } from '@vant/area-data';

import type { Region } from '@/base/globals';

import { regionTree } from './area';
import { provinceAndCities } from './provinceAndCity';

const names = (regions: Region[] = []) => regions.map(({ name }) => name);
const find = (regions: Region[] | undefined, name: string) =>
  regions?.find((region) => region.name === name);

test('the region tree holds mainland China under the names that filters use', () => {
  const area = regionTree(areaList);
  const outside = ['台湾', '香港', '澳门'];
  const provinces = provinceAndCities.map(({ province }) => province);
  expect(names(area).sort()).toEqual(provinces.filter((name) => !outside.includes(name)).sort());
  const cities = area.flatMap(({ list }) => list ?? []);
  expect(cities.filter(({ list }) => !list?.length)).toEqual([]);
  expect(names(cities).filter((name) => /市$|自治州|直辖/.test(name))).toEqual([]);

  expect(names(find(find(area, '江苏')?.list, '南京')?.list)).toContain('鼓楼区');
  expect(names(find(area, '北京')?.list)).toEqual(['北京']);
  // A municipality collects its districts by the two digits of the province, so its counties are
  // included.
  expect(names(find(find(area, '重庆')?.list, '重庆')?.list)).toHaveLength(38);
  // It belongs to no city, so the district itself is raised to a city and stays as its only
  // district.
  expect(names(find(find(area, '河南')?.list, '济源')?.list)).toEqual(['济源市']);
  expect(names(find(area, '云南')?.list)).toEqual(expect.arrayContaining(['大理', '西双版纳', '红河']));
});
