import { navigate } from '@/services/tools/navigation';
import { appStack, type ScreenNavigation } from '@/shell/navigation';

import { ResultCode } from './dataServer';
import { serverState } from './serverState';

/** Learns why there was no login: "cancel" when the user left the login page. */
export type LoginFailure = (text: string, code?: number) => void;

/** What the login page is opened with. */
export type LoginWish = {
  /** -2 when the account was logged in on another phone: then only a code helps. */
  code?: number;
  callback?: (() => void) | null;
  failCallback?: LoginFailure | null;
  isFromModule0?: boolean;
};

/** Those who wanted a login while its page was open already, by the key of that page. */
const waiting = new Map<string, LoginWish[]>();

/** Opens the login page; while one is open, whoever opened it, later callers wait for the same login. */
export function openLoginPage(navigation: ScreenNavigation, wish?: LoginWish): void {
  const open = appStack.routes().find(({ name }) => name === 'UserLoginPage');
  if (!open) navigate(navigation, 'UserLoginPage', wish, 'forVertical');
  else if (wish) waiting.set(open.key, [...(waiting.get(open.key) ?? []), wish]);
}

/** For a login page that closes: tells the one who opened it, and all who came later, how it ended. */
export function endLoginVisit(key: string, opener: LoginWish, isLoggedIn: boolean): void {
  const wishes = [opener, ...(waiting.get(key) ?? [])];
  waiting.delete(key);
  for (const { callback, failCallback } of wishes) {
    if (isLoggedIn) callback?.();
    else failCallback?.('cancel');
  }
}

/** As `openLoginPage`, for code outside a screen. */
export function toLoginPage(
  code?: number | null,
  onFail?: LoginFailure | null,
  onLogin?: (() => void) | null,
): void {
  const { navigation } = serverState;
  if (!navigation) {
    onFail?.('cancel');
    return;
  }
  const wish = { code: code || ResultCode.notLoggedIn, failCallback: onFail, callback: onLogin };
  openLoginPage(navigation, wish);
}
