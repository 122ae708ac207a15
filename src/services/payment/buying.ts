import { globals } from '@/base/globals';

let openShops = 0;
let lastPayer: number | undefined;

/** Knows who has come to buy, or has paid since the app started: what would remind them is only in their way. */
export const buying = {
  /** For each screen that takes money, as it opens; returns what notes that it has closed. */
  enterShop(): () => void {
    openShops++;
    return () => {
      openShops--;
    };
  },

  notePayer(): void {
    lastPayer = globals.userInfo?.corpID;
  },

  concernsUser: (): boolean => openShops > 0 || (lastPayer !== undefined && lastPayer === globals.userInfo?.corpID),
};
