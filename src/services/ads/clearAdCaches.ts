import { deleteFile } from '@/native/storage/files';
import {
  clearAuctionDataCaches,
  clearHomeDataCaches,
  clearInboxLastTime,
  clearModulesDataCaches,
} from '@/services/storage/cachedReplies';
import { storage } from '@/services/storage/storage';

import { storedAds } from './storedAds';

/** Wipes the app's caches, the read marks and the privacy consent with them. */
export async function clearAdCaches(): Promise<void> {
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
}
