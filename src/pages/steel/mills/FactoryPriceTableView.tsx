import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { priceColor } from '@/services/CommonUtils';

import { type Example, examplesOf, sizeLines } from './examples';
import type { FactoryPriceRow } from './mill';
import { BORDERED, GREY, MillTableHead } from './MillTableHead';

type Props = {
  data: readonly FactoryPriceRow[];
  /** The material whose row stands out. */
  showName?: string;
  onPress(row: FactoryPriceRow): void;
  openDetails(row: FactoryPriceRow, example: Example): void;
};

const HEADERS = ['料型', '价格(元)', '尺寸要求(mm)', '典型举例'];

/** What a mill pays for each material, in which sizes, with examples. */
export function FactoryPriceTableView({ data, showName, onPress, openDetails }: Props) {
  return (
    <View>
      <MillTableHead titles={HEADERS} columns={COLUMNS} backgroundColor="white" />
      {data.map((row, index) => (
        <ZVTouchableOpacity
          key={index}
          testID="mill-price"
          activeOpacity={0.7}
          style={[styles.row, row.name === showName && styles.wanted]}
          onPress={() => onPress(row)}
        >
          <View style={[styles.cell, COLUMNS[0]]}>
            <Text style={styles.text}>{row.name}</Text>
          </View>
          <View style={[styles.cell, COLUMNS[1]]}>
            <PriceText style={[styles.text, priceColor(row.uad)]}>{row.priceStr}</PriceText>
            <PriceText style={[styles.change, priceColor(row.uad)]}>{row.uad}</PriceText>
          </View>
          <View style={[styles.lines, COLUMNS[2]]}>
            {sizeLines(row).map((text, line) => (
              <View key={line} style={[styles.line, line > 0 && styles.separated]}>
                <PriceText style={styles.size}>{text}</PriceText>
              </View>
            ))}
          </View>
          <View style={[styles.lines, COLUMNS[3]]}>
            {examplesOf(row).map((example, line) => (
              <ZVTouchableOpacity
                key={line}
                accessibilityRole="button"
                style={[styles.line, styles.example, line > 0 && styles.separated]}
                onPress={() => openDetails(row, example)}
              >
                <Text numberOfLines={1} style={styles.exampleText}>
                  {example.text}
                </Text>
                <Icon name="chevron-down" size={15} color="#808080" />
              </ZVTouchableOpacity>
            ))}
          </View>
        </ZVTouchableOpacity>
      ))}
    </View>
  );
}

const COLUMNS = [{ flex: 1.5 }, { flex: 1.5, ...BORDERED }, { flex: 1.9, ...BORDERED }, { flex: 2.6, ...BORDERED }];

const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    flexDirection: 'row',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: GREY,
    backgroundColor: 'white',
  },
  wanted: { backgroundColor: '#c0d5f0' },
  cell: { paddingVertical: 4, alignItems: 'center', justifyContent: 'center' },
  text: { paddingHorizontal: 4, fontSize: 15, textAlign: 'center', color: '#454545' },
  change: { fontSize: 13 },
  lines: { flexBasis: 0 },
  line: { flex: 1, minHeight: 36, padding: 3, alignItems: 'center', justifyContent: 'center' },
  separated: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: GREY },
  // Without its own limit a long size would rather leave the cell than break.
  size: { maxWidth: '100%', fontSize: 12, textAlign: 'center', color: '#454545' },
  example: { flexDirection: 'row', gap: 2 },
  exampleText: { flexShrink: 1, maxWidth: 120, fontSize: 13, color: '#454545' },
});
