import { useRef } from 'react';
import type { GestureResponderEvent, GestureResponderHandlers } from 'react-native';

import { useFingerClaim } from '@/components/touch/useFingerClaim';

export type Finger = {
  /** From the left edge of the touched view; for several fingers, the place between them. */
  x: number;
  /** How many fingers touch the view. */
  count: number;
};

type Listeners = {
  begin(finger: Finger): void;
  /** Follows each move; otherwise `begin` does. */
  move?(finger: Finger): void;
  end?(): void;
};

/**
 * Follows a finger over a chart, which scrolling views and pagers around it and the swipe back can't
 * take away. Lay the handlers on a view whose children take no touches.
 */
export function useFinger({ begin, move = begin, end }: Listeners): GestureResponderHandlers {
  const start = useRef({ x: 0, pageX: 0 });
  const claimFinger = useFingerClaim();
  const fingerOf = ({ nativeEvent }: GestureResponderEvent): Finger => {
    const [one = nativeEvent, other = one] = nativeEvent.touches;
    return {
      x: start.current.x + (one.pageX + other.pageX) / 2 - start.current.pageX,
      count: Math.max(nativeEvent.touches.length, 1),
    };
  };
  return {
    onStartShouldSetResponderCapture: () => true,
    onMoveShouldSetResponderCapture: () => true,
    onResponderTerminationRequest: () => false,
    onResponderGrant: (event) => {
      claimFinger();
      start.current = { x: event.nativeEvent.locationX, pageX: event.nativeEvent.pageX };
      begin(fingerOf(event));
      // Android's scrolling views leave a touch alone only then.
      return true;
    },
    onResponderMove: (event) => move(fingerOf(event)),
    onResponderRelease: end,
    onResponderTerminate: end,
  };
}
