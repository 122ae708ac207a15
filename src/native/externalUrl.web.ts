import { recordCall } from './calls';

/** A browser notes what a phone would have opened, and opens web pages only, in a tab of their own. */
export async function openExternalUrl(url: string): Promise<void> {
  recordCall('Linking', 'openURL', url);
  if (/^https?:/i.test(url)) window.open(url, '_blank', 'noopener');
}

/** The phone that a browser plays has the AMap app. */
export async function canOpenExternalUrl(url: string): Promise<boolean> {
  return /^(https?|tel|amapuri|iosamap):/i.test(url);
}
