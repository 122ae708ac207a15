/*
 * Animates its children in on mount and back out once `isLeaving` is set. A single progress value
 * from 0 to 1 drives both movement and opacity, and `onGone` tells the caller when the way out is
 * complete.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';

import { nativeDriver } from '@/native/drawing/nativeDriver';
import { globals } from '@/base/globals';

type Way = 'left' | 'right' | 'below' | 'flip';
type Props = {
  way: Way;
  duration: number;
  /** Sends it back the way it came. */
  isLeaving?: boolean;
  onGone?(): void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

const LEAVE_MS = 1000;
const RISE = 30;

function moveOf(way: Way, progress: Animated.Value) {
  const from = (start: number | string, end: number | string) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [start, end] as string[] });
  // The perspective has to come before the rotation to give it depth.
  if (way === 'flip') return [{ perspective: 400 }, { rotateX: from('90deg', '0deg') }];
  if (way === 'below') return [{ translateY: from(RISE, 0) }];
  return [{ translateX: from(way === 'left' ? -globals.__ScreenWidth__ : globals.__ScreenWidth__, 0) }];
}

/** Lets its content come into sight with a movement. */
export function Entrance({ way, duration, isLeaving = false, onGone, style, children }: Props) {
  const [progress] = useState(() => new Animated.Value(0));
  // Reads the latest `onGone` without making it a dependency, so a new callback doesn't restart
  // the movement.
  const gone = useEffectEvent(() => onGone?.());
  useEffect(() => {
    const movement = Animated.timing(progress, {
      toValue: isLeaving ? 0 : 1,
      duration: isLeaving ? LEAVE_MS : duration,
      easing: isLeaving ? Easing.in(Easing.back(1)) : Easing.out(Easing.back(1)),
      useNativeDriver: nativeDriver,
    });
    // A stopped movement reports `finished` as false, so an interrupted leave or an unmount
    // doesn't call `onGone`.
    movement.start(({ finished }) => finished && isLeaving && gone());
    return () => movement.stop();
  }, [progress, duration, isLeaving]);
  // The back easing overshoots 1, which the movement may show but the opacity must not.
  const opacity = progress.interpolate({ inputRange: [0, 1], outputRange: [0, 1], extrapolate: 'clamp' });
  return <Animated.View style={[style, { opacity, transform: moveOf(way, progress) }]}>{children}</Animated.View>;
}
