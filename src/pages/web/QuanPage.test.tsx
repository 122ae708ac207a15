/*
 * Tests what the web screen does on loading and on closing, with `WebFrame` replaced by a stub
 * that draws nothing and records its props. A test opens the screen with route params, plays the
 * web view's part through the recorded `onLoad`, and then looks at the events sent or the screens
 * pushed.
 */
import { act, render } from '@testing-library/react-native';

import { __SYS_NOTIFICATION_PRIVATE__, events } from '@/base/events';
import { globals } from '@/base/globals';
import type { ScreenNavigation } from '@/base/navigationTypes';

import QuanPage from './QuanPage';

/**
 * Holds the props of the latest render, so `load` speaks to the screen opened last.
 */
let frame: any;
jest.mock('@/components/web/WebFrame', () => ({
  WebFrame: (props: any) => {
    frame = props;
    return null;
  },
}));

const navigation = {
  addListener: () => () => undefined,
  isFocused: () => false,
  push: jest.fn(),
  setSwipeBack: jest.fn(),
};

function open(params: object) {
  const state = { key: 'k1', routeName: 'QuanPage', params };
  return render(<QuanPage navigation={{ ...navigation, state } as unknown as ScreenNavigation} />);
}

const load = (url: string) => act(() => frame.onLoad({ url, title: '', canGoBack: false }));

beforeEach(() => {
  jest.useFakeTimers();
  globalThis.fetch = jest.fn().mockRejectedValue(new Error('offline'));
});
afterEach(() => {
  jest.useRealTimers();
  globals.userInfo = null;
});

// The screen adds a query to a path, so the names have to be found inside a longer address.
test.each([
  ['/agreement.jsp', 1],
  ['/privacy.html?source=pelko', 1],
  ['/member.html', 0],
])('closing %s asks %i times for consent', (url, times) => {
  const asked = jest.fn();
  const remove = events.on(__SYS_NOTIFICATION_PRIVATE__, asked);
  const { unmount } = open({ data: { url } });
  expect(asked).not.toHaveBeenCalled();
  unmount();
  expect(asked).toHaveBeenCalledTimes(times);
  remove();
});

test('a linked quote opens half a second after the page, unless the screen has closed', () => {
  globals.userInfo = { corpID: 1 };
  const link = { from: 'pelko', type: 'duvavav', title: '重废' };
  // The id '0' reads as the number 0, which counts as no quote.
  open({ ...link, id: '0' });
  load('https://a.example/');
  jest.runOnlyPendingTimers();
  expect(navigation.push).not.toHaveBeenCalled();

  const { unmount } = open({ ...link, id: '12' });
  load('https://a.example/');
  jest.advanceTimersByTime(499);
  expect(navigation.push).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(navigation.push).toHaveBeenCalledWith('SpotHistoryTrendPage', {
    transition: 'forHorizontal',
    data: { id: 12, item: ['重废'] },
  });
  // This load starts a second delay; closing the screen must stop it, so the count stays at one.
  load('https://a.example/');
  unmount();
  jest.runOnlyPendingTimers();
  expect(navigation.push).toHaveBeenCalledTimes(1);
});
