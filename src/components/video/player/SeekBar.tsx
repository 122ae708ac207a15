/*
 * Shows the played part of a video as a line with a handle that can be dragged to another time.
 * The place of the handle comes from currentTime, or from the finger while it is held. Only the
 * drop is reported, so dragging itself doesn't seek.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ownTouches } from '@/native/input/ownTouches';

import { clamp } from '../formatTime';
import { useDrag } from './useDrag';

type Props = {
  currentTime: number;
  duration: number;
  color: string;
  onDragStart(): void;
  /** Told the time that the handle was let go at; answers whether the handle follows the video again. */
  onDrop(seconds: number): boolean;
};

export function SeekBar({ currentTime, duration, color, onDragStart, onDrop }: Props) {
  const [width, setWidth] = useState(0);
  const [origin, setOrigin] = useState(0);
  // The handle's place in layout units while dragged, else null. Progress reports can't move the
  // handle as long as it is set.
  const [held, setHeld] = useState<number | null>(null);

  // At 25 of 100 seconds on a bar 200 wide this is 50. An unknown duration of 0 gives 0 instead of
  // a division by zero.
  const played = duration > 0 ? (width * currentTime) / duration : 0;
  const position = clamp(held ?? played, 0, width);
  const drag = useDrag({
    onStart: () => {
      setOrigin(position);
      setHeld(position);
      onDragStart();
    },
    onMove: (travel) => setHeld(clamp(origin + travel, 0, width)),
    onEnd: (travel) => {
      const end = clamp(origin + travel, 0, width);
      setHeld(end);
      // The right end hands over the duration itself, free of rounding, and a bar not yet measured
      // never divides by its zero width. On a refusal the handle stays held where it was dropped.
      if (onDrop(end < width ? (duration * end) / width : duration)) setHeld(null);
    },
  });

  return (
    <View
      testID="seek-bar"
      style={styles.bar}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <View style={styles.track}>
        <View style={[styles.fill, { width: position, backgroundColor: color }]} />
      </View>
      <View testID="seek-handle" style={[styles.touch, { left: position }]} {...drag}>
        <View style={[styles.handle, { backgroundColor: color }]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flex: 1, height: 28, marginRight: 10 },
  track: { position: 'absolute', top: 14, left: 0, right: 0, height: 1, backgroundColor: '#333' },
  fill: { height: 1 },
  touch: {
    ...ownTouches,
    position: 'absolute',
    width: 28,
    height: 28,
    marginLeft: -8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  handle: { width: 12, height: 12, borderRadius: 6 },
});
