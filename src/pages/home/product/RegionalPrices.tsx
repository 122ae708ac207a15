import { ScrollView, StyleSheet, View } from 'react-native';

import { PriceText } from '@/components/text/PriceText';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { listOf } from '@/services/http/paging';
import { getPriceColor, PRICE_PALETTES } from '@/services/values/priceColors';

import type { PriceGroup, PriceLine } from './channelParts';
import { TopDataTabsView } from './ChannelTabs';

type Props = {
  data: readonly PriceGroup[];
  selectedIndex: number;
  onSelect(index: number): void;
  onPress(): void;
};

/** The prices of one variety by region, under the varieties to choose from. */
export function RegionalPrices({ data, selectedIndex, onSelect, onPress }: Props) {
  return (
    <View testID="regional-prices" style={styles.panel}>
      <TopDataTabsView data={data} selectedIndex={selectedIndex} onClick={onSelect} />
      <ScrollView nestedScrollEnabled showsVerticalScrollIndicator={false} style={styles.rows}>
        {listOf<PriceLine>(data[selectedIndex]?.data).map((line, index) => (
          <ZVTouchableOpacity key={index} activeOpacity={0.7} style={styles.row} onPress={onPress}>
            <Line {...line} />
          </ZVTouchableOpacity>
        ))}
      </ScrollView>
    </View>
  );
}

function Line({ place, priceStr, uad, dateTime }: PriceLine) {
  const change = String(uad ?? '');
  const color = getPriceColor(change, PRICE_PALETTES.regions);
  return (
    <>
      <PriceText style={[styles.text, styles.place]}>{place}</PriceText>
      <PriceText style={styles.text}>{priceStr}</PriceText>
      <PriceText style={[styles.text, styles.change, { color }]}>{change.replace(/[涨跌]/g, '')}</PriceText>
      <PriceText style={[styles.text, styles.date]}>{dateTime}</PriceText>
    </>
  );
}

const styles = StyleSheet.create({
  panel: { marginTop: 10, backgroundColor: '#F4F4F4' },
  rows: { height: 85, paddingHorizontal: 10 },
  row: { flexDirection: 'row', paddingVertical: 3, columnGap: 4 },
  text: { flex: 1, fontSize: 16, lineHeight: 22, color: 'black' },
  place: { flex: 1.3 },
  change: { textAlign: 'center' },
  date: { textAlign: 'right' },
});
