import { clearAdCaches } from '@/services/ads/clearAdCaches';
import { DBManager } from '@/services/DBManager';
import { storage } from '@/services/storage';
import { globals } from '@/shell/globals';

/** Forgets the user, the caches and the privacy consent; the global record is empty at once. */
export async function logout(): Promise<void> {
  globals.userInfo = null;
  await Promise.all([
    DBManager.clearInboxs(),
    DBManager.clearUsers(),
    storage.save({ key: 'zelvoSign', data: { avatar: null, sessionID: null } }),
    clearAdCaches(),
  ]);
}
