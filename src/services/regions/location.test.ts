/*
 * Runs the position search with a scripted device, so that each fix and each permission answer is
 * chosen by the test. The first tests cover the second try of a single request, the last one the
 * permission rules around it. Whether the user was already asked is kept in the module, so the
 * last test relies on no earlier one calling findPlace.
 */
import { currentFix } from '@/native/device/location';
import { checkPermission, requestPermission } from '@/native/device/permissions';
import { globals } from '@/base/globals';

import { findPlace, getCurrentPosition } from './location';

jest.mock('@/native/device/location');
jest.mock('@/native/device/permissions');
jest.mock('@/services/alerts/AlertUtils', () => ({
  AlertUtils: { alertTipsWithPermissions: (_: string, next: () => void) => next() },
}));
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

test('each search finds the present place, and a user who refused is not asked again', async () => {
  jest.mocked(checkPermission).mockResolvedValue('undetermined');
  // A second request would be granted, so the second search can fail only because it never asks.
  jest.mocked(requestPermission).mockResolvedValueOnce('denied').mockResolvedValue('authorized');
  expect(await findPlace()).toBe(false);
  expect(await findPlace()).toBe(false);
  expect(requestPermission).toHaveBeenCalledTimes(1);

  // Meanwhile allowed in the system's settings.
  jest.mocked(checkPermission).mockResolvedValue('authorized');
  // The reset drops the lasting rejection that an earlier test may have left.
  fix.mockReset().mockRejectedValueOnce(new Error()).mockResolvedValue({ latitude: 31.9, longitude: 120.3 });
  // On Android the search starts with the less exact fix and has no second try, so one rejection
  // ends it.
  expect(await findPlace()).toBe(false);
  expect(await findPlace()).toBe(true);
  expect(globals.latitude).toBe(31.9);
});
