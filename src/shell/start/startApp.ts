import { DBManager } from '@/services/DBManager';
import { ModulesUtils } from '@/services/ModulesUtils';
import { ActionUtils } from '@/services/links/ActionUtils';
import { AuctionUtils } from '@/services/links/AuctionUtils';

import { loadUser } from '../localState';

/** No start waits longer than this for what the phone has stored. */
const PATIENCE_MS = 1500;

/** Reads who the user is, the consent and the replies kept from earlier runs; never asks the network. */
export async function loadStartData(): Promise<void> {
  const user = loadUser();
  const kept = [
    ModulesUtils.preLoadModulesData(),
    ActionUtils.preLoadHomeData(),
    ActionUtils.preLoadFirstPageData(),
    AuctionUtils.preLoadHomeData(),
  ];
  const loads = Promise.allSettled((await DBManager.mayHaveUser()) ? [user, ...kept] : kept);
  await Promise.race([loads, new Promise((resolve) => setTimeout(resolve, PATIENCE_MS))]);
}
