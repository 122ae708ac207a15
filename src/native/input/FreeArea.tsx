import { type ReactNode, useEffect, useState } from 'react';
import { Keyboard, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import {
  initialWindowMetrics,
  SafeAreaProvider,
  useSafeAreaFrame,
  useSafeAreaInsets,
} from 'react-native-safe-area-context';

import { globals, windowMetrics } from '@/base/globals';

import { device, takeWindow } from '../device/device';

type Props = { children: ReactNode };

/** What was known before the first window stood. A later one of the same run can have another size. */
let firstWindow = initialWindowMetrics;

/**
 * Keeps the app above Android's navigation buttons and its keyboard, which both lie over the window
 * there. On an iPhone the bars and screens make room themselves.
 */
export function FreeArea({ children }: Props) {
  useEffect(() => {
    firstWindow = null;
  }, []);
  if (device.os === 'ios') return children;
  return (
    <SafeAreaProvider initialMetrics={firstWindow}>
      <AboveKeyboard>{children}</AboveKeyboard>
    </SafeAreaProvider>
  );
}

function AboveKeyboard({ children }: Props) {
  const frame = useSafeAreaFrame();
  const insets = useSafeAreaInsets();
  const [height, setHeight] = useState(0);
  const [keyboardTop, setKeyboardTop] = useState<number | null>(null);

  // Before the app is drawn, since it is drawn by these.
  useState(() => {
    takeWindow(frame, insets);
    Object.assign(globals, windowMetrics());
  });
  useEffect(() => takeWindow(frame, insets), [frame, insets]);

  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => setKeyboardTop(endCoordinates.screenY)),
      Keyboard.addListener('keyboardDidHide', () => setKeyboardTop(null)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);

  // An older system makes the window itself lower, so that nothing of it is covered.
  const covered = keyboardTop === null ? 0 : height - keyboardTop;
  return (
    <View
      style={[styles.area, { paddingBottom: Math.max(insets.bottom, covered) }]}
      onLayout={({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height)}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1, backgroundColor: 'white' } });
