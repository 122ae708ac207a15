import type { DisposalLotSummary } from '@/services/lots/lotSummary';

type Link = { linkUrl?: string | null; showTitlebar?: boolean };

export type DisposalAd = Link & { imgUrl: string; isVideo?: boolean };
/** An ad whose pictures take turns in one tile. */
export type DisposalCenterAd = Link & { imgUrl?: string[] | null };

/** A way into the board; without `isRole` everybody may take it. */
export type DisposalModuleItem = { pLogo?: string; pName: string; pURL: string; showTitlebar?: boolean; isRole?: boolean };

export type DisposalSpread = { title?: string | null; content?: string | null; url?: string | null };

/** What the disposal tab shows. */
export type DisposalIndexReply = {
  adTop?: DisposalAd[] | null;
  adCenter?: DisposalCenterAd[] | null;
  subscription?: DisposalModuleItem[] | null;
  /** The kinds of listings to choose from. */
  type?: string[] | null;
  /** The newest listings of the chosen kind and city. */
  list?: DisposalLotSummary[] | null;
  spread?: DisposalSpread | null;
  /** Where the listings are from. */
  city?: string | null;
};

/** The entries that can be drawn; null without any. An older home keeps icons of its own in the same store. */
export function modulesIn(value: unknown): DisposalModuleItem[] | null {
  const entries = Array.isArray(value) ? value.filter((entry) => entry?.pName && entry.pURL) : [];
  return entries.length ? entries : null;
}

const LONGEST_CITY = 4;

export function cityLabel(city: string | null | undefined): string {
  if (!city) return '泽沃';
  return city.length > LONGEST_CITY ? `${city.slice(0, LONGEST_CITY)}...` : city;
}
