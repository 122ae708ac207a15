/*
 * Draws what stands above the offers: two tables of purchase requests, a row of product tabs, a
 * row of sizes and the description of the chosen size. It keeps no state of its own. The choice
 * comes in as positions, and a tap goes back out as a position through one of two callbacks, so
 * the look changes only when the owner passes new props.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { CachedImage } from '@/components/images/CachedImage';
import { LineView } from '@/components/lines/LineView';
import { PriceTableView } from '@/components/table/PriceTableView';
import { SectionTitleRow } from '@/components/text/SectionTitleRow';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { HttpUtils } from '@/services/http/HttpUtils';
import { listOf } from '@/services/http/paging';
import { getImageUrl } from '@/services/images/images';
import { toPelko } from '@/services/sharing/handOffs';
import { textOf } from '@/services/values/texts';
import { globals } from '@/base/globals';

import type { EquipmentDemandRow, EquipmentIndex, EquipmentProduct, EquipmentProductValue } from './equipment';
import { ScrollingRow } from './ScrollingRow';

/**
 * The rows come unchecked from the reply and pass through listOf before the table gets them. A tap
 * opens the quote page with the id of the row, not its position.
 */
function DemandTable({ rows }: { rows: unknown }) {
  return (
    <PriceTableView
      data={listOf<EquipmentDemandRow>(rows)}
      headers={['地区', '需求', '状态']}
      itemKeys={['province+city', 'note', 'status']}
      flexArr={[1, 3, 1]}
      colorRule={[1, '#454545']}
      rowBgColor="#F4F8F9"
      tableItemClick={({ id }) => HttpUtils.navigate('EquipmentQuotePricePage', { id })}
    />
  );
}

type Props = {
  data: EquipmentIndex;
  tabIndex: number;
  /** None before a size was tapped; the first one then looks chosen. */
  productValueIndex: number | null;
  /**
   * Gets the position in the products of the data, as tabIndex does, not the id of the product.
   */
  onProduct(index: number): void;
  onProductValue(index: number): void;
};

/** Purchase requests, and the choice of what the list below offers. */
export function IndexHeader({ data, tabIndex, productValueIndex, onProduct, onProductValue }: Props) {
  const color = globals.__NAV_BAR_BG_COLOR__;
  const values = listOf<EquipmentProductValue>(data.productValues);
  // For looks only: with null the first chip is marked, yet the owner still holds null. Tapping
  // that chip reports 0, which is a choice in its own right.
  const chosenValue = productValueIndex ?? 0;
  // With no sizes there is nothing at position 0, so the description is undefined and its line is
  // left out below.
  const description = values[chosenValue]?.description;
  return (
    <View>
      <SectionTitleRow tag="新废钢设备采购" callback={() => toPelko('equipment_index')} />
      <DemandTable rows={data.equipment} />
      <SectionTitleRow tag="二手设备采购" callback={() => toPelko('ManuArtifactIndex')} />
      <DemandTable rows={data.secondEquipment} />
      <ScrollingRow selected={tabIndex}>
        {listOf<EquipmentProduct>(data.products).map(({ name, pic }, index) => {
          const isChosen = index === tabIndex;
          // Tabs that are not chosen keep a white border of the same width, so that the text does
          // not shift when the choice moves. With tabIndex 2 the third tab alone gets the coloured
          // one.
          return (
            <ZVTouchableOpacity
              key={index}
              role="tab"
              aria-selected={isChosen}
              style={[styles.tab, { borderBottomColor: isChosen ? color : 'white' }]}
              onPress={() => onProduct(index)}
            >
              <CachedImage source={{ uri: getImageUrl(20, 20, textOf(pic)) }} style={styles.icon} />
              <Text style={[styles.tabText, isChosen && { fontWeight: 'bold', color }]}>{name}</Text>
            </ZVTouchableOpacity>
          );
        })}
      </ScrollingRow>
      <LineView height={StyleSheet.hairlineWidth} color={colors.line} />
      <ScrollingRow selected={chosenValue}>
        {values.map(({ productValue }, index) => {
          // Compared with the position that falls back to 0, not with the prop, so that one chip
          // is marked even before a tap.
          const isChosen = index === chosenValue;
          return (
            <ZVTouchableOpacity
              key={index}
              accessibilityRole="radio"
              aria-checked={isChosen}
              hitSlop={8}
              style={[styles.chip, isChosen && { borderColor: color, backgroundColor: colors.accentGround }]}
              onPress={() => onProductValue(index)}
            >
              <Text style={[styles.chipText, isChosen && { color }]}>{productValue}</Text>
            </ZVTouchableOpacity>
          );
        })}
      </ScrollingRow>
      {description ? <Text style={styles.description}>{description}</Text> : null}
    </View>
  );
}

/**
 * The heights of tabs and chips are minimums, which lets them grow with larger text.
 */
const styles = StyleSheet.create({
  tab: { minHeight: 50, paddingHorizontal: 6, alignItems: 'center', justifyContent: 'center', borderBottomWidth: 1.5 },
  icon: { width: 20, height: 20 },
  tabText: { fontSize: 14, color: 'black' },
  chip: { minHeight: 30, paddingHorizontal: 12, justifyContent: 'center', borderWidth: 1, borderColor: colors.line, borderRadius: 4 },
  chipText: { fontSize: 14, color: colors.text },
  description: { paddingHorizontal: 10, paddingBottom: 10, fontSize: 14, color: colors.alert },
});
