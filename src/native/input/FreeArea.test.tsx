/*
 * Renders FreeArea with a mocked safe area library and checks what reaches the global sizes, the
 * provider and the bottom padding. The mock gives fixed insets and a fixed frame, and records the
 * initial metrics it is handed.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard, StyleSheet, Text } from 'react-native';

import { globals } from '@/base/globals';

import { device } from '../device/device';
import { FreeArea } from './FreeArea';

/**
 * Jest lifts the mock above the imports and lets its factory use outer variables only if their
 * names begin with "mock".
 */
const mockKnown: unknown[] = [];
jest.mock('react-native-safe-area-context', () => ({
  initialWindowMetrics: { frame: { width: 360, height: 780 }, insets: { top: 0, bottom: 0 } },
  SafeAreaProvider: ({ initialMetrics, children }: { initialMetrics: unknown; children: unknown }) => {
    mockKnown.push(initialMetrics);
    return children;
  },
  useSafeAreaInsets: () => ({ top: 28, bottom: 48 }),
  useSafeAreaFrame: () => ({ width: 360, height: 780 }),
}));

test('an Android window that tells its bars late still has them in its first picture', () => {
  // Neither the device nor the initial metrics know a bar height here, so 28 can only come from
  // the insets that the hooks give.
  Object.assign(device, { apiLevel: 34, statusBarHeight: 0 });
  const Screen = () => <Text>{`${globals.__SYS_STATE_BAR_HEIGHT__} ${globals.__SYS_NAV_BAR_HEIGHT__} ${globals.__ScreenHeight__}`}</Text>;
  render(
    <FreeArea>
      <Screen />
    </FreeArea>,
  );
  // The text reads the globals once, while it is first drawn, so they must be set before the
  // children render. 732 is the frame's 780 less the bottom inset of 48.
  expect(screen.getByText('28 78 732')).toBeTruthy();
});

test('a window that opens later in the same run is measured anew', () => {
  const open = () => render(<FreeArea>{null}</FreeArea>).unmount();
  open();
  // The first opening has run its effect by now, which drops the initial metrics. Emptying the
  // same array leaves just what the second opening passes.
  mockKnown.length = 0;
  open();
  expect(mockKnown).toEqual([null]);
});

test('on Android the app ends above the navigation buttons, and above the keyboard while that shows', () => {
  const listeners: Record<string, (event: any) => void> = {};
  jest.spyOn(Keyboard, 'addListener').mockImplementation((name, listener) => {
    listeners[name] = listener;
    return { remove: jest.fn() } as never;
  });
  const { root } = render(
    <FreeArea>
      <Text>content</Text>
    </FreeArea>,
  );
  const room = () => StyleSheet.flatten(root.props.style).paddingBottom;
  const layOut = (height: number) => fireEvent(root, 'layout', { nativeEvent: { layout: { height } } });

  layOut(800);
  expect(room()).toBe(48);
  act(() => listeners.keyboardDidShow({ endCoordinates: { screenY: 500 } }));
  // The layout is 800 high and the keyboard begins at 500, so 300 are covered; the larger of 300
  // and the inset 48 wins.
  expect(room()).toBe(300);
  act(() => listeners.keyboardDidHide(null));
  expect(room()).toBe(48);
});
