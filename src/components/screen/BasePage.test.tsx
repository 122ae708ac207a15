/*
 * Checks the base screen's handling of the back key, focus, cleanup and page view records. A fake
 * navigation keeps the listeners so that a test can fire them by hand, and fake timers drive both
 * the clock and the timers. The back key is pressed by calling the handler that the screen
 * registered last.
 */
import { act, render } from '@testing-library/react-native';

import { globals } from '@/base/globals';
import type { ScreenEvent, ScreenNavigation } from '@/base/navigationTypes';
import { onBackKey } from '@/native/input/backKey';
import { HttpUtils } from '@/services/http/HttpUtils';
import { ToastUtils } from '@/services/alerts/ToastUtils';

import { BasePage } from './BasePage';

// Each registration returns a remover of its own, since the screen calls it on blur.
jest.mock('@/native/input/backKey', () => ({ onBackKey: jest.fn(() => jest.fn()) }));

function fakeNavigation(routeName: string, data?: unknown) {
  const listeners: Partial<Record<ScreenEvent, () => void>> = {};
  const navigation = {
    state: { key: 'k1', routeName, params: { data } },
    // Makes the screen take focus as soon as it mounts, without a `didFocus` event.
    isFocused: () => true,
    push: jest.fn(),
    goBack: jest.fn(),
    addListener: (event: ScreenEvent, listener: () => void) => {
      // Chains listeners for the same event in the order they were added, because the screen and
      // its user watch may both listen.
      const others = listeners[event];
      listeners[event] = () => {
        others?.();
        listener();
      };
      return () => delete listeners[event];
    },
  } as unknown as ScreenNavigation;
  return { navigation, listeners };
}

/**
 * The most recent registration wins, so a press reaches the screen rendered last.
 */
const backKey = () => jest.mocked(onBackKey).mock.lastCall![0]();

beforeEach(() => {
  // `Date.now()` starts at this value and moves only with the timers.
  jest.useFakeTimers({ now: 1_000_000 });
  HttpUtils.logService = jest.fn();
  globals.userInfo = null;
});

// The second press comes 2001 ms after the first, too late, so it counts as a first press again.
// The third follows it by exactly 2000 ms, which is still within the window, and is let through.
test('the first tab asks for a second press within two seconds', () => {
  const toast = jest.spyOn(ToastUtils, 'show').mockImplementation();
  render(<BasePage navigation={fakeNavigation('HomePage').navigation} />);
  expect(backKey()).toBe(true);
  expect(toast).toHaveBeenCalledWith('再按一次退出应用');
  jest.advanceTimersByTime(2001);
  expect(backKey()).toBe(true);
  jest.advanceTimersByTime(2000);
  expect(backKey()).toBe(false);
});

test('other screens leave the key to the navigator unless they deal with it', () => {
  class Stubborn extends BasePage {
    ignoreBack() {
      return true;
    }
  }
  render(<BasePage navigation={fakeNavigation('IndexPage').navigation} />);
  expect(backKey()).toBe(false);
  render(<Stubborn navigation={fakeNavigation('QuanPage').navigation} />);
  expect(backKey()).toBe(true);
});

// The first focus comes from mounting, so the first `didFocus` adds nothing. The timers then give
// a tick at 1000, once at 1500 and a tick at 2000. Unmounting blurs before it releases, and the
// last 5000 ms prove that the repeating timer has ended.
test('focus, blur and what a screen owns end with the screen', () => {
  const calls: string[] = [];
  class Watcher extends BasePage {
    screenDidMount() {
      this.own(() => calls.push('released'));
      this.every(1000, () => calls.push('tick'));
      this.after(1500, () => calls.push('once'));
    }
    componentDidFocus() {
      calls.push('focus');
    }
    componentWillBlur() {
      calls.push('blur');
    }
  }
  const { navigation, listeners } = fakeNavigation('SettingPage');
  const screen = render(<Watcher navigation={navigation} />);
  act(() => listeners.didFocus!());
  act(() => listeners.willBlur!());
  act(() => listeners.didFocus!());
  act(() => jest.advanceTimersByTime(2000));
  screen.unmount();
  jest.advanceTimersByTime(5000);
  expect(calls).toEqual(['focus', 'blur', 'focus', 'tick', 'once', 'tick', 'blur', 'released']);
});

describe('the record of a page view', () => {
  test.each([
    ['data with an id', { id: 42 }, 42],
    ['data wrapped twice', { data: { id: 7 } }, 7],
    ['no data', undefined, ''],
    ['an id of 0', { id: 0 }, ''],
  ])('%s', (_, data, logTargetId) => {
    globals.userInfo = { corpID: 5 };
    const screen = render(<BasePage navigation={fakeNavigation('NewsContentPage2', data).navigation} />);
    // Becomes the duration in the record, which is written on unmount.
    jest.advanceTimersByTime(10_000);
    screen.unmount();
    expect(HttpUtils.logService).toHaveBeenCalledWith(null, {
      app: '泽沃资讯',
      source: 'client',
      logTarget: 'NewsContentPage2',
      logTargetId,
      duration: 10_000,
      corpId: 5,
    });
  });
});

// The page is built but never mounted, as `isSelf` needs only the global user. The comparison is
// strict, so '5' doesn't match 5.
test('only the logged-in user is oneself', () => {
  const page = new BasePage({ navigation: fakeNavigation('MyPage').navigation });
  expect(page.isSelf(5)).toBe(false);
  globals.userInfo = { corpID: 5 };
  expect([page.isSelf(5), page.isSelf('5'), page.isSelf(0)]).toEqual([true, false, false]);
});
