/*
 * Chooses how a stack card moves from the `transition` in its route params. The interpolators read
 * only the card's own progress, which is why a card being covered does not move.
 */
import type {
  StackCardInterpolatedStyle,
  StackCardInterpolationProps,
  StackNavigationOptions,
} from '@react-navigation/stack';

import type { RouteParams } from '@/base/navigationTypes';

type Interpolator = (props: StackCardInterpolationProps) => StackCardInterpolatedStyle;

const fromRight: Interpolator = ({ current, layouts }) => ({
  cardStyle: { transform: [{ translateX: offset(current, layouts.screen.width) }] },
});

const fromBelow: Interpolator = ({ current, layouts }) => ({
  cardStyle: { transform: [{ translateY: offset(current, layouts.screen.height) }] },
});

/**
 * At progress 0 the card is a full distance away, at 1 in place: with 400, progress 0.25 gives
 * 300. Clamping stops it from overshooting either end.
 */
function offset(current: StackCardInterpolationProps['current'], distance: number) {
  return current.progress.interpolate({
    inputRange: [0, 1],
    outputRange: [distance, 0],
    extrapolate: 'clamp',
  });
}

/** Each screen enters and leaves by its own transition; a covered one stands still. */
export function transitionOptions(params?: RouteParams): StackNavigationOptions {
  // This is the word 'null', not a missing value; without params a screen comes from the right.
  if (params?.transition === 'null') return { animation: 'none' };
  return {
    animation: 'default',
    gestureDirection: 'horizontal',
    cardStyleInterpolator: params?.transition === 'forVertical' ? fromBelow : fromRight,
  };
}
