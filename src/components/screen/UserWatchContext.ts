import { createContext } from 'react';

import type { UserWatch } from '@/services/account/UserWatch';

/** That of the screen around a view; `ScreenFrame` gives it. Lists use it by themselves, other views by `useUserWatch`. */
export const UserWatchContext = createContext<UserWatch | null>(null);
