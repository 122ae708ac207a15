/*
 * Notes the request and opens nothing.
 */
import { recordCall } from '../calls';

export function openAppSettings(): void {
  recordCall('Linking', 'openSettings');
}
