import { navigate, navigateWithTabName } from '@/services/links/navigation';
import type { RouteName, ScreenName, ScreenNavigation } from '@/base/navigationTypes';

import { getUrlWithAction } from './dataServer';
import { getCodePushVersion, getIosToken, getSystemParams } from './deviceParams';
import { toLoginPage } from './loginPage';
import { logService } from './logService';
import { post } from './post';
import { quickLogin, saveData } from './quickLogin';
import { serverState } from './serverState';
import { upload } from './upload';
import { wxPay } from './wxPay';

/** The app's road to its servers, and to the navigator for code outside a screen. */
export const HttpUtils = {
  /** The navigation object of the screen constructed last. */
  get navigation(): ScreenNavigation | null {
    return serverState.navigation;
  },

  /** Whether the data server gave a readable reply when last asked. */
  get isConnected(): boolean {
    return serverState.isConnected;
  },

  setNavigation(navigation: ScreenNavigation): void {
    serverState.navigation = navigation;
  },

  navigate(routeName: RouteName, data?: unknown): void {
    if (serverState.navigation) navigate(serverState.navigation, routeName, data);
  },

  navigateWithTabName(routeName: ScreenName, data?: unknown): void {
    if (serverState.navigation) navigateWithTabName(serverState.navigation, routeName, data);
  },

  post,
  upload,
  logService,
  wxPay,
  quickLogin,
  saveData,
  toLoginPage,
  getSystemParams,
  getIosToken,
  getCodePushVersion,
  getUrlWithAction,
};
