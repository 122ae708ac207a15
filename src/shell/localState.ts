import { device } from '@/native/device/device';
import { SQLiteStorage } from '@/services/storage/SQLiteStorage';
import { DBManager } from '@/services/storage/DBManager';
import { ensureUuid } from '@/services/device/deviceId';
import { storage } from '@/services/storage/storage';
import { isIphoneX } from '@/services/device/device';
import { recallSession, sessionSettled } from '@/services/http/session';
import { getDuvavavUrl } from '@/services/regions/maps';

import { globals } from '@/base/globals';

/** What the first screen is drawn with, a moment's work; sets up what the first start lacks. */
export async function loadSettings(): Promise<void> {
  globals.storage = storage;
  fitNotch();
  getDuvavavUrl((url) => {
    if (url) globals.__DEFAULT_DUVAVAV_URL__ = url;
  });
  // A store that fails, a full disk say, must not keep the app from starting.
  await Promise.allSettled([noteFirstStart().then(ensureUuid), loadFontSize(), ensureAccountSign(), recallSession()]);
}

/** iPhones with a notch have a higher status bar and tab bar. */
function fitNotch(): void {
  if (globals.__IS_ANDROID__ || !isIphoneX()) return;
  globals.__SYS_TAB_BAR_HEIGHT__ = 83;
  // The tallest make up for a status bar of unknown height by a higher title bar; here the system tells it.
  if (device.statusBarHeight && globals.isIphone14promax) {
    globals.isIphone14promax = false;
    globals.__SYS_NAV_TITLE_BAR_HEIGHT__ = 44;
  }
  globals.__SYS_STATE_BAR_HEIGHT__ = Math.max(44, device.statusBarHeight);
  globals.__SYS_NAV_BAR_HEIGHT__ = globals.__SYS_STATE_BAR_HEIGHT__ + globals.__SYS_NAV_TITLE_BAR_HEIGHT__;
}

/** The logged-in user. Opens the database, which takes a browser a little longer. */
export async function loadUser(): Promise<void> {
  await DBManager.recallUser();
  await SQLiteStorage.checkForUpdateDataBase();
  await DBManager.queryUserInfo();
  void sessionSettled();
}

/** Nobody can be logged in before the app has started once. */
async function noteFirstStart(): Promise<void> {
  if ((await storage.getItem('uuid')) === null) await DBManager.noteNoUser();
}

async function loadFontSize(): Promise<void> {
  const stored = await storage.load<{ size?: number }>({ key: 'fontSize' }).catch(() => null);
  globals.font = Number(stored?.size) || 0;
}

async function ensureAccountSign(): Promise<void> {
  await storage.load({ key: 'zelvoSign' }).catch(() =>
    storage.save({ key: 'zelvoSign', data: { avatar: null, sessionID: null } }),
  );
}
