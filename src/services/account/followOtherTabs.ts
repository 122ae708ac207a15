import { otherTabs } from '@/native/storage/otherTabs';
import { DBManager } from '@/services/storage/DBManager';
import { globals } from '@/base/globals';

import { userChanges } from './userChanges';

/** All tabs act for whoever logged in last, in whichever of them; so each shows this user. */
export function followOtherTabs(): () => void {
  return otherTabs.onAccountChange(async () => {
    const before = globals.userInfo?.corpID;
    const user = await DBManager.queryUserInfo();
    if (user?.corpID !== before) {
      otherTabs.startAnew();
      return;
    }
    // The other tab may have logged in anew because something was bought there.
    userChanges.notePurchase();
    userChanges.tell();
  });
}
