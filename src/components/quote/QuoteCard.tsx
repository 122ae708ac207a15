import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { PriceName } from '@/components/text/PriceName';
import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { MORE_TEXT } from '@/services/links/productAction';
import { getPriceColor, PRICE_PALETTES } from '@/services/values/priceColors';
import { globals } from '@/base/globals';

export type QuoteItem = {
  name?: string;
  avg?: string | number | null;
  /** The change, and the same in percent. */
  uad?: string | number | null;
  uadRange?: string | number | null;
  dataTime?: string | null;
  pid?: string | number | null;
};

export type QuoteCardOptions<Item> = {
  itemWidth: number;
  itemHeight: number;
  /** Space on the card's left. */
  marginWidth?: number;
  itemClick?(item: Item, index: number): void;
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  showBottomLine?: boolean;
};

const MORE_GROUND = '#E1EBFF';

const change = (value: QuoteItem['uad'], unit: string, none: string) => {
  const amount = Number(value);
  if (amount > 0) return `+${String(value).replace('+', '')}${unit}`;
  return amount < 0 ? `${value}${unit}` : none;
};

type Props<Item> = QuoteCardOptions<Item> & { item: Item; index: number };

/** A product's price and change on a ground that tells a rise from a fall. */
export function QuoteCard<Item extends QuoteItem>({ item, index, itemClick, ...look }: Props<Item>) {
  const { itemWidth: width, itemHeight: height, marginWidth: marginLeft, showBottomLine } = look;
  const isMore = item.name === MORE_TEXT;
  const backgroundColor = isMore ? MORE_GROUND : getPriceColor(item.uad, PRICE_PALETTES.cardsGround);
  const color = isMore ? 'white' : getPriceColor(item.uad, PRICE_PALETTES.cards);
  return (
    <ZVTouchableOpacity
      testID="quote-card"
      activeOpacity={itemClick ? 0.9 : 1}
      style={[{ width, height, marginLeft }, look.containerStyle]}
      onPress={itemClick && (() => itemClick(item, index))}
    >
      <View style={[styles.card, Boolean(item.dataTime) && styles.fullCard, { backgroundColor }, look.style]}>
        {isMore ? <Text style={styles.more}>{MORE_TEXT}</Text> : <Figures item={item} color={color} />}
      </View>
      {showBottomLine && <View style={[styles.line, { backgroundColor: color }]} />}
    </ZVTouchableOpacity>
  );
}

function Figures({ item, color }: { item: QuoteItem; color: string }) {
  return (
    <>
      <PriceName style={[styles.name, globals.__IS_ANDROID__ && styles.androidName]}>{item.name}</PriceName>
      <PriceText oneLine style={[styles.price, { color }]}>
        {item.avg}
      </PriceText>
      <View style={styles.changes}>
        <PriceText oneLine style={[styles.change, { color }]}>{change(item.uad, '', '-')}</PriceText>
        <PriceText oneLine style={[styles.change, { color }]}>{change(item.uadRange, '%', '稳')}</PriceText>
      </View>
      {item.dataTime ? <Text fixedSize numberOfLines={1} style={styles.time}>{`更新时间：${item.dataTime}`}</Text> : null}
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 4,
    borderTopLeftRadius: 3,
    borderTopRightRadius: 3,
  },
  fullCard: { paddingVertical: 0 },
  more: {
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 3,
    overflow: 'hidden',
    fontSize: 14,
    color: 'white',
    backgroundColor: '#0E6CFC',
  },
  // The card's height is fixed: larger texts must not push one another out of it.
  name: { flexShrink: 0, fontSize: 14, lineHeight: 18, fontWeight: 'bold', color: 'black' },
  androidName: { lineHeight: 20 },
  price: { flexShrink: 0, fontSize: 18, lineHeight: 21, fontWeight: 'bold' },
  changes: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    gap: 4,
    paddingHorizontal: 8,
  },
  change: { fontSize: 12, lineHeight: 15 },
  time: { flexShrink: 0, fontSize: 12, lineHeight: 14, textAlign: 'center', color: '#979797' },
  line: { height: 2 },
});
