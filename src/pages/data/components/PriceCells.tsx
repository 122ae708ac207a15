/*
 * Lays out price cells in two columns, each with place and time above, price and change in the
 * middle, and a second figure below. The cells come in finished and in order; a tap hands the
 * whole cell back through onPress, so the parent decides where it leads.
 */
import { StyleSheet, View } from 'react-native';

import { cellShare } from '@/components/grid/cells';
import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { changeInWords } from '@/services/values/changeTexts';
import { getPriceColor } from '@/services/values/priceColors';

import type { PriceCell } from '../dataHub';

/**
 * Each productID must occur once, as it is the React key of its cell.
 */
type Props = { cells: readonly PriceCell[]; onPress(cell: PriceCell): void };

/** The prices of the day, two to a row. */
export function PriceCells({ cells, onPress }: Props) {
  return (
    <View style={styles.grid}>
      {cells.map((cell, index) => {
        // One colour serves the time, the price and the change, so they can't disagree. It is
        // taken from uad as it came, whereas the words for the change get 0 when uad is null or
        // empty.
        const color = getPriceColor(cell.uad);
        // Odd indexes stand on the right and draw the line between the columns: of three cells
        // only index 1 has it, and index 2 stands alone on the left.
        return (
          <ZVTouchableOpacity
            key={cell.productID}
            testID="price-cell"
            accessibilityRole="button"
            activeOpacity={0.7}
            style={[styles.cell, index % 2 > 0 && styles.divided]}
            onPress={() => onPress(cell)}
          >
            <View style={styles.ends}>
              <Text style={styles.text}>{cell.city}</Text>
              <PriceText oneLine style={[styles.time, { color }]}>
                {cell.dataTime}
              </PriceText>
            </View>
            <View style={styles.middle}>
              <PriceText oneLine style={[styles.price, { color }]}>
                {cell.priceStr}
              </PriceText>
              <PriceText oneLine style={[styles.change, { color }]}>
                {changeInWords(cell.uad || 0)}
              </PriceText>
            </View>
            <View style={styles.ends}>
              <Text numberOfLines={1} style={styles.text}>
                {cell.diffName}
              </Text>
              <Text style={styles.time}>{cell.propValueStr}</Text>
            </View>
          </ZVTouchableOpacity>
        );
      })}
    </View>
  );
}

/**
 * The width of half a row and the index % 2 test both assume two columns, so another number of
 * columns means changing both. In a narrow cell the place name shrinks, while the time keeps its
 * width.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', backgroundColor: 'white' },
  cell: {
    width: cellShare(2),
    minHeight: 80,
    justifyContent: 'space-between',
    padding: 6,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: '#d8d8d8',
  },
  divided: { borderLeftWidth: StyleSheet.hairlineWidth },
  ends: { flexDirection: 'row', justifyContent: 'space-between', gap: 6 },
  middle: { flexDirection: 'row', justifyContent: 'center', alignItems: 'baseline', gap: 4 },
  text: { flexShrink: 1, fontSize: 13, color: 'gray' },
  time: { flexShrink: 0, fontSize: 13, color: 'gray' },
  price: { fontSize: 22, fontWeight: 'bold' },
  change: { fontSize: 16, fontWeight: 'bold' },
});
