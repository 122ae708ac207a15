import { type ReactNode, useMemo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

export type SwipeHandlers = {
  onSwipeStart(): void;
  /** Told how far the finger has moved to the right since its start. */
  onSwipe(travel: number): void;
  onSwipeEnd(): void;
};

export type SwipeAreaProps = {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  enabled: boolean;
  /** The same object at each draw. */
  handlers: SwipeHandlers;
};

/** Less than scrolling views wait for, so that a swipe here does not turn the pages around it. */
const ACROSS = 5;
const DOWN = 12;

/** Follows sideways swipes; taps and vertical ones are left to the views within and around it. */
export function SwipeArea({ children, style, enabled, handlers }: SwipeAreaProps) {
  const gesture = useMemo(
    () =>
      Gesture.Pan()
        .enabled(enabled)
        .runOnJS(true)
        .activeOffsetX([-ACROSS, ACROSS])
        .failOffsetY([-DOWN, DOWN])
        .onStart(() => handlers.onSwipeStart())
        .onUpdate(({ translationX }) => handlers.onSwipe(translationX))
        .onEnd(() => handlers.onSwipeEnd()),
    [enabled, handlers],
  );
  return (
    <GestureDetector gesture={gesture}>
      <View collapsable={false} style={style}>
        {children}
      </View>
    </GestureDetector>
  );
}
