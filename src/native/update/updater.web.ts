/*
 * Records the offer with its options and answers false, like a phone that has no updater.
 */
import { recordCall } from '../calls';
import type { UpdaterOptions } from './updater';

export type { UpdaterOptions } from './updater';

/** A browser installs nothing. */
export function offerPackage(options: UpdaterOptions): boolean {
  recordCall('RNUpdater', 'checkUpdate', options);
  return false;
}
