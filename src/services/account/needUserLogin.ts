import { openLoginPage } from '@/services/http/loginPage';
import { globals } from '@/base/globals';
import type { ScreenNavigation } from '@/base/navigationTypes';

/** Runs the callback at once for a logged-in user, and for others after a login. */
export function needUserLogin(
  navigation: ScreenNavigation | null | undefined,
  callback?: () => void,
  mustLogin = true,
): void {
  if (!mustLogin || globals.userInfo) callback?.();
  else if (navigation) openLoginPage(navigation, { callback });
}
