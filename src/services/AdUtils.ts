import { deleteFile } from '@/native/files';

import {
  clearAuctionDataCaches,
  clearHomeDataCaches,
  clearInboxLastTime,
  clearModulesDataCaches,
} from './cachedReplies';
import { storage } from './storage';

const START_ADS = 'adKey';

export const AdUtils = {
  /** Wipes the app's caches, the read marks and the privacy consent with them. */
  async clearAdCaches(): Promise<void> {
    await Promise.all(['adConfig', 'popAds'].map((key) => storage.remove({ key })));
    await Promise.all([
      clearHomeDataCaches(),
      clearInboxLastTime(),
      clearAuctionDataCaches(),
      clearModulesDataCaches(),
    ]);
    for (const { path } of await storage.getAllDataForKey<{ path?: string }>(START_ADS)) {
      if (path) deleteFile(path).catch(() => undefined);
    }
    await storage.clearMap();
  },
};
