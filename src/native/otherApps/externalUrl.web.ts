import { recordCall } from '../calls';

/** The page that plays the map app. */
function mapPage(url: string): string | null {
  const [, query] = /^(?:amapuri|iosamap):\/\/viewMap\?(.*)/.exec(url) ?? [];
  if (!query) return null;
  const place = new URLSearchParams(query);
  const fields = { lat: place.get('lat') ?? '', lng: place.get('lon') ?? '', title: place.get('poiname') ?? '' };
  return `/map/place.do?${new URLSearchParams(fields)}`;
}

/** A browser notes what a phone would have opened, and opens web pages and the map in a tab of their own. */
export async function openExternalUrl(url: string): Promise<void> {
  recordCall('Linking', 'openURL', url);
  const page = /^https?:/i.test(url) ? url : mapPage(url);
  if (page) window.open(page, '_blank', 'noopener');
}

/** The phone that a browser plays has the AMap app. */
export async function canOpenExternalUrl(url: string): Promise<boolean> {
  return /^(https?|tel|amapuri|iosamap):/i.test(url);
}
