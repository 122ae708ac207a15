/*
 * Drives a small module through the calls that its holder would make, and watches its loads, its
 * logged stays and its read marks. Time is faked, so that minutes pass at once. The last test
 * covers `changeModule`, which makes the enter and leave calls.
 */
import { act, render } from '@testing-library/react-native';

import { HttpUtils } from '@/services/http/HttpUtils';
import { markRead, wasRead } from '@/services/storage/readMarks';
import { __INDEX_MODULES_RELOAD_NOTIFICATION__, events } from '@/base/events';
import type { ScreenNavigation } from '@/base/navigationTypes';

import { changeModule } from './changeModule';
import { TabModuleBase } from './TabModuleBase';

const refresh = jest.fn();

/**
 * Makes `isLoaded` and `isLoading` public so that tests can set them, and starts as loaded, so
 * that only the age of the content can cause a load.
 */
class Channel extends TabModuleBase {
  protected readonly moduleName = 'Channel';
  protected pid = 42;
  isLoaded = true;
  isLoading = false;
  protected _onRefresh = refresh;
  render() {
    return null;
  }
}

/**
 * Holds the live `didFocus` listeners: tests call them to play a return to the screen, and the
 * size shows whether they were removed.
 */
const focusListeners = new Set<() => void>();
const navigation = {
  addListener: (event: string, listener: () => void) => {
    if (event === 'didFocus') focusListeners.add(listener);
    return () => focusListeners.delete(listener);
  },
} as unknown as ScreenNavigation;

const logService = jest.spyOn(HttpUtils, 'logService').mockResolvedValue();

/**
 * The empty async `act` lets the promises started by mounting settle before the test goes on. The
 * ref ignores the null that React passes on unmount, so `channel` stays usable.
 */
async function openChannel() {
  let channel!: Channel;
  const view = render(<Channel navigation={navigation} ref={(it) => void (it && (channel = it))} />);
  await act(async () => undefined);
  return { channel, view };
}

/**
 * Moves only the clock that `Date.now` reads; no timers run.
 */
const pass = (seconds: number) => jest.setSystemTime(Date.now() + seconds * 1000);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// The age is measured from the last enter or leave: 299 s is within the limit, 301 s is over it.
// Entering restarts the count, so a second entry right after it loads nothing.
test('loads when it is entered after more than five minutes, or was never loaded', async () => {
  const { channel } = await openChannel();
  channel.onLeave();
  pass(299);
  await act(async () => channel.onEnter());
  expect(refresh).not.toHaveBeenCalled();
  channel.onLeave();
  pass(301);
  await act(async () => channel.onEnter());
  expect(refresh).toHaveBeenCalledTimes(1);
  await act(async () => channel.onEnter());
  expect(refresh).toHaveBeenCalledTimes(1);

  channel.isLoaded = false;
  await act(async () => channel.onEnter());
  expect(refresh).toHaveBeenCalledTimes(2);
  // A load under way holds back another one, though `isLoaded` is still false.
  channel.isLoading = true;
  await act(async () => channel.onEnter());
  expect(refresh).toHaveBeenCalledTimes(2);
});

// The 60 s away are in neither record, because entering restarts the time from which a stay is
// measured.
test('logs each stay', async () => {
  const { channel } = await openChannel();
  pass(10);
  channel.onLeave();
  pass(60);
  await act(async () => channel.onEnter());
  pass(3);
  channel.onLeave();
  const record = { app: '泽沃资讯', source: 'client', logTarget: 'Channel', logTargetId: 42 };
  expect(logService.mock.calls.map((call) => call[1])).toEqual([
    { ...record, duration: 10_000 },
    { ...record, duration: 3_000 },
  ]);
});

test('obeys the reload event only while it is shown, and ends its listeners', async () => {
  const { channel, view } = await openChannel();
  events.emit(__INDEX_MODULES_RELOAD_NOTIFICATION__);
  expect(refresh).toHaveBeenCalledTimes(1);
  channel.onLeave();
  events.emit(__INDEX_MODULES_RELOAD_NOTIFICATION__);
  expect(refresh).toHaveBeenCalledTimes(1);

  // What was read meanwhile turns grey once the channel is in view.
  await markRead(7);
  // The screen regains focus while the module is hidden, so the mark of 7 is not taken over until
  // `onEnter`.
  await act(async () => focusListeners.forEach((listener) => listener()));
  expect(wasRead(channel.state.ids, 7)).toBe(false);
  await act(async () => channel.onEnter());
  expect(wasRead(channel.state.ids, 7)).toBe(true);

  view.unmount();
  expect(focusListeners.size).toBe(0);
  events.emit(__INDEX_MODULES_RELOAD_NOTIFICATION__);
  expect(refresh).toHaveBeenCalledTimes(1);
});

// From 1 to 2 only "leave b" is called, since the object at 2 has no methods; from 2 to 3 nothing
// is called.
test('enters the shown module before it leaves the other, and skips what is missing', () => {
  const calls: string[] = [];
  const module = (name: string) => ({
    onEnter: () => calls.push(`enter ${name}`),
    onLeave: () => calls.push(`leave ${name}`),
  });
  const modules = [module('a'), module('b'), {}, undefined];
  changeModule(modules, { i: 1, from: 0 });
  changeModule(modules, { i: 2, from: 1 });
  changeModule(modules, { i: 3, from: 2 });
  expect(calls).toEqual(['enter b', 'leave a', 'leave b']);
});
