import { areaList } from '@vant/area-data';

import { regionTree } from '../../src/services/regions/area';
import { landmarks } from '../data/landmarks';

import { placeAt } from './regions';

test.each([
  [118.78, 32.06, '江苏 南京 鼓楼区'],
  [106.55, 29.56, '重庆 重庆 渝中区'],
  [-0.12, 51.5, ''],
])('%p, %p lies in "%s"', (lng, lat, place) => expect(placeAt(lng, lat)).toBe(place));

test('every place is one that the app’s own table of regions has', () => {
  const known = new Set(
    regionTree(areaList).flatMap((province) =>
      (province.list ?? []).flatMap((city) =>
        (city.list ?? []).map((district) => `${province.name} ${city.name} ${district.name}`),
      ),
    ),
  );
  expect(landmarks.filter(([, , place]) => !known.has(place))).toEqual([]);
});
