import { StyleSheet, View } from 'react-native';

import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import type { PriceRow } from '@/services/quotes/quote';
import { getPriceColor } from '@/services/values/priceColors';

export type AlloyPrice = PriceRow & {
  /** Whether the price holds the tax. */
  tax?: string | null;
};

type Props = { data: AlloyPrice; onClick(row: AlloyPrice): void };

/** What a grade of alloy scrap costs in one place. */
export function AlloyPriceRowView({ data, onClick }: Props) {
  const { originPlace, diffName, priceStr, uad, tax, dateTime } = data;
  const color = getPriceColor(uad);
  return (
    <ZVTouchableOpacity testID="alloy-price" activeOpacity={0.7} style={styles.card} onPress={() => onClick(data)}>
      <View style={styles.line}>
        <Text style={styles.name}>{`${originPlace ?? ''} ${diffName ?? ''}`}</Text>
        <PriceText style={[styles.price, { color }]}>{priceStr}</PriceText>
        <PriceText style={[styles.price, { color }]}>{uad}</PriceText>
      </View>
      <View style={styles.line}>
        <Text style={[styles.small, styles.tax]}>{tax}</Text>
        <Text style={[styles.small, dateTime?.includes(':') && styles.today]}>{dateTime}</Text>
      </View>
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { padding: 12, gap: 8, borderRadius: 6, backgroundColor: 'white' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flex: 1, fontSize: 16, fontWeight: 'bold', color: '#333333' },
  price: { fontSize: 14 },
  small: { fontSize: 12, color: '#AAAAAA' },
  tax: { flex: 1 },
  today: { color: 'red' },
});
