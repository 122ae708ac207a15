import { navigate } from '@/services/links/navigation';
import { afterTransitions } from '@/base/afterTransitions';
import { appStack, navigatorRef } from '@/base/navigation';
import type { ScreenNavigation, StackRoute } from '@/base/navigationTypes';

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

/** The login pages that have been drawn, and so tell by themselves how they end. */
const drawn = new Set<string>();

/** The login pages that someone's login elsewhere has left nothing to do. */
const served = new Set<string>();

const isOpen = (key: string) => appStack.routes().some((route) => route.key === key);
const openPage = () => appStack.routes().find(({ name }) => name === 'UserLoginPage');

/** The registration and the policies, which the login page leads to: who is there is about to log in. */
const isPartOfLogin = ({ name, params }: StackRoute) =>
  name === 'UserRegPage' || /^\/(agreement|privacy)\./.test(params?.data?.url);

/** A link from elsewhere can open screens over the login page. */
function isCovered({ key }: StackRoute): boolean {
  const routes = appStack.routes();
  return !routes.slice(routes.findIndex((route) => route.key === key) + 1).every(isPartOfLogin);
}

/**
 * Opens the login page; while one is open, whoever opened it, later callers wait for the same login. One that
 * is covered gives way to another in front: who taps on the screen above it has left what it was opened for.
 */
export function openLoginPage(navigation: ScreenNavigation, wish?: LoginWish): void {
  const open = openPage();
  if (open && !isCovered(open)) {
    if (wish) waiting.set(open.key, [...(waiting.get(open.key) ?? []), wish]);
    return;
  }
  if (open) closeLogin();
  navigate(navigation, 'UserLoginPage', wish, 'forVertical');
  const opened = openPage();
  if (opened) endUnlessDrawn(opened.key, wish);
}

/** What a link has opened over the login page stays. */
export const closeLogin = (): void => appStack.back(['UserLoginPage', 'UserRegPage']);

/**
 * For a login that succeeds after its page was left: whoever waits at a page that was opened since can go on.
 * Answers whether there is one, which is then to be closed.
 */
export function serveOpenLogin(): boolean {
  const open = openPage();
  if (open) served.add(open.key);
  return Boolean(open);
}

/** On a slow connection the user can leave the page before its code is there. */
function endUnlessDrawn(key: string, opener?: LoginWish): void {
  const stop = navigatorRef.addListener('state', () => {
    if (isOpen(key)) return;
    stop();
    if (!drawn.has(key)) tell(key, false, opener);
  });
}

/** For a login page that has been drawn. */
export function beginLoginVisit(key: string): void {
  if (isOpen(key)) drawn.add(key);
}

/** For a login page that closes: tells the one who opened it, and all who came later, how it ended. */
export function endLoginVisit(key: string, opener: LoginWish, isLoggedIn: boolean): void {
  if (drawn.delete(key)) tell(key, isLoggedIn, opener);
}

function tell(key: string, isLoggedIn: boolean, opener: LoginWish = {}): void {
  const wishes = [opener, ...(waiting.get(key) ?? [])];
  waiting.delete(key);
  if (served.delete(key) || isLoggedIn) afterInterests(() => wishes.forEach(({ callback }) => callback?.()));
  else wishes.forEach(({ failCallback }) => failCallback?.('cancel'));
}

/** New users are asked for their interests first; what they logged in for would cover that screen, and lead back to it. */
function afterInterests(goOn: () => void): void {
  const isAsked = () => appStack.routes().some(({ name }) => name === 'InterestedPage');
  if (!isAsked()) {
    goOn();
    return;
  }
  const stop = navigatorRef.addListener('state', () => {
    if (isAsked()) return;
    stop();
    afterTransitions(goOn);
  });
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
