import { recordCall } from './calls';

export function shareToWeixin(path: string): boolean {
  recordCall('Service', 'shareToWeixin', path);
  return true;
}
