import { isMunicipality } from './municipalities';
import { places } from './places';

type ProvinceCities = { province: string; cities: string[] };

const WHOLE_COUNTRY = '全国';
const WHOLE_PROVINCE = '全部';

const withDistricts: ProvinceCities[] = Object.entries(places).map(([province, names]) => ({
  province,
  cities: [WHOLE_PROVINCE, ...names.trim().split(/\s+/)],
}));

/** Every province with its cities; a municipality stands for itself. */
export const provinceAndCities: ProvinceCities[] = withDistricts.map(({ province, cities }) => ({
  province,
  cities: isMunicipality(province) ? [WHOLE_PROVINCE] : cities,
}));

/** The same with the districts of the municipalities, headed by the whole country. */
export const provinceAndCitiesAll: ProvinceCities[] = [
  { province: WHOLE_COUNTRY, cities: [WHOLE_PROVINCE] },
  ...withDistricts,
];

/** "全国" and the provinces, for a drop-down. */
export function getProvinceArr(): string[] {
  return [WHOLE_COUNTRY, ...provinceAndCities.map(({ province }) => province)];
}

/** Provinces and their places as the two levels of a picker. */
export function getProvinceCityJson(): { text: string; values: { text: string }[] }[] {
  return provinceAndCitiesAll.map(({ province, cities }) => ({
    text: province,
    values: cities.map((text) => ({ text })),
  }));
}

export function formatProvinceCity(province: string, city: string): string {
  return province === city ? province : `${province} ${city}`;
}
