import { HttpUtils } from '@/services/http/HttpUtils';
import { getCurrentPosition } from './location';
import { globals } from '@/base/globals';

export type Place = { province: string; city: string; area: string; address: string };

/** The place that was resolved last; null before the first. */
export function lastPlace(): Place | null {
  if (!globals.locationAddress) return null;
  return {
    address: globals.locationAddress,
    province: globals.locationProvince ?? '',
    city: globals.locationCity ?? '',
    area: globals.locationArea ?? '',
  };
}

/** Finds where the phone is and remembers it; calls back null when that fails. */
export function locatePlace(callback: (place: Place | null) => void): void {
  getCurrentPosition(
    !globals.__IS_ANDROID__,
    (lng, lat) =>
      HttpUtils.post('applets/getCounty.do', { lng, lat }, (reply, error) => {
        const place = error === null ? parsePlace(reply) : null;
        if (place) remember(place);
        callback(place);
      }),
    () => callback(null),
  );
}

/** The server names a place as "省 市 区". */
function parsePlace(reply: unknown): Place | null {
  if (typeof reply !== 'string') return null;
  const parts = reply.split(' ');
  if (parts.length !== 3 || parts.includes('')) return null;
  const [province, city, area] = parts;
  return { province, city, area, address: reply };
}

function remember({ address, province, city, area }: Place): void {
  globals.locationAddress = address;
  globals.locationProvince = province;
  globals.locationCity = city;
  globals.locationArea = area;
}
