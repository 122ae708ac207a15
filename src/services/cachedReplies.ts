import { globals } from '@/shell/globals';

import { storage } from './storage';

/** What the home tab and the city search of the mills keep between starts. */
export const modulesCache: { indexNavigationData: any; steelSearchCity: string[] | null } = {
  indexNavigationData: null,
  steelSearchCity: null,
};

/** A record that cannot be removed now is removed at the next clearing. */
function forget(...keys: string[]): void {
  for (const key of keys) storage.remove({ key }).catch(() => undefined);
}

export function clearHomeDataCaches(): void {
  Object.assign(globals, { ads: null, quanData: null });
  forget('homeDataCache');
}

export function clearInboxLastTime(): void {
  globals.inboxLastTime = null;
  forget('inboxLastTime');
}

export function clearAuctionDataCaches(): void {
  Object.assign(globals, {
    zcAdTop: null,
    zcAdCenter: null,
    zcModuleData: null,
    zcSearchData: null,
    zcRole: null,
  });
  forget('auctionDataCache', 'auctionSearchDataCache');
}

/** Forgets the privacy consent as well. */
export function clearModulesDataCaches(): void {
  Object.assign(modulesCache, { indexNavigationData: null, steelSearchCity: null });
  globals.userPrivacyAgree = null;
  forget(
    'indexNavigationDataCache',
    'steelCityDataCache',
    'steelSearchCityCache',
    'userPrivacyConfirmCache',
  );
}
