/*
 * Lets a finger drag a button about within the area of its parent. The drag is created once and
 * keeps its place outside React's state: moves go straight to an animated value, so dragging draws
 * no component anew. The layout of the area tells how much room there is.
 */
import { type ReactNode, useState } from 'react';
import { Animated, PanResponder, StyleSheet, View } from 'react-native';

import { ownTouches } from '@/native/input/ownTouches';

import { ZVTouchableOpacity } from './ZVTouchableOpacity';

type Props = {
  size: number;
  label: string;
  testID?: string;
  /** Out of sight, the button keeps its place. */
  isHidden?: boolean;
  /** The button's picture. */
  children: ReactNode;
  onPress(): void;
};

type Place = { x: number; y: number };

const MARGIN = 5;
const SLOP = 6;
/**
 * Keeps an offset from the lower right between 2 * MARGIN - room and 0. With a room of 300, -400
 * becomes -290, which leaves the margin of 5 at the far side too. With a room below 10 the result
 * is 0.
 */
const within = (value: number, room: number) => Math.min(0, Math.max(value, Math.min(0, 2 * MARGIN - room)));

/** Where the button stands against its first place, and what moves it. */
function createDrag() {
  const place = new Animated.ValueXY();
  let room: Place = { x: 0, y: 0 };
  let start: Place = { x: 0, y: 0 };
  let now: Place = start;
  // A gesture counts dx and dy from where the finger began, so the end of one drag has to become
  // the start of the next.
  const stay = () => (start = now);
  const { panHandlers } = PanResponder.create({
    // Up to SLOP the touch stays a press of the inner button; beyond it the drag takes the touch
    // from that button, which capturing makes possible.
    onMoveShouldSetPanResponderCapture: (_event, { dx, dy }) => Math.hypot(dx, dy) > SLOP,
    onPanResponderTerminationRequest: () => false,
    onPanResponderMove: (_event, { dx, dy }) => {
      now = { x: within(start.x + dx, room.x), y: within(start.y + dy, room.y) };
      place.setValue(now);
    },
    onPanResponderRelease: stay,
    onPanResponderTerminate: stay,
  });
  return { place, panHandlers, setRoom: (next: Place) => (room = next) };
}

/** A button over its parent's content. It starts at the lower right, and stays inside wherever it is dragged to. */
export function DraggableButton({ size, label, testID, isHidden, children, onPress }: Props) {
  const [{ place, panHandlers, setRoom }] = useState(createDrag);
  return (
    <View
      style={[styles.area, isHidden && styles.hidden]}
      onLayout={({ nativeEvent: { layout } }) =>
        setRoom({ x: layout.width - size, y: layout.height - size })
      }
    >
      <Animated.View
        {...panHandlers}
        style={[styles.button, { width: size, height: size, transform: place.getTranslateTransform() }]}
      >
        <ZVTouchableOpacity
          testID={testID}
          accessibilityRole="button"
          accessibilityLabel={label}
          style={styles.fill}
          onPress={onPress}
        >
          {children}
        </ZVTouchableOpacity>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  button: { ...ownTouches, position: 'absolute', right: MARGIN, bottom: MARGIN },
  hidden: { opacity: 0, pointerEvents: 'none' },
  fill: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
