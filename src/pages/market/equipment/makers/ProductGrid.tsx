/*
 * Lays out products as a wrapping grid of five to a line, each cell with a picture above a name.
 * The parent owns the choice: it passes the chosen index, and a press only reports the index of
 * its cell through onPress. One cell width, worked out from the screen, sets the size of the cell,
 * the picture and the name.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { cellWidth } from '@/components/grid/cells';
import { CachedImage } from '@/components/images/CachedImage';
import { FittedText } from '@/components/text/FittedText';
import { gridNameSize } from '@/components/text/gridNameSize';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { getImageUrl } from '@/services/images/images';
import { textOf } from '@/services/values/texts';
import { globals } from '@/base/globals';

import type { EquipmentProduct } from '../equipment';

/**
 * AROUND depends on this count and on the styles: margins of 2 × 15, paddings of 2 × 5 and 2 × 4
 * around each of five cells make 30 + 10 + 40 = 80. With four cells it would be 72.
 */
const A_LINE = 5;
/** What the margins, the paddings and the gaps of a line take. */
const AROUND = 80;
/**
 * Both the height asked of getImageUrl and the height drawn.
 */
const PICTURE = 30;

type Props = { products: EquipmentProduct[]; chosen: number; onPress(index: number): void };

/** The kinds of machines, one of which can be chosen. */
export function ProductGrid({ products, chosen, onPress }: Props) {
  // A screen 375 wide leaves 375 − 80 = 295 for the five cells. Too small an AROUND would push the
  // fifth cell onto the next line.
  const width = cellWidth(globals.__ScreenWidth__ - AROUND, A_LINE);
  return (
    <View style={styles.box}>
      {products.map(({ name, pic }, index) => {
        // The choice goes by position, so a reordered products list needs a matching chosen from
        // the parent.
        const isChosen = index === chosen;
        return (
          <ZVTouchableOpacity
            key={index}
            testID="equipment-product"
            accessibilityRole="radio"
            aria-checked={isChosen}
            activeOpacity={0.7}
            style={[styles.cell, { width }, isChosen && styles.chosen]}
            onPress={() => onPress(index)}
          >
            <CachedImage
              source={{ uri: getImageUrl(width, PICTURE, textOf(pic)) }}
              resizeMode="contain"
              style={{ width: width - 10, height: PICTURE }}
            />
            <FittedText style={[styles.name, { fontSize: gridNameSize(12, width) }, isChosen && styles.chosenName]}>
              {name}
            </FittedText>
          </ZVTouchableOpacity>
        );
      })}
    </View>
  );
}

/**
 * chosen changes only colours and keeps the border's width, so the grid doesn't shift when the
 * choice moves.
 */
const styles = StyleSheet.create({
  box: {
    marginHorizontal: 15,
    marginBottom: 10,
    padding: 5,
    borderRadius: 10,
    flexDirection: 'row',
    flexWrap: 'wrap',
    backgroundColor: 'white',
  },
  cell: {
    margin: 4,
    paddingVertical: 6,
    borderWidth: 1,
    borderColor: colors.page,
    borderRadius: 6,
    alignItems: 'center',
    gap: 4,
    backgroundColor: colors.page,
  },
  chosen: { borderColor: colors.accent, backgroundColor: 'white' },
  name: { color: colors.text },
  chosenName: { color: colors.accent },
});
