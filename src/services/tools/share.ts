/*
 * Passes both kinds of share to recordCall unchanged, told apart by method name.
 */
import { recordCall } from '@/native/calls';

export function toShare(...payload: unknown[]): void {
  recordCall('UMengShare', 'shareWithTitle', ...payload);
}

export function toSharePDF(...payload: unknown[]): void {
  recordCall('UMengShare', 'shareWithTitleAndPlatformType', ...payload);
}
