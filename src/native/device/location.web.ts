/*
 * Wraps the browser's geolocation callbacks in a promise, which rejects on refusal or after ten
 * seconds without a position.
 */
import type { Fix } from './location';

export function currentFix(highAccuracy: boolean): Promise<Fix> {
  return new Promise((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(({ coords }) => resolve(coords), reject, {
      enableHighAccuracy: highAccuracy,
      timeout: 10_000,
      maximumAge: 1000,
    });
  });
}
