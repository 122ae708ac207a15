import { clearAdCaches } from '@/services/ads/clearAdCaches';
import { DBManager } from '@/services/storage/DBManager';
import { begunPayment } from '@/services/payment/begunPayment';
import { storage } from '@/services/storage/storage';
import { __SYS_NOTIFICATION_USER_UPDATE__, events, REPORT_CHANNELS_CHANGED } from '@/base/events';
import { globals } from '@/base/globals';

/** Forgets the user, the caches and the privacy consent; the global record is empty at once. */
export async function logout(): Promise<void> {
  globals.userInfo = null;
  await Promise.all([
    DBManager.clearInboxs(),
    DBManager.clearUsers(),
    storage.save({ key: 'zelvoSign', data: { avatar: null, sessionID: null } }),
    clearAdCaches(),
    // Whoever logs in next learns of the role by that.
    begunPayment.forget(),
  ]);
}

/** As `logout`, and tells everyone who shows something of the user's. */
export async function leaveAccount(): Promise<void> {
  await logout().catch(() => undefined);
  events.emit(REPORT_CHANNELS_CHANGED);
  events.emit(__SYS_NOTIFICATION_USER_UPDATE__, 'logout');
  events.emit('unreadMessage', null);
}
