import { storage } from '@/services/storage/storage';

/** An ad as the server sends it. */
export type AdRecord = {
  imgUrl: string;
  linkUrl?: string;
  showTitlebar?: boolean;
  /** A weight in percent, as a number or as text. */
  probability?: number | string;
};

/** An ad of the start page whose picture has been downloaded. */
export type StartAdRecord = {
  imgUrl: string;
  linkUrl?: string;
  probability?: number | string;
  showTitleBar: boolean;
  path: string;
  /** Known on iOS only. */
  width?: number;
  height?: number;
};

export const START_ADS = 'adKey';

/** The stored ads; damaged records are left out. */
export async function storedAds(): Promise<StartAdRecord[]> {
  const ads = await storage.getAllDataForKey<StartAdRecord | null>(START_ADS).catch(() => []);
  return ads.filter((ad) => ad?.imgUrl) as StartAdRecord[];
}
