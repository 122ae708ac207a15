import { PermissionsAndroid } from 'react-native';

import { device } from './device';
import type { PermissionAnswer, PermissionService } from './permissions';

export type Fix = { latitude: number; longitude: number };

const FIX_TIMEOUT_MS = 10_000;
/** How old a known position may be to count as the present one. */
const FIX_MAX_AGE_MS = 1000;
/** Android renews a rough position only so often, and the library would wait in vain for a newer one. */
const ROUGH_FIX_MAX_AGE_MS = 10 * 60_000;

const ROUGH = 'android.permission.ACCESS_COARSE_LOCATION';
const EXACT = 'android.permission.ACCESS_FINE_LOCATION';

async function locationService() {
  const { default: service } = await import('@react-native-community/geolocation');
  if (device.os === 'android') {
    // Many phones have no Google services. Left to ask for the permission itself, the library
    // would prompt again at every fix of those who allow only a rough position.
    service.setRNConfiguration({ locationProvider: 'android', skipPermissionRequests: true });
  }
  return service;
}

/** One position; rejects when none is found in time. */
export async function currentFix(highAccuracy: boolean): Promise<Fix> {
  const service = await locationService();
  const isRough = device.os === 'android' && !(await PermissionsAndroid.check(EXACT));
  return new Promise((resolve, reject) => {
    service.getCurrentPosition(({ coords }) => resolve(coords), reject, {
      enableHighAccuracy: highAccuracy,
      timeout: FIX_TIMEOUT_MS,
      maximumAge: isRough ? ROUGH_FIX_MAX_AGE_MS : FIX_MAX_AGE_MS,
    });
  });
}

const UNDECIDED: PermissionAnswer = { granted: false, status: 'undetermined' };

const decided = (granted: boolean): PermissionAnswer => ({ granted, status: granted ? 'granted' : 'denied' });

/** A rough position is enough; who allows the exact one has allowed that, too. */
const androidPermission: PermissionService = {
  check: async () => ((await PermissionsAndroid.check(ROUGH)) ? decided(true) : UNDECIDED),
  async request() {
    if (await PermissionsAndroid.check(ROUGH)) return decided(true);
    const answers = await PermissionsAndroid.requestMultiple([ROUGH, EXACT]);
    return decided(answers[ROUGH] === 'granted');
  },
};

let firstDecision: Promise<unknown> | undefined;

/**
 * On an iPhone the library answers only the first request of a run, and can't be asked for the
 * status. A search without time tells it: that is refused at once, or else runs out.
 */
const iosPermission: PermissionService = {
  check: async () => (firstDecision ? iosPermission.request() : UNDECIDED),
  async request() {
    const service = await locationService();
    // Asked each time, since a prompt can go away without an answer.
    const decision = new Promise((resolve) => service.requestAuthorization(() => resolve(null), resolve));
    firstDecision ??= decision;
    await firstDecision;
    return new Promise((resolve) => {
      service.getCurrentPosition(
        () => resolve(decided(true)),
        (error) => resolve(decided(error.code === error.TIMEOUT)),
        { timeout: 1 },
      );
    });
  },
};

export const locationPermission = (): PermissionService =>
  device.os === 'android' ? androidPermission : iosPermission;
