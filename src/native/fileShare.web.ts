/*
 * Notes the wish to share a file and its path, without sharing anything.
 */
import { recordCall } from './calls';

export function shareToWeixin(path: string): void {
  recordCall('Service', 'shareToWeixin', path);
}
