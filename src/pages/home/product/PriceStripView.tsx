import { ScrollView, StyleSheet, View } from 'react-native';

import { PriceName } from '@/components/text/PriceName';
import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { priceColor, uadFormatTxt } from '@/services/CommonUtils';
import { listOf } from '@/services/http/paging';
import { globals } from '@/base/globals';

import type { PriceGroup, PriceLine } from './channelParts';

type Props = {
  data: readonly PriceGroup[];
  edgeMargin?: number;
  itemClickAction(card: PriceGroup, index: number): void;
};

/** With less, a name beside its price and change would be cut. */
const NARROWEST = 150;

/** Two cards and a part of the third are in view, unless the reader's letters need more room. */
export function priceCardSize(screenWidth: number, edgeMargin = 10) {
  const width = (screenWidth - 2 * edgeMargin - 20) / 2.2;
  return {
    width: Math.max(width, NARROWEST + 8 * globals.font),
    height: width * (globals.__IS_ANDROID__ ? 0.78 : 0.8) + 3 * globals.font,
  };
}

/** Small tables of places and prices, one card for each variety. */
export function PriceStripView({ data, edgeMargin = 10, itemClickAction }: Props) {
  const size = priceCardSize(globals.__ScreenWidth__, edgeMargin);
  return (
    <ScrollView
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      style={[styles.strip, { marginHorizontal: edgeMargin }]}
      contentContainerStyle={styles.cards}
    >
      {data.map((card, index) => (
        <ZVTouchableOpacity
          key={index}
          testID="price-card"
          activeOpacity={0.7}
          style={[styles.card, size]}
          onPress={() => itemClickAction(card, index)}
        >
          <View style={styles.band}>
            <Text numberOfLines={1} style={styles.name}>
              {card.mobileVarietyNew?.name}
            </Text>
          </View>
          <View style={styles.lines}>
            {listOf<PriceLine>(card.data).map((line, place) => (
              <Line key={place} {...line} />
            ))}
          </View>
        </ZVTouchableOpacity>
      ))}
    </ScrollView>
  );
}

function Line({ place, priceStr, uad }: PriceLine) {
  return (
    <View style={styles.line}>
      <PriceName style={[styles.text, styles.place]}>{place}</PriceName>
      <PriceText oneLine style={[styles.text, styles.price]}>
        {priceStr}
      </PriceText>
      <PriceText oneLine style={[styles.text, styles.change, priceColor(uad)]}>
        {uadFormatTxt(uad)}
      </PriceText>
    </View>
  );
}

const BLUE = '#1C7FFE';

const styles = StyleSheet.create({
  strip: { marginTop: 10 },
  cards: { gap: 8 },
  card: { borderWidth: 1, borderColor: BLUE, borderRadius: 8, overflow: 'hidden' },
  band: { height: '25%', alignItems: 'center', justifyContent: 'center', backgroundColor: BLUE },
  name: { fontSize: 14, color: 'white' },
  lines: { flex: 1, justifyContent: 'space-evenly' },
  line: { flexDirection: 'row', paddingHorizontal: 8 },
  place: { flex: 1, textAlign: 'left' },
  price: { marginHorizontal: 6 },
  change: { minWidth: 30 },
  text: { fontSize: 13, lineHeight: 18, textAlign: 'center', color: '#333333' },
});
