import { type Actions, Failure } from '../action';

/** Places around a spot: how far north and east of it, in degrees, and where in the street. */
const PLACES: [title: string, north: number, east: number, address: string][] = [
  ['华东废钢交易市场', 0.0004, 0.0006, '1288号'],
  ['宝新再生资源回收站', 0.0011, -0.0013, '56号'],
  ['钢城物流园', -0.0019, 0.0022, '999弄'],
  ['金属大厦', 0.0027, 0.0009, '318号A座'],
  ['沪太路加油站', -0.0031, -0.0018, '2045号'],
  ['顺达汽车拆解厂', 0.0042, -0.0037, '77号'],
  ['工业园区管委会', -0.0048, 0.0041, '1号'],
  ['中心小学', 0.0053, 0.0036, '160号'],
];
const STREETS = ['沪太路', '锦秋路', '蕴川公路', '月罗路', '富长路'];

/** Streets have one name wherever one looks at them from. */
const streetAt = (lat: number) => STREETS[Math.abs(Math.round(lat * 250)) % STREETS.length];
const rounded = (degrees: number) => Math.round(degrees * 1e6) / 1e6;

export const addressActions: Actions = {
  'business/getAddress.do': ({ lat, lng }) => {
    if (!Number.isFinite(lat) || !Number.isFinite(lng)) throw new Failure('缺少位置信息');
    return {
      map: `@origin/map/place.do?lat=${rounded(lat)}&lng=${rounded(lng)}`,
      list: PLACES.map(([title, north, east, number]) => ({
        title,
        address: `${streetAt(lat + north)}${number}`,
        location: { lat: rounded(lat + north), lng: rounded(lng + east) },
      })),
    };
  },
};
