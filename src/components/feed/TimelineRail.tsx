import { StyleSheet, View } from 'react-native';

type Props = {
  width: number;
  color: string;
  /** How far the dot's upper edge lies below the row's. */
  above: number;
  /** Starts the line at the dot. */
  isFirst?: boolean;
  /** Ends the line at the dot. */
  isLast?: boolean;
  /** Makes the dot a ring of this colour. */
  ringColor?: string;
  /** The dot's diameter. */
  dotSize?: number;
};

/** The line with a dot that joins the rows of a timeline. */
export function TimelineRail({ width, color, above, isFirst, isLast, ringColor, dotSize = 8 }: Props) {
  const circle = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });
  const line = (hidden?: boolean) => ({ backgroundColor: hidden ? 'transparent' : color });
  return (
    <View style={[styles.rail, { width }]}>
      <View style={[styles.line, { height: above }, line(isFirst)]} />
      <View style={[styles.dot, circle(dotSize), { backgroundColor: ringColor ?? color }]}>
        {ringColor && <View style={[styles.center, circle(dotSize / 2)]} />}
      </View>
      <View style={[styles.line, styles.rest, line(isLast)]} />
    </View>
  );
}

const styles = StyleSheet.create({
  rail: { alignItems: 'center' },
  line: { width: 1 },
  rest: { flex: 1 },
  dot: { alignItems: 'center', justifyContent: 'center' },
  center: { backgroundColor: 'white' },
});
