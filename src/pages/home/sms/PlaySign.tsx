/*
 * Draws a speaker icon and lets its opacity pulse while isPlaying is true.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { nativeDriver } from '@/native/drawing/nativeDriver';

const BEAT_MS = 450;

/** A speaker that pulses while it speaks. */
export function PlaySign({ isPlaying, color }: { isPlaying: boolean; color: string }) {
  // The lazy initialiser keeps one value for the component's whole life.
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (!isPlaying) return;
    // An endless animation that counted as an interaction would hold up work waiting for
    // interactions to end.
    const turn = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: BEAT_MS, useNativeDriver: nativeDriver, isInteraction: false });
    // Fades to 0.3 and back to 1, 2 × 450 = 900 ms a beat.
    const pulse = Animated.loop(Animated.sequence([turn(0.3), turn(1)]));
    pulse.start();
    // Stopping leaves the opacity wherever it was, so it is set back to full.
    return () => {
      pulse.stop();
      opacity.setValue(1);
    };
  }, [isPlaying, opacity]);
  return (
    <Animated.View style={{ opacity }}>
      <Icon name="volume" size={13} color={color} />
    </Animated.View>
  );
}
