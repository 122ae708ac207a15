/*
 * Lays names out as equally wide pills that wrap into rows, sized from the screen's width rather
 * than the parent's. A tap reports the position in `names`, so equal names stay distinct.
 */
import { StyleSheet, View } from 'react-native';

import { cellWidth } from '@/components/grid/cells';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';

export const CHIP_GAP = 10;
export const CHIPS_A_ROW = 3;

type Props = {
  names: readonly string[];
  height: number;
  background: string;
  color: string;
  fixedSize?: boolean;
  onPress: (index: number) => void;
};

/** Rounded choices in rows of three. */
export function Chips({ names, height, background, color, fixedSize, onPress }: Props) {
  // Three chips need four gaps, one before each and one at the right edge: on a screen 360 wide,
  // 360 - 10 * 4 leaves 320 to share among three. In a narrower parent fewer would fit in a row.
  const width = cellWidth(globals.__ScreenWidth__ - CHIP_GAP * (CHIPS_A_ROW + 1), CHIPS_A_ROW);
  const chip = { width, height, borderRadius: height / 2, backgroundColor: background };
  return (
    <View style={styles.grid}>
      {names.map((name, index) => (
        <ZVTouchableOpacity
          key={index}
          accessibilityRole="button"
          activeOpacity={0.7}
          style={[styles.chip, chip]}
          onPress={() => onPress(index)}
        >
          <Text fixedSize={fixedSize} numberOfLines={1} style={[styles.name, { color }]}>
            {name}
          </Text>
        </ZVTouchableOpacity>
      ))}
    </View>
  );
}

/**
 * The gaps are left and top margins only, so nothing is added below the last row.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  chip: {
    marginLeft: CHIP_GAP,
    marginTop: CHIP_GAP,
    paddingHorizontal: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  name: { fontSize: 14 },
});
