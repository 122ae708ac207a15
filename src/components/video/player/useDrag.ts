import { useRef } from 'react';
import type { GestureResponderEvent, GestureResponderHandlers } from 'react-native';

import { useFingerClaim } from '@/components/touch/useFingerClaim';

type Handlers = { onStart(): void; onMove(travel: number): void; onEnd(travel: number): void };

/** Touch handlers for a view that is dragged sideways; they report how far it has travelled. */
export function useDrag({ onStart, onMove, onEnd }: Handlers): GestureResponderHandlers {
  const start = useRef(0);
  const claimFinger = useFingerClaim();
  const travel = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.pageX - start.current;
  const end = (event: GestureResponderEvent) => onEnd(travel(event));
  return {
    onStartShouldSetResponder: () => true,
    onResponderTerminationRequest: () => false,
    onResponderGrant: ({ nativeEvent }) => {
      claimFinger();
      start.current = nativeEvent.pageX;
      onStart();
      // Android's scrolling views leave a touch alone only then.
      return true;
    },
    onResponderMove: (event) => onMove(travel(event)),
    onResponderRelease: end,
    onResponderTerminate: end,
  };
}
