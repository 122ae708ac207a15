import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';

import { type ReloadForUser, UserWatch } from '@/services/account/UserWatch';

/**
 * For views that load for themselves: calls `reload` after a login, a logout or a purchase, as soon as the
 * screen is in front.
 *
 *     useUserWatch((shown) => list.current?.refresh({ whenShown: shown }));
 */
export function useUserWatch(reload: ReloadForUser): void {
  const screen = useContext(NavigationContext);
  const renew = useEffectEvent(reload);
  useEffect(() => {
    const navigation = {
      isFocused: () => screen?.isFocused() ?? true,
      addListener: (_event: string, listener: () => void) => screen?.addListener('focus', listener) ?? (() => undefined),
    };
    return new UserWatch(navigation, (shown) => renew(shown)).start();
  }, [screen]);
}
