/*
 * Draws slices as wedges of a disc or ring and tells of the one that was tapped. The wedges are
 * laid out anew on each draw, a tap is matched against them by wedgeAt, and the name found is the
 * only state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { globals } from '@/base/globals';

import { Shape, Surface } from './drawing';
import { pieLayout, type PieSlice, wedgeAt } from './pieLayout';

type Props = {
  series?: readonly PieSlice[] | null;
  height?: number;
  width?: number;
  /** Draws a ring in place of a disc. */
  isBar?: boolean;
};

const SHADE = 'rgba(0, 0, 0, 0.5)';

/** The shares of a whole; a tap on one tells its name, value and share. */
export function PieChart({ series, height = 220, width = globals.__ScreenWidth__ - 20, isBar = false }: Props) {
  // A name instead of an index lets the choice follow its slice when the order changes, and lapse
  // when no wedge bears it.
  const [chosen, setChosen] = useState<string | null>(null);
  // This return stands after useState, since React needs the same hooks on every draw.
  if (!series?.length) return null;

  // Shared by pieLayout and wedgeAt, so that drawing and hit test agree on size and shape.
  const input = { series, width, height, isRing: isBar };
  const wedges = pieLayout(input);
  const told = chosen === null ? undefined : wedges.find(({ name }) => name === chosen);
  // A tap that matches no wedge clears the choice. The shade is drawn before the wedges, which
  // cover the inner half of its stroke and leave a rim of about 3.
  return (
    <View
      testID="pie-chart"
      style={{ width, height }}
      onStartShouldSetResponder={() => true}
      onResponderRelease={({ nativeEvent: { locationX, locationY } }) =>
        setChosen(wedges[wedgeAt(locationX, locationY, wedges, input)]?.name ?? null)
      }
    >
      <View style={styles.drawing}>
        <Surface width={width} height={height}>
          {told && <Shape d={told.d} stroke={SHADE} strokeWidth={6} opacity={0.4} />}
          {wedges.map(({ d, color }, order) => (
            <Shape key={order} d={d} fill={color} />
          ))}
        </Surface>
        {told && (
          <View testID="pie-tooltip" style={[styles.tooltip, { left: width * 0.2 }]}>
            <Text style={styles.text}>{`${told.name}: ${told.value} (${told.share})`}</Text>
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  drawing: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  tooltip: {
    position: 'absolute',
    top: 0,
    padding: 8,
    borderRadius: 4,
    backgroundColor: 'rgba(255,255,255,0.96)',
    boxShadow: '0 1px 6px rgba(0,0,0,0.25)',
  },
  text: { fontSize: 12, color: '#666666' },
});
