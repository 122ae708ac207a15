import { act, fireEvent, render } from '@testing-library/react-native';
import { Keyboard, StyleSheet, Text } from 'react-native';

import { FreeArea } from './FreeArea';

jest.mock('react-native-safe-area-context', () => ({
  initialWindowMetrics: null,
  SafeAreaProvider: ({ children }: { children: unknown }) => children,
  useSafeAreaInsets: () => ({ bottom: 48 }),
}));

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
