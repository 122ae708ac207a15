import { startSdks } from '@/native/start/sdks';
import {
  channelNavigation,
  clearModulesDataCaches,
  CONSENT_KEY,
  shownChannels,
  steelCities,
} from '@/services/storage/cachedReplies';
import { DBManager } from '@/services/storage/DBManager';
import { DeviceInfo } from '@/services/device/DeviceInfo';
import { storage } from '@/services/storage/storage';
import { events } from '@/base/events';
import { globals } from '@/base/globals';

let sdksStarted = false;

/** The user's consent, what may start only with it, and the caches of the home and city screens. */
export const ModulesUtils = {
  /** The home tab's channels as last received. */
  get indexNavigationData() {
    return globals.indexNavigationData ?? null;
  },
  /** The cities searched for, newest first. */
  get steelSearchCity() {
    return globals.steelSearchCity ?? null;
  },

  /** Reads the device's facts and starts the platform's services; without consent it does neither. */
  initSDK(callback?: () => void): void {
    if (globals.userPrivacyAgree !== true) {
      callback?.();
      return;
    }
    sdksStarted = true;
    void DeviceInfo.asyncInfoByDebug().then(() => callback?.());
    startSdks();
    // With a stored consent this comes before anyone listens.
    events.leave('JPush', true);
  },

  saveUserPrivacyConfirmData(agree: boolean, callback?: () => void): void {
    storage.save({ key: CONSENT_KEY, data: agree }).catch(() => {});
    globals.userPrivacyAgree = agree;
    const ready = sdksStarted && globals.__SYSTEM_INFO__;
    if (agree && !ready) ModulesUtils.initSDK(callback);
    else callback?.();
  },

  /** Nobody logs in without having agreed, so a logged-in user counts as consent. */
  async loadUserPrivacyConfirmData(): Promise<boolean> {
    const stored = await storage.load({ key: CONSENT_KEY }).catch(() => false);
    if (stored === true) return true;
    return (await DBManager.mayHaveUser()) && Boolean(await DBManager.queryUserInfo());
  },

  /** What the start needs from earlier runs. */
  async preLoadModulesData(): Promise<void> {
    const loadConsent = async () => {
      const agreed = await ModulesUtils.loadUserPrivacyConfirmData();
      // An answer that the user gave meanwhile is newer.
      if (!agreed || globals.userPrivacyAgree !== undefined) return;
      globals.userPrivacyAgree = true;
      ModulesUtils.initSDK();
    };
    await Promise.all([
      loadConsent(),
      channelNavigation.preload(),
      shownChannels.preload(),
      steelCities.preload(),
    ]);
  },

  saveIndexNavigationData: channelNavigation.save,
  loadIndexNavigationData: channelNavigation.load,
  saveSteelCitySearch: steelCities.save,
  loadSteelCitySearch: steelCities.load,
  clearModulesDataCaches,
};
