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
