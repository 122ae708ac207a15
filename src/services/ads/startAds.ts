import { deleteFile, downloadStartAd, fileExists } from '@/native/storage/files';
import { device } from '@/native/device/device';
import { HttpUtils } from '@/services/http/HttpUtils';
import { measurePicture } from '@/services/images/measurePicture';
import { storage } from '@/services/storage/storage';
import { afterTransitions } from '@/base/afterTransitions';
import { globals } from '@/base/globals';

import { drawAdNumber, pickAd } from './pickAd';
import { type AdRecord, START_ADS, type StartAdRecord, storedAds } from './storedAds';

const UNCHANGED = 0;
const CHANGED = 1;
const MISSING = 2;

/** Stored ads were once named without their first "_"; the names stay as they are. */
const recordId = (imgUrl: string) => imgUrl.replace('_', '㊀');

/** The file's name; for iOS the server keeps a variant for each screen size. */
function fileName(url: string): string {
  const name = url.slice(url.lastIndexOf('/') + 1);
  if (globals.__IS_ANDROID__) return name;
  const [stem, ending] = name.split('.');
  const pixels = [globals.__ScreenWidth__, globals.__ScreenHeight__].map((side) =>
    Math.round(side * device.pixelRatio),
  );
  return `${stem}_${pixels.join('_')}.${ending}`;
}

/** The start page's ads: kept on the phone, so that they show at the next start without waiting. */
export const startAds = {
  /** Fetches the current ads for the next start. */
  queryStartPage(): void {
    afterTransitions(() =>
      HttpUtils.post('corp/startupAD.do', null, async (ads, error) => {
        if (error !== null) return;
        const list = Array.isArray(ads) ? ads : [];
        await startAds.clearOldAds(list);
        await startAds.saveStartPageAd(list);
      }),
    );
  },

  /** Removes the stored ads that the list no longer names. */
  async clearOldAds(current?: AdRecord[] | null): Promise<void> {
    const named = new Set((current ?? []).map((ad) => ad?.imgUrl));
    for (const ad of await storedAds()) {
      if (named.has(ad.imgUrl)) continue;
      await storage.remove({ key: START_ADS, id: recordId(ad.imgUrl) }).catch(() => {});
      await deleteFile(ad.path).catch(() => {});
    }
  },

  /** Stores new and changed ads; the pictures arrive in their own time. */
  async saveStartPageAd(current?: AdRecord[] | null): Promise<void> {
    for (const ad of current ?? []) {
      if (!ad?.imgUrl) continue;
      const { imgUrl, linkUrl, probability, showTitlebar = false } = ad;
      const id = recordId(imgUrl);
      const state = await startAds.checkImage(id, imgUrl, probability, linkUrl, showTitlebar);
      const save = (path: string) =>
        void saveMeasured(id, { imgUrl, linkUrl, probability, showTitleBar: showTitlebar, path });
      if (state === MISSING) startAds.downloadImage(imgUrl, save);
      if (state === CHANGED) save((await startAds.getStartPageAd(id))!.path);
    }
  },

  /** 0 when the ad is stored as it is, 1 when something but its picture changed, 2 when it is missing. */
  async checkImage(
    id: string,
    imgUrl: string,
    probability?: number | string,
    linkUrl?: string,
    showTitleBar = false,
  ): Promise<number> {
    const stored = await startAds.getStartPageAd(id);
    if (!stored || stored.imgUrl !== imgUrl || !(await startAds.hasAdImage(stored))) return MISSING;
    const same =
      stored.linkUrl === linkUrl &&
      stored.probability === probability &&
      (stored.showTitleBar ?? false) === showTitleBar;
    return same ? UNCHANGED : CHANGED;
  },

  async hasAdImage(ad?: StartAdRecord | null): Promise<boolean> {
    if (!ad?.imgUrl || !ad.path) return false;
    return fileExists(ad.path).catch(() => false);
  },

  downloadImage(url: string, callback: (path: string) => void): void {
    if (!url) return;
    const name = fileName(url);
    const wanted = url.replace(url.slice(url.lastIndexOf('/') + 1), name);
    downloadStartAd(wanted, name).then(callback, () => {});
  },

  getStartPageAd(id: string): Promise<StartAdRecord | null> {
    return storage.load<StartAdRecord>({ key: START_ADS, id }).catch(() => null);
  },

  /** Picks one by weight; weights below 100 together leave a chance of none. */
  async getRandomStartPageAd(): Promise<StartAdRecord | null> {
    return pickAd(await storedAds(), drawAdNumber());
  },
};

async function saveMeasured(id: string, ad: StartAdRecord): Promise<void> {
  try {
    const size = globals.__IS_ANDROID__ ? {} : await measurePicture(ad.imgUrl);
    await storage.save({ key: START_ADS, id, data: { ...ad, ...size } });
  } catch {
    // Without a record the next start tries again.
  }
}
