import { globals, type Globals } from '@/shell/globals';

import { storage } from './storage';

/** Forgets replies kept from earlier starts: the globals that show them and their records. */
function forget(shown: Partial<Globals>, ...keys: string[]): void {
  Object.assign(globals, shown);
  for (const key of keys) void storage.remove({ key });
}

export function clearHomeDataCaches(): void {
  forget({ ads: null, quanData: null }, 'homeDataCache');
}

export function clearInboxLastTime(): void {
  forget({ inboxLastTime: null }, 'inboxLastTime');
}

export function clearAuctionDataCaches(): void {
  forget(
    { zcAdTop: null, zcAdCenter: null, zcModuleData: null, zcSearchData: null, zcRole: null },
    'auctionDataCache',
    'auctionSearchDataCache',
  );
}

/** Forgets the privacy consent too; the next start asks for it again. */
export function clearModulesDataCaches(): void {
  forget(
    { indexNavigationData: null, steelSearchCity: null, userPrivacyAgree: null },
    'indexNavigationDataCache',
    'steelCityDataCache',
    'steelSearchCityCache',
    'userPrivacyConfirmCache',
  );
}
