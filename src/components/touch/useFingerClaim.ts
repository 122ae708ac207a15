import { GestureHandlerRefContext } from '@react-navigation/stack';
import { useContext } from 'react';
import type { PanGestureHandler } from 'react-native-gesture-handler';

/** What the library's gestures have beside their types. */
type Gesture = PanGestureHandler & { setNativeProps(props: object): void };

/**
 * For views that are dragged sideways near the left edge: on an iPhone the swipe back takes the finger
 * from them. Call the result when a finger is laid on. The swipe back works again with the next one.
 */
export function useFingerClaim(): () => void {
  const swipeBack = useContext(GestureHandlerRefContext);
  return () => {
    if (!swipeBack || typeof swipeBack === 'function') return;
    const gesture = swipeBack.current as Gesture | null;
    // A gesture that is switched off drops the fingers that it follows, and takes up only new ones.
    gesture?.setNativeProps({ enabled: false });
    gesture?.setNativeProps({});
  };
}
