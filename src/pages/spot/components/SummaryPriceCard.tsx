/*
 * Lays out a price as a card, with place and specification on the left and price, change and date
 * on the right. One test for a usable price decides both the text and its colour. The card holds
 * no state and hands taps to its parent.
 */
import { StyleSheet, View } from 'react-native';

import { PriceName } from '@/components/text/PriceName';
import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { getTimeColor2 } from '@/services/links/auctionTexts';
import type { PriceRow } from '@/services/quotes/quote';
import { getPriceColor, PRICE_PALETTES } from '@/services/values/priceColors';

/** The latest price of one place. */
export type SummaryPrice = PriceRow & { tax?: string | null };

const COLORS = PRICE_PALETTES.summary;
const NO_PRICE = '-';

export function SummaryPriceCard({ onPress, ...row }: SummaryPrice & { onPress(): void }) {
  // Null, undefined, an empty string and '-' count as having no price.
  const hasPrice = Boolean(row.priceStr) && row.priceStr !== NO_PRICE;
  const change = row.uad ?? '';
  // Without a price the change is gray whatever its direction. A row with '2300' and '+20' reads
  // '2300 +20' in the colour of the change; with '-' it reads '+20' in gray.
  const color = hasPrice ? getPriceColor(row.uad, COLORS) : COLORS.gray;
  return (
    <ZVTouchableOpacity testID="summary-price" activeOpacity={0.7} style={styles.card} onPress={onPress}>
      <View style={styles.left}>
        <PriceName style={styles.place}>{`${row.originPlace ?? ''}  ${row.diffName ?? ''}`}</PriceName>
        <PriceName style={styles.more}>{`${row.tax ?? ''}   ${row.specification ?? ''}`}</PriceName>
      </View>
      <View style={styles.right}>
        <PriceText style={[styles.price, { color }]}>
          {hasPrice ? `${row.priceStr} ${change}` : change}
        </PriceText>
        <Text style={{ fontSize: 13, color: getTimeColor2(row.dateTime) }}>{row.dateTime}</Text>
      </View>
    </ZVTouchableOpacity>
  );
}

/**
 * The two sides share the card's inner width as 6 to 4.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    marginHorizontal: 10,
    marginTop: 8,
    padding: 12,
    borderRadius: 8,
    backgroundColor: 'white',
  },
  left: { flex: 0.6, gap: 6 },
  place: { fontSize: 16, fontWeight: 'bold', color: '#333333' },
  more: { fontSize: 14, color: '#727272' },
  right: { flex: 0.4, alignItems: 'flex-end', gap: 6 },
  price: { fontSize: 16 },
});
