import { Image, type ImageSourcePropType, StyleSheet, type TextStyle, View } from 'react-native';

import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { openHistory } from '@/services/quotes/openHistory';
import { getPriceColor, PRICE_PALETTES } from '@/services/values/priceColors';
import elementSign from '@imgs/elementPrice.png';
import referenceSign from '@imgs/referencePrice.png';

import type { ReferencePrice } from './channelParts';

const { red, gray } = PRICE_PALETTES.references;

/** The colours of a price and of its change; a price that holds is black. */
export function referenceColors(uad: ReferencePrice['uad']): { price: string; change: string } {
  const change = getPriceColor(uad, PRICE_PALETTES.references);
  return { price: change === gray ? 'black' : change, change };
}

type Column = { title: string; field: keyof ReferencePrice; share: number; align?: TextStyle['textAlign'] };

const GRADES: Column[] = [
  { title: '牌号名称', field: 'name', share: 1.5 },
  { title: '价格', field: 'priceStr', share: 1 },
  { title: '涨跌', field: 'uad', share: 1 },
  { title: '票税', field: 'tax', share: 1 },
  { title: '日期', field: 'dateTime', share: 1 },
];

const ELEMENTS: Column[] = [
  { title: '', field: 'shortName', share: 1.2, align: 'left' },
  { title: '', field: 'priceStr', share: 2 },
  { title: '', field: 'uad', share: 1 },
  { title: '', field: 'dateTime', share: 1, align: 'right' },
];

type RowProps = {
  row: ReferencePrice;
  columns: readonly Column[];
  look: TextStyle;
};

function Row({ row, columns, look }: RowProps) {
  const { price, change } = referenceColors(row.uad);
  const colors: Partial<Record<keyof ReferencePrice, string>> = {
    priceStr: price,
    uad: change,
    dateTime: row.dateTime?.includes(':') ? red : 'black',
  };
  return columns.map(({ field, share, align = 'center' }) => (
    <PriceText key={field} style={[look, { flex: share, textAlign: align, color: colors[field] ?? 'black' }]}>
      {row[field]}
    </PriceText>
  ));
}

function Title({ sign, text }: { sign: ImageSourcePropType; text: string }) {
  return (
    <View style={styles.title}>
      <Image source={sign} style={styles.sign} />
      <Text style={styles.titleText}>{text}</Text>
    </View>
  );
}

const open = (row: ReferencePrice, item = row.name) =>
  openHistory({ id: row.pid, item, price: row.priceStr, uad: row.uad });

/** What alloy grades cost, as the service sees it. */
export function renderZelvoPrice(rows: readonly ReferencePrice[]) {
  return (
    <View testID="reference-prices">
      <Title sign={referenceSign} text="泽沃参考价" />
      <View style={[styles.line, styles.head]}>
        {GRADES.map(({ title, share }) => (
          <Text key={title} style={[styles.text, { flex: share }]}>
            {title}
          </Text>
        ))}
      </View>
      {rows.map((row, index) => (
        <ZVTouchableOpacity key={index} activeOpacity={0.7} style={[styles.line, styles.ruled]} onPress={() => open(row)}>
          <Row row={row} columns={GRADES} look={styles.text} />
        </ZVTouchableOpacity>
      ))}
    </View>
  );
}

/** What the elements in alloys cost. */
export function renderElementPrice(rows: readonly ReferencePrice[]) {
  return (
    <View testID="element-prices">
      <Title sign={elementSign} text="元素价格参考" />
      {rows.map((row, index) => (
        <ZVTouchableOpacity
          key={index}
          activeOpacity={0.7}
          style={styles.element}
          onPress={() => open(row, row.shortName)}
        >
          <Row row={row} columns={ELEMENTS} look={styles.elementText} />
        </ZVTouchableOpacity>
      ))}
    </View>
  );
}

const rule = { borderColor: '#D8D8D8' };

const styles = StyleSheet.create({
  title: { padding: 10, flexDirection: 'row', alignItems: 'center' },
  sign: { width: 23, height: 23, borderRadius: 5, marginRight: 6 },
  titleText: { fontSize: 16, fontWeight: '500', color: 'black' },
  line: { minHeight: 40, paddingHorizontal: 4, flexDirection: 'row', alignItems: 'baseline', paddingVertical: 10, columnGap: 4 },
  head: { backgroundColor: '#eeeeee' },
  ruled: { ...rule, borderTopWidth: StyleSheet.hairlineWidth },
  text: { fontSize: 15, textAlign: 'center', color: 'black' },
  element: {
    ...rule,
    marginHorizontal: 10,
    paddingVertical: 15,
    flexDirection: 'row',
    alignItems: 'baseline',
    columnGap: 4,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  elementText: { fontSize: 16 },
});
