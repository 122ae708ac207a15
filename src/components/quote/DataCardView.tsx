import { StyleSheet, View } from 'react-native';

import { CachedImage } from '@/components/images/CachedImage';
import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import type { DataSeries } from '@/services/quotes/dataSeries';
import { isToday } from '@/services/values/dates';
import { getPriceColor, PRICE_PALETTES } from '@/services/values/priceColors';
import { textOf } from '@/services/values/texts';
import { newTimeColor } from '@/services/values/timeColors';

const LOOKS = {
  /** A card of its own in a grid or a strip, always as high as its neighbours. */
  data: { palette: PRICE_PALETTES.standard, isOfToday: newTimeColor, isFixed: true },
  /** Side by side with the next in the strips of the home tab. */
  home: { palette: PRICE_PALETTES.industry, isOfToday: isToday, isFixed: false },
};

/** The figure in a text, whole, or the text where it has none, such as "***" for a closed one. */
export function figureOf(text: DataSeries['priceStr']): string {
  const whole = textOf(text);
  const [figure = whole] = /[+-]?\d[\d,.]*(--?\d[\d,.]*)?/.exec(whole) ?? [];
  return figure;
}

type Props = { card: DataSeries; width: number; look?: keyof typeof LOOKS; onPress(): void };

export function DataCardView({ card, width, look = 'data', onPress }: Props) {
  const { palette, isOfToday, isFixed } = LOOKS[look];
  const color = getPriceColor(card.uad, palette);
  const height = card.barChart ? 150 : 100;
  return (
    <ZVTouchableOpacity
      testID="data-card"
      activeOpacity={0.9}
      style={[styles.card, { width }, isFixed ? [styles.single, { height }] : styles.joined]}
      onPress={onPress}
    >
      <Text fixedSize={isFixed} numberOfLines={2} style={styles.name}>
        {card.shortName}
      </Text>
      <Text fixedSize={isFixed} style={[styles.date, isOfToday(card.dateTime) && styles.today]}>
        {card.dateTime}
      </Text>
      <View style={styles.sum}>
        <PriceText oneLine fixedSize={isFixed} style={[styles.figure, { color }]}>
          {figureOf(card.priceStr)}
        </PriceText>
        <Text fixedSize={isFixed} style={[styles.unit, { color }]}>
          {card.unit}
        </Text>
      </View>
      {card.barChart ? (
        <CachedImage source={{ uri: card.barChart }} resizeMode="contain" style={{ width: width - 2, height: 40 }} />
      ) : null}
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 6, backgroundColor: 'white' },
  single: { justifyContent: 'center', borderRadius: 5 },
  joined: {
    justifyContent: 'space-between',
    paddingVertical: 10,
    borderRightWidth: 1,
    borderRightColor: '#F4F4F4',
  },
  name: { paddingHorizontal: 4, fontSize: 14, lineHeight: 18, fontWeight: 'bold', textAlign: 'center', color: '#222222' },
  date: { fontSize: 12, textAlign: 'center', color: '#666666' },
  today: { color: 'red' },
  sum: { maxWidth: '100%', paddingHorizontal: 4, flexDirection: 'row', alignItems: 'baseline' },
  figure: { fontSize: 18, fontWeight: 'bold' },
  unit: { flexShrink: 0, fontSize: 12 },
});
