/*
 * Renders one offer as a card in three parts: the mill with its place, the dimensions that
 * dimensionsOf joins, and the price above the distance. It keeps no state, and what is missing is
 * left out or shown as blank text.
 */
import { StyleSheet, View } from 'react-native';

import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

import { dimensionsOf, type MillOffer } from '../ranking';

/** What a mill pays for a material of a certain size. */
export function MillOfferRow({ onPress, ...offer }: MillOffer & { onPress?(): void }) {
  // Price and distance are tested for truthiness: a priceStr of null, '' or '-' draws no price,
  // and a dist of null, '' or the number 0 draws no distance.
  const { factoryName, province, city, priceStr, dist } = offer;
  // Without an onPress the card is disabled, so it serves as a plain row too.
  return (
    <ZVTouchableOpacity testID="mill-offer" activeOpacity={0.8} disabled={!onPress} style={styles.card} onPress={onPress}>
      <View style={styles.mill}>
        <Text numberOfLines={2} style={styles.name}>
          {factoryName}
        </Text>
        <Text style={styles.quiet}>{`${province ?? ''}  ${city ?? ''}`}</Text>
      </View>
      <PriceText style={styles.size}>{dimensionsOf(offer)}</PriceText>
      <View style={styles.end}>
        {priceStr && priceStr !== '-' ? <PriceText style={styles.price}>{`¥${priceStr}`}</PriceText> : null}
        {dist ? <Text style={styles.quiet}>{`${dist}km`}</Text> : null}
      </View>
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 10,
    marginTop: 10,
    padding: 12,
    borderRadius: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    backgroundColor: 'white',
  },
  mill: { width: 110, gap: 4 },
  name: { fontSize: 14, fontWeight: 'bold', color: '#333333' },
  quiet: { fontSize: 12, color: '#808080' },
  size: { flex: 1, fontSize: 13, fontWeight: 'bold', textAlign: 'center', color: '#454545' },
  end: { alignItems: 'flex-end', gap: 4 },
  price: { fontSize: 16, fontWeight: 'bold', color: '#F45548' },
});
