import { pendingLink, readDeviceRecord } from '@/native/device/deviceFacts';
import { lastScreenshot } from '@/native/pictures/screenshots';
import { globals, type SystemInfo } from '@/base/globals';

/** What is known of the phone and the installed app. */
export const DeviceInfo = {
  async asyncInfoByDebug(): Promise<void> {
    DeviceInfo.syncInfoByRelease();
  },

  /** Without the user's consent nothing is read. */
  syncInfoByRelease(): SystemInfo | null {
    if (globals.userPrivacyAgree !== true) return null;
    try {
      globals.__SYSTEM_INFO__ = readDeviceRecord();
    } catch {
      globals.__SYSTEM_INFO__ = null;
    }
    return globals.__SYSTEM_INFO__;
  },

  /** The link with which another app, such as WeChat, started this one; empty when there is none. */
  getJump: (): Promise<string> => pendingLink().catch(() => ''),

  getVersion: (): string => readDeviceRecord().version,
  getSystemVersion: (): string => readDeviceRecord().systemVersion,
  getBuildNumber: (): string => readDeviceRecord().buildNumber,
  getBrand: (): string => readDeviceRecord().brand,
  getModel: (): string => readDeviceRecord().model,
  getPhoto: (): string | null => lastScreenshot(false),
};
