/*
 * Turns touches on a track into whole steps from 0 to steps - 1. The start of a touch fixes where
 * the track begins; then it and each move pass through the same rounding. Accessibility actions
 * join at the clamp. The owner holds the value, so fill and handle move once the reported step
 * comes back.
 */
import { useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';

import { ownTouches } from '@/native/input/ownTouches';

type Props = { label: string; steps: number; value: number; onChange(step: number): void };

/**
 * Room for the finger beside the track. It is both the padding in the styles and part of the sum
 * for left, so the two must stay equal.
 */
const EDGE = 30;

/** A slider that rests on a few marks; it tells each mark that it reaches while it moves. */
export function StepSlider({ label, steps, value, onChange }: Props) {
  // Zero until the first layout; touches are ignored as long, since there is nothing to divide by.
  const [width, setWidth] = useState(0);
  /** Where the track begins on the screen. */
  const left = useRef(0);
  const last = steps - 1;

  const moveTo = (step: number) => {
    // A finger may run past either end: of 5 steps, a computed 6 becomes 4 and a -1 becomes 0.
    const next = Math.min(last, Math.max(0, step));
    // Moves within the reach of the current mark stay silent.
    if (next !== value) onChange(next);
  };
  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    // With 5 steps and a track 200 wide that begins at 80, a touch at 190 gives 110 / 200 * 4 =
    // 2.2, so step 2.
    if (width) moveTo(Math.round(((nativeEvent.pageX - left.current) / width) * last));
  };
  const place = (step: number) => (width * step) / last;

  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={label}
      accessibilityValue={{ min: 0, max: last, now: value }}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        moveTo(value + (nativeEvent.actionName === 'increment' ? 1 : -1))
      }
      style={styles.touch}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={(event) => {
        // The track takes no pointer events, so locationX counts from the edge of the touch area.
        // A touch at pageX 190 and locationX 140 puts that edge at 50 and the track at 80.
        left.current = event.nativeEvent.pageX - event.nativeEvent.locationX + EDGE;
        // Needs left from the line above; this makes a plain tap move the handle too.
        follow(event);
        // Android's scrolling views leave a touch alone only then.
        return true;
      }}
      onResponderMove={follow}
    >
      <View
        pointerEvents="none"
        style={styles.track}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        <View style={[styles.fill, { width: place(value) }]} />
        {Array.from({ length: steps }, (_, step) => (
          <View key={step} style={[styles.mark, { left: place(step) }, step <= value && styles.reached]} />
        ))}
        <View style={[styles.handle, { left: place(value) }]} />
      </View>
    </View>
  );
}

const BLUE = '#3675FC';

const styles = StyleSheet.create({
  touch: { ...ownTouches, height: 56, justifyContent: 'center', paddingHorizontal: EDGE },
  track: { height: 2, backgroundColor: '#D8DCE4' },
  fill: { height: 2, backgroundColor: BLUE },
  mark: { position: 'absolute', top: -4, width: 2, height: 10, marginLeft: -1, backgroundColor: '#D8DCE4' },
  reached: { backgroundColor: BLUE },
  handle: {
    position: 'absolute',
    top: -11,
    width: 24,
    height: 24,
    marginLeft: -12,
    borderRadius: 12,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#C3C8D1',
    backgroundColor: 'white',
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.15)',
  },
});
