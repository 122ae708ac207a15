import { useContext, useEffect, useEffectEvent } from 'react';

import type { ReloadForUser } from '@/services/account/UserWatch';

import { UserWatchContext } from './UserWatchContext';

/**
 * For views that load for themselves: calls `reload` after a login, a logout or a purchase, as soon as the
 * screen is in front.
 *
 *     useUserWatch((shown) => load(shown));
 */
export function useUserWatch(reload: ReloadForUser): void {
  const watch = useContext(UserWatchContext);
  const renew = useEffectEvent(reload);
  useEffect(() => watch?.include((shown) => renew(shown)), [watch]);
}
