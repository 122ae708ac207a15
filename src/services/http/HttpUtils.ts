import { navigate, navigateWithTabName } from '@/services/tools/navigation';
import { globals } from '@/shell/globals';
import type { ScreenNavigation } from '@/shell/navigation';

import { logService } from './logService';
import { post } from './post';

/** The app's road to its servers, and to the navigator for code outside a screen. */
export const HttpUtils = {
  /** The navigation object of the screen constructed last. */
  navigation: null as ScreenNavigation | null,

  setNavigation(navigation: ScreenNavigation): void {
    HttpUtils.navigation = navigation;
  },

  navigate(routeName: string, data?: unknown): void {
    if (HttpUtils.navigation) navigate(HttpUtils.navigation, routeName, data);
  },

  navigateWithTabName(routeName: string, data?: unknown): void {
    if (HttpUtils.navigation) navigateWithTabName(HttpUtils.navigation, routeName, data);
  },

  toLoginPage(code = -1, failCallback?: (message: string) => void, callback?: () => void): void {
    if (!HttpUtils.navigation) return;
    const data = { code, failCallback, callback };
    navigate(HttpUtils.navigation, 'UserLoginPage', data, 'forVertical');
  },

  quickLogin(success: () => void, failure: (message: string, code?: number) => void): void {
    HttpUtils.toLoginPage(-1, failure, success);
  },

  getUrlWithAction(action: string): string {
    return `${globals.__SYS_BASE_HTTP_URL__}/${action.replace(/^\//, '')}`;
  },

  post,
  logService,
};
