import { openExternalUrl } from '@/native/otherApps/externalUrl';

/** Opens an address outside the app; the caller may learn that nothing could open it. */
export function openExternal(url: string, onFailure?: (code: number) => void): void {
  openExternalUrl(url).catch(() => onFailure?.(-400));
}
