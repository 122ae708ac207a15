import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

const GUARD_MS = 500;

/** When the finger was lifted. A busy phone handles an event later, and two of them at once. */
function timeOf(event?: GestureResponderEvent): number {
  const { timestamp, timeStamp } = (event?.nativeEvent ?? {}) as {
    timestamp?: number;
    /** A browser's name for it. */
    timeStamp?: number;
  };
  return timestamp ?? timeStamp ?? Date.now();
}

/** Wraps a press action so that a control acts once, however fast it is tapped. */
export function usePressGuard(
  action?: (() => void) | null,
): (event?: GestureResponderEvent) => void {
  const lastClickTime = useRef<number | null>(null);
  return (event) => {
    const time = timeOf(event);
    if (lastClickTime.current !== null && Math.abs(time - lastClickTime.current) <= GUARD_MS) return;
    lastClickTime.current = time;
    action?.();
  };
}
