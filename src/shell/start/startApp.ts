import type { StartAdRecord } from '@/services/ads/storedAds';
import { AdUtils } from '@/services/ads/AdUtils';
import { DBManager } from '@/services/storage/DBManager';
import { ModulesUtils } from '@/services/channels/ModulesUtils';
import { ActionUtils } from '@/services/links/ActionUtils';
import { AuctionUtils } from '@/services/links/AuctionUtils';

import { globals } from '@/base/globals';
import { loadSettings, loadUser } from '../localState';
import { tabScreens } from '../routes';
import { preloadView } from '@/base/useLazyView';

/** No start waits longer than this for what the phone has stored. */
const PATIENCE_MS = 1500;

/** Content that comes by then is drawn together with the first tab; without it, the tab is drawn meanwhile. */
const SOON_MS = 40;

/** By then the first screen stands, with what the server has sent for it. */
const LATER_MS = 2000;

/** Who the user is; opening the database can wait when it holds none. */
async function loadUserInTime(): Promise<void> {
  if (await DBManager.mayHaveUser()) await loadUser();
  else setTimeout(loadUser, LATER_MS);
}

/** Reads who the user is, the consent and the replies kept from earlier runs; never asks the network. */
async function loadStartData(): Promise<void> {
  const kept = [
    loadUserInTime(),
    ModulesUtils.preLoadModulesData(),
    ActionUtils.preLoadHomeData(),
    ActionUtils.preLoadFirstPageData(),
    AuctionUtils.preLoadHomeData(),
  ];
  await Promise.race([Promise.allSettled(kept), new Promise((resolve) => setTimeout(resolve, PATIENCE_MS))]);
}

async function findStartAd(): Promise<StartAdRecord | null> {
  globals.adConfig = await AdUtils.loadAdConfig();
  // A damaged record must not keep the app from starting.
  const ad = await AdUtils.getRandomStartPageAd().catch(() => null);
  return ad && (await AdUtils.hasAdImage(ad)) ? ad : null;
}

export type AppStart = {
  /** Shown before anything else. */
  ad: StartAdRecord | null;
  /** Resolves when the first tab can be drawn with what the phone has stored. */
  loaded: Promise<void>;
};

/** The first tab may ask for its content while the navigator is still to be drawn. */
async function askForContent(): Promise<void> {
  const { default: FirstTab } = await tabScreens.HomePage();
  await (FirstTab as { askForContent?(): Promise<void> }).askForContent?.();
}

/** Without an ad in front, the first tab can be drawn as soon as this resolves. */
export async function prepareStart(): Promise<AppStart> {
  preloadView(tabScreens.HomePage);
  await loadSettings();
  const loaded = loadStartData();
  // Without the tab's code there is nothing to ask; drawing it tells of that.
  const content = loaded.then(askForContent).catch(() => {});
  const ad = await findStartAd();
  if (!ad) await Promise.race([content, loaded.then(() => new Promise((resolve) => setTimeout(resolve, SOON_MS)))]);
  return { ad, loaded };
}
