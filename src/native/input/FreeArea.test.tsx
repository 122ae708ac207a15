import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard, StyleSheet, Text } from 'react-native';

import { globals } from '@/base/globals';

import { device } from '../device/device';
import { FreeArea } from './FreeArea';

jest.mock('react-native-safe-area-context', () => ({
  initialWindowMetrics: null,
  SafeAreaProvider: ({ children }: { children: unknown }) => children,
  useSafeAreaInsets: () => ({ top: 28, bottom: 48 }),
  useSafeAreaFrame: () => ({ width: 360, height: 780 }),
}));

test('an Android window that tells its bars late still has them in its first picture', () => {
  Object.assign(device, { apiLevel: 34, statusBarHeight: 0 });
  const Screen = () => <Text>{`${globals.__SYS_STATE_BAR_HEIGHT__} ${globals.__SYS_NAV_BAR_HEIGHT__} ${globals.__ScreenHeight__}`}</Text>;
  render(
    <FreeArea>
      <Screen />
    </FreeArea>,
  );
  expect(screen.getByText('28 78 732')).toBeTruthy();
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
  expect(room()).toBe(300);
  act(() => listeners.keyboardDidHide(null));
  expect(room()).toBe(48);
});
