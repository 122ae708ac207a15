import { deleteFile } from '@/native/files';

import { adConfig } from './ads/adConfig';
import { startAds, storedAds } from './ads/startAds';
import {
  clearAuctionDataCaches,
  clearHomeDataCaches,
  clearInboxLastTime,
  clearModulesDataCaches,
} from './cachedReplies';
import { storage } from './storage';

export const AdUtils = {
  ...startAds,
  ...adConfig,

  /** Wipes the app's caches, the read marks and the privacy consent with them. */
  async clearAdCaches(): Promise<void> {
    await Promise.all(['adConfig', 'popAds'].map((key) => storage.remove({ key })));
    await Promise.all([
      clearHomeDataCaches(),
      clearInboxLastTime(),
      clearAuctionDataCaches(),
      clearModulesDataCaches(),
    ]);
    for (const { path } of await storedAds()) {
      if (path) deleteFile(path).catch(() => undefined);
    }
    await storage.clearMap();
  },
};
