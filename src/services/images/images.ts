import { textOf } from '@/services/values/texts';
import { settings } from '@/settings';
import { globals } from '@/base/globals';

/** The address of a picture that the server cuts to size; sounds and films stay as they are. */
export function getImageUrl(width: number, height: number, url: string, scale = 2): string {
  if (!textOf(url).startsWith('http') || /mp[34]$/.test(url)) return url;
  const [w, h] = [width, height].map((side) => Math.trunc(side * (scale > 0 ? scale : 1)));
  return `${url}?x-oss-process=image/resize,m_fill,w_${w},h_${h}`;
}

/** The addresses in a record's list of them, which commas part. */
export const photosOf = (list?: string | null): string[] => textOf(list).split(',').filter(Boolean);

/** The whole address of a picture that the server may name by path only. Records pass unchanged. */
export function getImageUrls<Image>(image: Image): Image | string {
  if (typeof image !== 'string') return image;
  if (/^(https:|file)/.test(image) || image.startsWith(settings.imageHost)) return image;
  if (image.startsWith('http:')) return image.replace('http:', 'https:');
  const path = image.replace(/^\//, '');
  return path.includes('redadov') ? `${settings.contentHost}/${path}` : globals.__SYS_OSS_URL__ + path;
}

/** A picture of how a video begins. */
export const firstFrameOf = (video: string): string => `${video}?x-oss-process=video/snapshot,t_0,f_jpg`;

const contentBase = () => `${settings.contentHost}/`;
const secured = (address: string) => address.replace(/^http:/, 'https:');

/** The whole address of a video or cover that the server may name by its path below the content host. */
export function contentAddress(path?: string | null): string {
  const address = textOf(path);
  return !address || address.startsWith('http') ? address : contentBase() + address.replace(/^\//, '');
}

/** How the server stores such an address: by the path alone if the file stands on the content host. */
export function contentPath(address: string): string {
  const whole = secured(address);
  const base = secured(contentBase());
  return whole.startsWith(base) ? whole.slice(base.length) : whole;
}
