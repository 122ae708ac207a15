import { globals } from '@/base/globals';

import { cachedGlobal } from './cachedGlobal';
import { storage } from './storage';

/** Where the answer to the privacy notice is kept. */
export const CONSENT_KEY = 'userPrivacyConfirmCache';

/** The recommended channel's last reply; it outlives a clearing of the caches. */
export const firstPage = cachedGlobal<{ result?: unknown }>(
  'firstPageDataCache',
  'firstPageData',
  (data) => ({ firstPageData: data?.result ?? null }),
);

export const homeData = cachedGlobal<{ ads?: unknown; quanData?: unknown }>(
  'homeDataCache',
  'homeData',
  (data) => ({ ads: data?.ads ?? null, quanData: data?.quanData ?? null }),
);

export const inboxTime = cachedGlobal<string>('inboxLastTime', 'lastTime', (inboxLastTime) => ({
  inboxLastTime,
}));

export type AuctionIndex = {
  adTop?: unknown;
  adCenter?: unknown;
  keyword?: unknown;
  moduleData?: unknown;
  role?: unknown;
};

export const auctionIndex = cachedGlobal<AuctionIndex>('auctionDataCache', 'homeData', (data) => ({
  zcAdTop: data?.adTop ?? null,
  zcAdCenter: data?.adCenter ?? null,
  zcModuleData: data?.moduleData ?? null,
  zcRole: data?.role ?? null,
  // The keyword outlives a clearing of the caches.
  ...(data && { zcKeyword: data.keyword ?? null }),
}));

export const auctionSearch = cachedGlobal<string[]>(
  'auctionSearchDataCache',
  'searchData',
  (zcSearchData) => ({ zcSearchData }),
);

export const channelNavigation = cachedGlobal<any>(
  'indexNavigationDataCache',
  'navigationData',
  (indexNavigationData) => ({ indexNavigationData }),
);

/** The home tab's channels as last shown, whoever was logged in: the next start begins with them. */
export const shownChannels = cachedGlobal<any>('shownChannelsCache', 'navigationData', (shownChannels) => ({
  shownChannels,
}));

export const steelCities = cachedGlobal<string[]>(
  'steelSearchCityCache',
  'searchData',
  (steelSearchCity) => ({ steelSearchCity }),
);

export const clearHomeDataCaches = homeData.clear;
export const clearInboxLastTime = inboxTime.clear;

export async function clearAuctionDataCaches(): Promise<void> {
  await Promise.all([auctionIndex.clear(), auctionSearch.clear()]);
}

/** Forgets the privacy consent as well; the next start asks for it again. */
export async function clearModulesDataCaches(): Promise<void> {
  globals.userPrivacyAgree = null;
  const remove = (key: string) => storage.remove({ key }).catch(() => {});
  await Promise.all([
    channelNavigation.clear(),
    shownChannels.clear(),
    steelCities.clear(),
    remove('steelCityDataCache'),
    remove(CONSENT_KEY),
  ]);
}
