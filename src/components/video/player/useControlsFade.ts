/*
 * Fades the player's controls in and out and keeps one timer, which every new countdown replaces.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';

import { nativeDriver } from '@/native/drawing/nativeDriver';

/** Whether the controls show, and the timer that hides them when nobody touches them. */
export function useControlsFade(timeout: number) {
  const [shown, setShown] = useState(true);
  const [opacity] = useState(() => new Animated.Value(1));
  const timer = useRef<ReturnType<typeof setTimeout> | undefined>(undefined);

  const keep = () => clearTimeout(timer.current);
  // The timer lives in a ref, so the first render's keep still clears the latest one at
  // unmounting.
  useEffect(() => keep, []);

  const show = (next: boolean) => {
    setShown(next);
    Animated.timing(opacity, { toValue: next ? 1 : 0, useNativeDriver: nativeDriver }).start();
    // Showing starts the countdown; hiding drops a pending one, which would only hide them again.
    if (next) hideLater();
    else keep();
  };
  const hideLater = () => {
    keep();
    timer.current = setTimeout(() => show(false), timeout);
  };
  return { shown, opacity, show, hideLater, keep };
}
