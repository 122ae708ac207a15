/*
 * Turns sideways dragging of a speaker icon into a volume from 0 to 1, reported at each move. The
 * handle's place is kept here in layout units, with the full track of 150 standing for full
 * volume.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { ownTouches } from '@/native/input/ownTouches';

import { clamp } from '../formatTime';
import { useDrag } from './useDrag';

const TRACK = 150;

type Props = {
  volume: number;
  onChange(volume: number): void;
  onDragStart(): void;
  onDrop(): void;
};

export function VolumeSlider({ volume, onChange, onDragStart, onDrop }: Props) {
  // Taken from volume at mounting only; afterwards the drag alone moves the handle, so it can
  // stand beyond the point of full volume.
  const [position, setPosition] = useState(volume * TRACK);
  const [origin, setOrigin] = useState(position);
  const drag = useDrag({
    onStart: () => {
      setOrigin(position);
      onDragStart();
    },
    onMove: (travel) => {
      // From 75, a travel of 30 gives 105 and volume 0.7; a travel of 100 stops at 159 and reports
      // 1.
      const next = clamp(origin + travel, 0, TRACK + 9);
      setPosition(next);
      // The handle may pass the track's end, but no surface plays louder than fully.
      onChange(Math.min(next / TRACK, 1));
    },
    onEnd: onDrop,
  });
  return (
    <View style={styles.slider}>
      <View style={[styles.line, { width: position, backgroundColor: 'white' }]} />
      <View style={[styles.line, styles.rest]} />
      <View testID="volume-handle" style={[styles.handle, { left: position + 7 }]} {...drag}>
        <Icon name="volume" size={20} color="white" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  slider: { width: TRACK, height: 52, marginHorizontal: 20, flexDirection: 'row', alignItems: 'center' },
  line: { height: 1 },
  rest: { flex: 1, marginLeft: 7, backgroundColor: '#333' },
  handle: { ...ownTouches, position: 'absolute', marginLeft: -24, padding: 16 },
});
