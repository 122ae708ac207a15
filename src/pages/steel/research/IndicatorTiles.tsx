/*
 * Shows a named group of figures as coloured tiles, each with its name, price and change, and
 * opens a figure's history at a tap. The rows have the same type as those of the indicator table
 * and go to the same `openMemberHistory`, so both views lead to one place.
 */
import { StyleSheet, View } from 'react-native';

import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { getPriceColor, PRICE_PALETTES } from '@/services/values/priceColors';

import type { IndicatorRow } from './IndicatorTable';
import { openMemberHistory } from './openMemberHistory';

type Props = { name: string; data: readonly IndicatorRow[]; pid?: number | string | null };

/** A group of figures, three in a row. */
export function IndicatorTiles({ name, data, pid }: Props) {
  return (
    <View style={styles.group}>
      <Text style={styles.name}>{name}</Text>
      <View style={styles.tiles}>
        {data.map((row, index) => {
          // One value, the change `uad`, picks from two palettes, so the text and the ground
          // behind it move together.
          const color = getPriceColor(row.uad, PRICE_PALETTES.futures);
          const backgroundColor = getPriceColor(row.uad, PRICE_PALETTES.futuresGround);
          return (
            <ZVTouchableOpacity
              key={index}
              testID="indicator-tile"
              activeOpacity={0.7}
              style={[styles.tile, { backgroundColor }]}
              onPress={() => openMemberHistory(row, pid)}
            >
              <Text fixedSize style={[styles.small, { color }]}>
                {row.shortName}
              </Text>
              <PriceText fixedSize style={[styles.price, { color }]}>
                {row.priceStr}
              </PriceText>
              <PriceText fixedSize style={[styles.small, { color }]}>
                {row.uad}
              </PriceText>
            </ZVTouchableOpacity>
          );
        })}
      </View>
    </View>
  );
}

/**
 * Three tiles of 31% take 93% of the row, and the remaining 7% must hold two gaps of 10. In a row
 * 300 wide that is 21 for 20, so three fit; below about 286 the third would wrap.
 */
const styles = StyleSheet.create({
  group: { paddingHorizontal: 10 },
  name: { marginVertical: 10, fontSize: 16, fontWeight: 'bold', color: '#333333' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  tile: { width: '31%', padding: 8, borderRadius: 4, alignItems: 'center', justifyContent: 'center', gap: 4 },
  small: { fontSize: 12, textAlign: 'center' },
  price: { fontSize: 14, fontWeight: 'bold' },
});
