import { picture, type PictureKind } from '../pictures';

/**
 * What is advertised: the number of its pictures, and where they lead. Many places open pages of the
 * web only, so all but the membership have one.
 */
const PROMOTIONS = {
  prices: [0, '@origin/map/zvduvavav_map.jsp'],
  membership: [1, 'mobilepay'],
  bases: [2, '@origin/data2/bases.html'],
  conference: [3, '@origin/data2/conference.html'],
  mall: [9, '@origin/data2/mall/index.do'],
} as const;

export type Promotion = keyof typeof PROMOTIONS;

/** An ad whose picture says where it leads, in the proportions of its place. */
export function promote(promotion: Promotion, place: PictureKind = 'strip'): { imgUrl: string; linkUrl: string; showTitlebar: boolean } {
  const [number, linkUrl] = PROMOTIONS[promotion];
  return { imgUrl: picture(place, number), linkUrl, showTitlebar: true };
}
