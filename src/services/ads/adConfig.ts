import { HttpUtils } from '@/services/http/HttpUtils';
import { storage } from '@/services/storage/storage';
import { afterTransitions } from '@/base/afterTransitions';
import { globals } from '@/base/globals';

import type { AdRecord } from './storedAds';

/** From a slot's name to its lists of ads, each under the name or the name with a suffix. */
type AdConfig = Record<string, Record<string, AdRecord[]>>;
export type AdConfigReply = { config?: AdConfig; interval?: number };

const AD_CONFIG = 'adConfig';
type Stored = { data?: AdConfig; time: number; interval?: number };

const loadStored = () => storage.load<Stored>({ key: AD_CONFIG });

/** The ads of all screens, fetched now and then and kept between starts. */
export const adConfig = {
  queryAdConfig(callback?: (reply: AdConfigReply) => void): void {
    afterTransitions(() =>
      HttpUtils.post('corp/mobileAd.do', null, async (reply, error) => {
        if (error !== null) return;
        await adConfig.saveAdConfig(reply);
        if (reply) callback?.(reply);
      }),
    );
  },

  async saveAdConfig(reply?: AdConfigReply | null): Promise<void> {
    if (!reply?.config) return;
    globals.adConfig = reply.config;
    const data = { data: reply.config, time: Date.now(), interval: reply.interval };
    await storage.save({ key: AD_CONFIG, data }).catch(() => {});
  },

  loadAdConfig(): Promise<AdConfig | null> {
    return loadStored().then(
      (stored) => stored?.data ?? null,
      () => null,
    );
  },

  /** Whether the ads are due for a reload. */
  async canLoadConfig(): Promise<boolean> {
    const stored = await loadStored().catch(() => null);
    if (!stored?.data || Object.keys(stored.data).length === 0) return true;
    return Date.now() - stored.time >= stored.interval!;
  },
};
