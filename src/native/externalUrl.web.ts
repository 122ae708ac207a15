import { recordCall } from './calls';

/** A browser notes what a phone would have opened, and opens web pages only, in a tab of their own. */
export async function openExternalUrl(url: string): Promise<void> {
  recordCall('Linking', 'openURL', url);
  if (/^https?:/i.test(url)) window.open(url, '_blank', 'noopener');
}

export async function canOpenExternalUrl(url: string): Promise<boolean> {
  return /^(https?|tel):/i.test(url);
}
