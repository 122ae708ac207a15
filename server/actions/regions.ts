import { type Actions, Failure } from '../action';
import { landmarks } from '../data/landmarks';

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

export const regionActions: Actions = {
  'applets/getCounty.do': ({ lng, lat }) => {
    if (!Number.isFinite(lng) || !Number.isFinite(lat)) throw new Failure('缺少位置信息');
    return placeAt(lng, lat);
  },
};
