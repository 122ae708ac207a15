import { type Actions, Failure } from '../action';
import type { CityEntry } from '../../src/pages/steel/section/city/cities';
import { cityList } from '../data/cities';
import { landmarks } from '../data/landmarks';
import { cities, provinces } from '../data/places';

/** Beyond this distance in degrees a position is not in the country. */
const FARTHEST = 6;

/** The place nearest to a position, as "省 市 区"; empty outside the country. */
export function placeAt(lng: number, lat: number): string {
  const squeeze = Math.cos((lat * Math.PI) / 180);
  const distance = ([x, y]: readonly [number, number, string]) =>
    Math.hypot((x - lng) * squeeze, y - lat);
  const nearest = landmarks.reduce((best, next) => (distance(next) < distance(best) ? next : best));
  return distance(nearest) < FARTHEST ? nearest[2] : '';
}

type RegionEntry = { text: string; values: { text: string }[] };

/** The provinces with their cities, each headed by an entry for the whole. */
const regionMenu: RegionEntry[] = [
  { text: '全国', values: [{ text: '全部' }] },
  ...provinces.map((text) => ({
    text,
    values: ['全部', ...cities.filter(({ province }) => province === text).map(({ city }) => city)].map((city) => ({
      text: city,
    })),
  })),
];

/** Whether a place lies in what was chosen of the region menu; "全国" and "全部" leave it open. */
export const isWithin = (place: { province: string; city: string }, province: unknown, city: unknown): boolean =>
  (!province || province === '全国' || province === place.province) &&
  (!city || city === '全部' || city === place.city);

export const regionActions: Actions = {
  'index/queryCity.do': () =>
    cityList.map(({ province, name: city, letter }): CityEntry => ({ province, city, citySpell: letter })),

  'applets/getCounty.do': ({ lng, lat }) => {
    if (!Number.isFinite(lng) || !Number.isFinite(lat)) throw new Failure('缺少位置信息');
    return placeAt(lng, lat);
  },
  'index/queryDuvavavYardFiter.do': () => regionMenu,
};
