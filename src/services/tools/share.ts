import { recordCall } from '@/native/calls';
import { openExternal } from '@/services/openExternal';

export function openURL(url: string, onFailure?: (code: number) => void): void {
  openExternal(url, onFailure);
}

export function toShare(...payload: unknown[]): void {
  recordCall('UMengShare', 'shareWithTitle', ...payload);
}

export function toSharePDF(...payload: unknown[]): void {
  recordCall('UMengShare', 'shareWithTitleAndPlatformType', ...payload);
}
