/*
 * Draws one right as a tile with its name and, if wanted, a price and a mark. It holds no state:
 * the parent says whether it is chosen, and a tap hands the item back.
 */
import { StyleSheet, View } from 'react-native';

import { RadioMark } from '@/components/icons/RadioMark';
import { gridNameSize } from '@/components/text/gridNameSize';
import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';

import type { RightsItem } from './RightsChoice';

/**
 * Counted in characters. A longer name starts from size 12 instead of 14, but only where a price
 * shares the tile.
 */
const LONG_NAME = 6;
/** For a name, of the screen's width. */
const ROOM = 0.22;
const GOLD = '#C8963E';

/**
 * onPress receives the item, so one function can serve all tiles of a grid.
 */
type Props = {
  item: RightsItem;
  isChosen: boolean;
  showsPrice: boolean;
  showsMark: boolean;
  onPress(item: RightsItem): void;
};

/** A right to tap on; three stand in a row. */
export function RightsTile({ item, isChosen, showsPrice, showsMark, onPress }: Props) {
  const { name, price } = item;
  // The role is a checkbox because several rights can be chosen at once. Without a price the least
  // height grows with globals.font. The room for the name is a share of the screen: at a width of
  // 375 it is 0.22 × 375 = 82.5. A missing price leaves the bare currency sign, while a price of 0
  // is shown as 0.
  return (
    <ZVTouchableOpacity
      accessibilityRole="checkbox"
      aria-checked={isChosen}
      activeOpacity={0.8}
      style={[styles.tile, { minHeight: showsPrice ? 64 : 44 + 3 * globals.font }, isChosen && styles.chosen]}
      onPress={() => onPress(item)}
    >
      <Text style={[styles.name, { fontSize: gridNameSize(showsPrice && name.length > LONG_NAME ? 12 : 14, ROOM * globals.__ScreenWidth__) }]}>{name}</Text>
      {showsPrice && <PriceText style={styles.price}>{`¥ ${price ?? ''}`}</PriceText>}
      {showsMark && (
        <View style={styles.mark}>
          <RadioMark on={isChosen} color={GOLD} offColor="#D8D8D8" size={14} />
        </View>
      )}
    </ZVTouchableOpacity>
  );
}

/**
 * The mark is positioned absolutely, so showing or hiding it doesn't move the name and the price.
 */
const styles = StyleSheet.create({
  tile: {
    width: '31.3%',
    paddingHorizontal: 6,
    paddingVertical: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '#EAEAEA',
    borderRadius: 6,
    backgroundColor: 'white',
  },
  chosen: { borderColor: GOLD, backgroundColor: '#FFF8EA' },
  name: { textAlign: 'center', color: '#333333' },
  price: { marginTop: 4, fontSize: 12, color: '#9A7433' },
  mark: { position: 'absolute', right: 3, bottom: 3 },
});
