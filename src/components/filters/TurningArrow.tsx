/*
 * Shows a downward chevron and turns it by half a circle over 300 ms whenever `open` changes.
 */
import { type ComponentProps, useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { nativeDriver } from '@/native/drawing/nativeDriver';

import { TintedPicture } from './TintedPicture';

type Props = Omit<ComponentProps<typeof TintedPicture>, 'icon'> & { open: boolean };

/** The arrow of a filter: it points down, and up while the filter's panel is open. */
export function TurningArrow({ open, ...picture }: Props) {
  // The initializer makes the animated value once for the life of the component. An arrow mounted
  // open starts at 0.5 and so does not visibly turn.
  const [turn] = useState(() => new Animated.Value(open ? 0.5 : 0));
  useEffect(() => {
    Animated.timing(turn, {
      toValue: open ? 0.5 : 0,
      duration: 300,
      easing: Easing.linear,
      useNativeDriver: nativeDriver,
    }).start();
  }, [open, turn]);

  // The value counts full turns, so 0.5 becomes 180 degrees.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <TintedPicture {...picture} icon="chevron-down" />
    </Animated.View>
  );
}
