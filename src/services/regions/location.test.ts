import { currentFix } from '@/native/device/location';
import { globals } from '@/base/globals';

import { getCurrentPosition } from './location';

jest.mock('@/native/device/location');
const fix = jest.mocked(currentFix);

const position = (highAccuracy: boolean) =>
  new Promise((resolve) =>
    getCurrentPosition(
      highAccuracy,
      (longitude, latitude) => resolve({ longitude, latitude }),
      () => resolve('failed'),
    ),
  );

test('a failed exact fix is tried once more with less accuracy', async () => {
  fix.mockRejectedValueOnce(new Error()).mockResolvedValueOnce({ latitude: 31.2, longitude: 121.5 });
  expect(await position(true)).toEqual({ longitude: 121.5, latitude: 31.2 });
  expect(fix.mock.calls).toEqual([[true], [false]]);
  expect(globals).toMatchObject({ latitude: 31.2, longitude: 121.5 });
});

test('two failures are the end, and the last position stays known', async () => {
  globals.latitude = 30;
  fix.mockRejectedValue(new Error());
  expect(await position(true)).toBe('failed');
  expect(fix).toHaveBeenCalledTimes(2);
  expect(globals.latitude).toBe(30);
});
