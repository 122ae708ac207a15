import { currentFix } from '@/native/device/location';
import { checkPermission } from '@/native/device/permissions';
import { askPermission } from '@/services/device/permissions';
import { afterTransitions } from '@/base/afterTransitions';
import { globals } from '@/base/globals';

const LOCATION_REASON =
  '为了给您推送附近的货源和大宗商品行情信息需要使用您的位置权限，请您同意';

/** Asks for the location permission; a refusal comes with its status, a failed request without. */
export function hasLocationPermission(
  granted?: () => void,
  denied?: (status?: string) => void,
): void {
  afterTransitions(() => {
    askPermission('location', LOCATION_REASON).then(
      (status) => (status === 'authorized' ? granted?.() : denied?.(status)),
      () => denied?.(),
    );
  });
}

/** Finds the position once, with a second, less exact try. The callback gets the longitude first. */
export function getCurrentPosition(
  highAccuracy = true,
  success?: (longitude: number, latitude: number) => void,
  failure?: (error: unknown) => void,
): void {
  currentFix(highAccuracy).then(
    ({ latitude, longitude }) => {
      Object.assign(globals, { latitude, longitude });
      success?.(longitude, latitude);
    },
    (error) => (highAccuracy ? getCurrentPosition(false, success, failure) : failure?.(error)),
  );
}

let finding: Promise<boolean> | undefined;
let isAsked = false;

/**
 * Finds the position for screens that show what is near once they know it, anew at each call. The user
 * is asked once in a run of the app. Resolves to whether the position was found.
 */
export function findPlace(): Promise<boolean> {
  finding ??= search().finally(() => (finding = undefined));
  return finding;
}

/** As `findPlace`, for users who want what is near right now: they are asked again after a refusal. */
export function findPlaceOnWish(): Promise<boolean> {
  if (!finding) isAsked = false;
  return findPlace();
}

async function search(): Promise<boolean> {
  const isAllowed = !isAsked || (await checkPermission('location').catch(() => null)) === 'authorized';
  isAsked = true;
  return new Promise((resolve) => {
    const giveUp = () => resolve(false);
    const locate = () => getCurrentPosition(!globals.__IS_ANDROID__, () => resolve(true), giveUp);
    if (isAllowed) hasLocationPermission(locate, giveUp);
    else giveUp();
  });
}
