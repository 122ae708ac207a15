import { landmarks } from './landmarks';

/** Where something is; every name stands as in the app's own table of regions. */
export type Place = { province: string; city: string; district: string; lng: number; lat: number };

/** Some hundred districts all over the country. */
export const places: readonly Place[] = landmarks.map(([lng, lat, name]) => {
  const [province, city, district] = name.split(' ');
  return { province, city, district, lng, lat };
});

/** The provinces in the order in which the trade names them. */
export const provinces: readonly string[] = [...new Set(places.map(({ province }) => province))];

/** The parts of the country with their provinces, as far as scrap is quoted there. */
export const regions: Record<string, string> = {
  华东: '上海 江苏 浙江 安徽 福建 江西 山东',
  华南: '广东 广西',
  华北: '河北 山西 天津',
  华中: '河南 湖北 湖南',
  东北: '辽宁 吉林 黑龙江',
  西南: '四川 重庆 贵州 云南',
  西北: '陕西 甘肃',
};

export const isInRegion = ({ province }: Pick<Place, 'province'>, region: string): boolean =>
  regions[region].split(' ').includes(province);

/** One place for each city. */
export const cities: readonly Place[] = places.filter(
  ({ city }, index) => places.findIndex((place) => place.city === city) === index,
);

/** The place of that city or district, with or without its 市 or 区: "唐山", "张家港". */
export function placeNamed(name: string): Place {
  const place = [...cities, ...places].find(({ city, district }) => city === name || district.slice(0, -1) === name || district === name);
  if (!place) throw new Error(`landmarks.ts has no place named ${name}.`);
  return place;
}

/** Where an address is, as near as its words tell; one that names no known place counts as the first. */
export function placeIn(address: string): Place {
  const wordsOf = ({ province, city, district }: Place) =>
    [province, city, district.slice(0, -1)].filter((name) => address.includes(name)).length;
  return places.reduce((best, next) => (wordsOf(next) > wordsOf(best) ? next : best));
}

/** A place as the app's forms write it: "江苏,无锡 江阴市". */
export const placeText = ({ province, city, district }: Pick<Place, 'province' | 'city' | 'district'>) =>
  `${province},${city}${district && ` ${district}`}`;

type Spot = { lng: number; lat: number };

const DEGREE_KM = 111.2;

/** The distance between two spots in kilometres, good enough for "距您". */
export function kilometres(one: Spot, other: Spot): number {
  const squeeze = Math.cos((((one.lat + other.lat) / 2) * Math.PI) / 180);
  return Math.hypot((one.lng - other.lng) * squeeze, one.lat - other.lat) * DEGREE_KM;
}
