import { useSyncExternalStore } from 'react';

import { __SYS_NOTIFICATION_USER_UPDATE__, events } from './events';
import { globals, type UserRecord } from './globals';

const subscribe = (listener: () => void) => events.on(__SYS_NOTIFICATION_USER_UPDATE__, listener);

/** The logged-in user; what shows it is drawn again after each login and logout. */
export function useUser(): UserRecord | null {
  return useSyncExternalStore(subscribe, () => globals.userInfo);
}
