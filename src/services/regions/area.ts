import { globals, type Region } from '@/base/globals';

import { isMunicipality } from './municipalities';

type CodedNames = Record<string, string>;
type CodedAreas = { province_list: CodedNames; city_list: CodedNames; county_list: CodedNames };

const OUTSIDE_MAINLAND = ['台湾', '香港', '澳门'];
/** Entries that only group districts which belong to no city. */
const NO_CITY = /^(省|自治区)直辖/;

const PEOPLES =
  '朝鲜|土家|苗|藏|羌|彝|布依|侗|白|傣|景颇|哈尼|壮|傈僳|回|蒙古|哈萨克|柯尔克孜|维吾尔';

/** "江苏省" is called "江苏", "广西壮族自治区" "广西". */
function shortProvince(name: string): string {
  return name.replace(/(省|市|特别行政区|(壮族|回族|维吾尔)?自治区)$/, '');
}

/** "南京市" is called "南京", "延边朝鲜族自治州" "延边". */
function shortCity(name: string): string {
  return name.replace(new RegExp(`(市|地区|((${PEOPLES})族?)*自治州)$`), '');
}

const entries = (names: CodedNames, prefix = '') =>
  Object.entries(names).filter(([code]) => code.startsWith(prefix));

/** The tree of provinces, cities and districts from the official codes, whose first digits name the parent. */
export function regionTree(areas: CodedAreas): Region[] {
  return entries(areas.province_list)
    .map(([code, name]) => ({ code: code.slice(0, 2), name: shortProvince(name) }))
    .filter(({ name }) => !OUTSIDE_MAINLAND.includes(name))
    .map(({ code, name }) => ({ name, list: citiesOf(name, code, areas) }));
}

function citiesOf(province: string, code: string, areas: CodedAreas): Region[] {
  const districts = (prefix: string): Region[] =>
    entries(areas.county_list, prefix).map(([, name]) => ({ name }));
  if (isMunicipality(province)) return [{ name: province, list: districts(code) }];
  return entries(areas.city_list, code).flatMap(([cityCode, name]) => {
    const list = districts(cityCode.slice(0, 4));
    if (!NO_CITY.test(name)) return [{ name: shortCity(name), list }];
    return list.map((district) => ({ name: shortCity(district.name), list: [district] }));
  });
}

let loading: Promise<Region[]> | undefined;

/** Fills `globals.area`. The table is large, so it is fetched by the first screen that needs it. */
export function loadArea(): Promise<Region[]> {
  loading ??= import('@vant/area-data').then(
    ({ areaList }) => (globals.area = regionTree(areaList)),
    (error: unknown) => {
      loading = undefined;
      throw error;
    },
  );
  return loading;
}
