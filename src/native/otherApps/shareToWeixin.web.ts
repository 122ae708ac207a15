/*
 * Records the native call that a phone would make, sharing nothing.
 */
import { recordCall } from '../calls';

export function shareToWeixin(path: string, name?: string): void {
  if (name) recordCall('Service', 'shareToWeixinNewName', path, name);
  else recordCall('Service', 'shareToWeixin', path);
}
