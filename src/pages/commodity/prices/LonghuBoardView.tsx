import { StyleSheet, View } from 'react-native';

import { cellShare } from '@/components/grid/cells';
import { Icon } from '@/components/icons/Icon';
import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { listOf } from '@/services/http/paging';
import type { QuoteCard } from '@/services/links/productAction';
import { getPriceColor, PRICE_PALETTES } from '@/services/values/priceColors';
import { globals } from '@/base/globals';

/** A price that moved. */
export type Mover = QuoteCard & {
  avg?: string | number | null;
  /** The change, as a number or in words. */
  uad?: string | number | null;
  dataTime?: string | null;
};

type Props = {
  title: string;
  data?: readonly Mover[] | null;
  itemClick(mover: Mover): void;
};

const MARGIN = 15;

/** The change with its sign; "-" for none and for changes in words, which their colour tells. */
export function changeText(uad: Mover['uad']): string {
  const change = Number(uad);
  if (change > 0) return `+${String(uad).replace('+', '')}`;
  return change < 0 ? String(uad) : '-';
}

/** A card with the prices of one board, as high as these need it. */
export function LonghuBoardView({ title, data, itemClick }: Props) {
  const screenWidth = globals.__ScreenWidth__;
  const size = { width: Math.floor(screenWidth - 2 * MARGIN), minHeight: Math.floor((screenWidth * 360) / 690) };
  return (
    <View testID="movers-board" style={[styles.card, size]}>
      <View style={styles.head}>
        <DoubleArrow name="chevron-right" />
        <Text style={styles.title}>{title}</Text>
        <DoubleArrow name="chevron-left" />
      </View>
      <View style={styles.movers}>
        {listOf<Mover>(data).map((mover, index) => (
          <MoverCell key={index} mover={mover} onPress={() => itemClick(mover)} />
        ))}
      </View>
    </View>
  );
}

function DoubleArrow({ name }: { name: 'chevron-left' | 'chevron-right' }) {
  return (
    <View style={styles.arrows}>
      <Icon name={name} size={10} color="#3675FC" />
      <Icon name={name} size={10} color="#3675FC" />
    </View>
  );
}

function MoverCell({ mover, onPress }: { mover: Mover; onPress(): void }) {
  const color = getPriceColor(mover.uad, PRICE_PALETTES.cards);
  return (
    <ZVTouchableOpacity testID="mover" activeOpacity={0.7} style={styles.mover} onPress={onPress}>
      <Text numberOfLines={2} style={styles.name}>
        {mover.name}
      </Text>
      <PriceText style={[styles.price, { color }]}>{mover.avg}</PriceText>
      <PriceText style={[styles.change, { color }]}>{changeText(mover.uad)}</PriceText>
      <PriceText style={styles.time}>{`更新时间：${mover.dataTime ?? ''}`}</PriceText>
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    marginLeft: MARGIN,
    paddingVertical: 12,
    borderRadius: 6,
    backgroundColor: 'white',
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.08)',
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  arrows: { flexDirection: 'row' },
  title: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: '#333333' },
  movers: { flexGrow: 1, flexDirection: 'row', flexWrap: 'wrap', alignContent: 'center' },
  // Three stand side by side.
  mover: { width: cellShare(3), paddingHorizontal: 4, paddingTop: 12, alignItems: 'center', gap: 4 },
  name: { fontSize: 16, fontWeight: 'bold', textAlign: 'center', color: '#333333' },
  price: { fontSize: 18, fontWeight: 'bold' },
  change: { fontSize: 14 },
  time: { fontSize: 14, textAlign: 'center', color: '#979797' },
});
