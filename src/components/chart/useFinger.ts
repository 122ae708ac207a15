import { useRef } from 'react';
import type { GestureResponderEvent, GestureResponderHandlers } from 'react-native';

export type Finger = {
  /** From the left edge of the touched view. */
  x: number;
  /** How many fingers touch the view, and how far the first two are apart. */
  count: number;
  spread: number;
};

type Listeners = {
  begin(finger: Finger): void;
  /** Follows each move; otherwise `begin` does. */
  move?(finger: Finger): void;
  end?(): void;
};

/**
 * Follows a finger over a chart, which scrolling views and pagers around it can't take away. Lay the
 * handlers on a view whose children take no touches.
 */
export function useFinger({ begin, move = begin, end }: Listeners): GestureResponderHandlers {
  const start = useRef({ x: 0, pageX: 0 });
  const fingerOf = ({ nativeEvent: { pageX, touches } }: GestureResponderEvent): Finger => ({
    x: start.current.x + pageX - start.current.pageX,
    count: Math.max(touches.length, 1),
    spread: touches.length > 1 ? Math.abs(touches[0].pageX - touches[1].pageX) : 0,
  });
  return {
    onStartShouldSetResponderCapture: () => true,
    onMoveShouldSetResponderCapture: () => true,
    onResponderTerminationRequest: () => false,
    onResponderGrant: (event) => {
      start.current = { x: event.nativeEvent.locationX, pageX: event.nativeEvent.pageX };
      begin(fingerOf(event));
    },
    onResponderMove: (event) => move(fingerOf(event)),
    onResponderRelease: end,
    onResponderTerminate: end,
  };
}
