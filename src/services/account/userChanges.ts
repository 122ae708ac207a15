import { ReloadFlag } from '@/services/state/ReloadFlag';
import { __SYS_NOTIFICATION_USER_UPDATE__, events } from '@/base/events';
import { globals } from '@/base/globals';

/** Raised by purchases, whoever sells what they open. */
const purchaseFlags = [new ReloadFlag('vipDidUpdateNavigationData'), new ReloadFlag('auctionDidUpdateData')];

let changes = 0;
/** When each of the things that were bought had been ordered. */
const orderTimes: number[] = [];
let lastUser = globals.userInfo?.corpID;
const listeners = new Set<() => void>();

/** Counts each event before anyone learns of it. */
events.on(__SYS_NOTIFICATION_USER_UPDATE__, () => {
  changes++;
  for (const listener of [...listeners]) listener();
});

/**
 * How often someone logged in or out, or rights were bought. The first two are told by the event
 * `__SYS_NOTIFICATION_USER_UPDATE__`. Screens learn of all by their `userDidChange`.
 */
export const userChanges = {
  count(): number {
    const isBought = purchaseFlags.map((flag) => flag.take()).includes(true);
    const user = globals.userInfo?.corpID;
    if (isBought || user !== lastUser) changes++;
    lastUser = user;
    return changes;
  },

  /** For every purchase, whether or not it raises a flag; the screen that sold it goes on undisturbed. */
  notePurchase(orderedAt = Date.now()): void {
    changes++;
    orderTimes.push(orderedAt);
  },

  /** How often something was bought, whatever it was; with a time, only what had been ordered after it. */
  purchases: (since = 0): number => orderTimes.filter((orderedAt) => orderedAt > since).length,

  tell(): void {
    events.emit(__SYS_NOTIFICATION_USER_UPDATE__);
  },

  listen(listener: () => void): () => void {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
