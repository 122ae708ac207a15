import { recordCall } from '../calls';

/** A page can't reach the cookie of its session; the server's sign-out ends that. */
export async function clearCookies(): Promise<void> {
  recordCall('Networking', 'clearCookies');
}
