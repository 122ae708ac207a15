import { HttpUtils } from '@/services/http/HttpUtils';
import { ScreenRequests } from '@/services/http/ScreenRequests';
import { openLoginPage } from '@/services/http/loginPage';
import { unasked } from '@/services/http/unasked';
import { AlertUtils } from '@/services/alerts/AlertUtils';
import { globals } from '@/base/globals';
import type { ScreenNavigation } from '@/base/navigationTypes';

import { toggle } from './toggle';
import { userChanges } from './userChanges';
import { UserWatch } from './UserWatch';
import { whenAllowed } from './whenAllowed';

jest.mock('@/services/http/loginPage');

/** A screen that shows a follow; the account's own state stands in `account`. */
function openScreen(account: { follows: boolean }) {
  const shown = { follows: false };
  const reloads: (() => void)[] = [];
  const unawaited: boolean[] = [];
  let focus = () => {};
  const navigation = {
    isFocused: () => navigation.isShown,
    isShown: true,
    addListener: (_event: string, listener: () => void) => {
      focus = listener;
      return () => {};
    },
  };
  const userWatch = new UserWatch(navigation, (done) => {
    unawaited.push(unasked.isNow());
    reloads.push(() => {
      shown.follows = account.follows;
      done();
    });
  });
  const screen = { userWatch, requests: new ScreenRequests() };
  userWatch.start();
  const follow = () =>
    toggle(screen, { isOn: () => shown.follows, action: 'follow.do', fields: {}, done: (isOn) => (shown.follows = isOn) });
  return { screen, shown, reloads, unawaited, navigation, follow, focus: () => focus() };
}

const logIn = () => {
  globals.userInfo = { corpID: 1 };
  userChanges.tell();
  jest.mocked(openLoginPage).mock.lastCall![1]!.callback?.();
};

let post: jest.SpyInstance;
beforeEach(() => {
  globals.userInfo = null;
  HttpUtils.setNavigation({} as ScreenNavigation);
  post = jest.spyOn(HttpUtils, 'post').mockImplementation(async (_action, _fields, answer) => answer(null, null, ''));
});

test.each([true, false])('a follow tapped by a visitor is on after the login, whether or not the account had it (%s)', (follows) => {
  const { shown, reloads, follow } = openScreen({ follows });
  follow();
  logIn();
  expect(post).not.toHaveBeenCalled();
  reloads.at(-1)!();
  expect(shown.follows).toBe(true);
  expect(post).toHaveBeenCalledTimes(follows ? 0 : 1);
});

test('a follow that meets an ended session is not simply sent again', () => {
  globals.userInfo = { corpID: 1 };
  const { shown, reloads, follow } = openScreen({ follows: true });
  post.mockImplementationOnce(async (_action, _fields, _answer, options) => options.afterLogin());
  follow();
  reloads.at(-1)!();
  expect(shown.follows).toBe(true);
  expect(post).toHaveBeenCalledTimes(1);
});

test('a right is judged by what is loaded after the login', () => {
  const offer = jest.spyOn(AlertUtils, 'alertWithMsg').mockImplementation();
  const { screen, shown, reloads } = openScreen({ follows: true });
  const open = jest.fn();
  whenAllowed({ needsLogin: true, right: () => shown.follows, screen }, open);
  logIn();
  expect(open).not.toHaveBeenCalled();
  reloads.at(-1)!();
  expect(open).toHaveBeenCalledTimes(1);
  // A row still holds what it held for the visitor.
  globals.userInfo = null;
  whenAllowed({ needsLogin: true, right: false }, open);
  logIn();
  expect([open.mock.calls.length, offer.mock.calls.length]).toEqual([1, 0]);
});

test('a covered screen loads again when it is shown', () => {
  const { reloads, navigation, focus } = openScreen({ follows: false });
  navigation.isShown = false;
  userChanges.tell();
  userChanges.tell();
  expect(reloads).toHaveLength(0);
  navigation.isShown = true;
  focus();
  focus();
  expect(reloads).toHaveLength(1);
});

test('a screen that loads again can tell a renewed session from another user', () => {
  globals.userInfo = { corpID: 1 };
  const { screen, reloads } = openScreen({ follows: false });
  const isSameFor = (corpID: number, isAnswered = true) => {
    globals.userInfo = { corpID };
    userChanges.tell();
    const isSame = screen.userWatch.isForSameUser();
    if (isAnswered) reloads.at(-1)!();
    return isSame;
  };
  expect(isSameFor(1)).toBe(true);
  expect(isSameFor(2, false)).toBe(false);
  // What the first one had on show still stands there.
  expect(isSameFor(2)).toBe(false);
  expect(isSameFor(2)).toBe(true);
  // A part of what was loaded for the third one can be on show when the second one is back.
  expect([isSameFor(3, false), isSameFor(2)]).toEqual([false, false]);
});

test('nobody waits for what loads again because time has passed alone', () => {
  globals.userInfo = { corpID: 1 };
  const { screen, reloads, unawaited } = openScreen({ follows: false });
  userChanges.tell();
  screen.userWatch.whenCurrent(() => {});
  reloads.at(-1)!();
  userChanges.notePurchase();
  userChanges.tell();
  reloads.at(-1)!();
  globals.userInfo = { corpID: 2 };
  userChanges.tell();
  reloads.at(-1)!();
  userChanges.tell();
  expect(unawaited).toEqual([true, false, false, false, true]);
  expect(unasked.isNow()).toBe(false);
});
