/*
 * Starts no service in a browser; the call is only recorded.
 */
import { recordCall } from '../calls';

export function startSdks(): void {
  recordCall('Tools', 'initSDK');
}
