import { needUserLogin } from '@/services/account/needUserLogin';
import { HttpUtils } from '@/services/http/HttpUtils';
import { toWxMiniProgram } from '@/services/sharing/handOffs';
import { settings } from '@/settings';
import type { RouteName, ScreenNavigation } from '@/base/navigationTypes';

import { MINI_PROGRAM } from './miniProgramLink';
import { openExternal } from './openExternal';

/** The screen, or the view standing in one, that a link was tapped on. */
export type LinkSource =
  | {
      props?: { navigation?: ScreenNavigation };
      /** Told that the unread messages behind one of the screen's entries have been read. */
      zelvoCallback?: (entry: unknown) => void;
    }
  | null
  | undefined;

/** A screen that a link code names. */
export type LinkTarget = { route: RouteName; data?: object };

/** Opens what lies outside the app: a mini program or a phone number. Answers whether the link was one. */
export function openOutside(link: string): boolean {
  if (link.startsWith('gh_')) {
    toWxMiniProgram(link);
  } else if (link.startsWith(MINI_PROGRAM)) {
    toWxMiniProgram({ mpid: settings.wxMiniProgram, path: link.slice(MINI_PROGRAM.length) });
  } else if (link.startsWith('tel:')) {
    openExternal(link);
  } else {
    return false;
  }
  return true;
}

/** Views without a navigation of their own use that of the newest screen. */
export function afterLogin(source: LinkSource, action: () => void): void {
  needUserLogin(source?.props?.navigation ?? HttpUtils.navigation, action);
}

export function openWebPage(url: string, showTitleBar: boolean, extra?: object): void {
  HttpUtils.navigate('QuanPage', {
    url,
    showWebViewTitleBar: showTitleBar || url.includes('topBar=true'),
    ...extra,
  });
}
