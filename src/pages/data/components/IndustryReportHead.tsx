/*
 * Draws the top of an industry report: comparison bars, a grid of quote cards for each group, and
 * a row of tabs. The layout follows from looksOf(pid), while the report only fills it in, so both
 * have to belong to the same industry. Nothing is remembered here: a tap on a tab goes out through
 * onTab, and the highlight moves once the parent passes the new name back as tab.
 */
import { StyleSheet, View } from 'react-native';

import type { QuoteItem } from '@/components/quote/QuoteCard';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

import { type IndustryReport, looksOf } from '../industryReport';
import { CompareBarView } from './CompareBarView';
import { ProductGridSection } from './ProductGridSection';

type Props = {
  /**
   * Compared as text in looksOf, so 20 and '20' give the same layout.
   */
  pid: unknown;
  report: IndustryReport;
  /**
   * Has to equal a name from looksOf; with another one no tab is highlighted.
   */
  tab: string;
  onTab(tab: string): void;
  onCard(card: QuoteItem): void;
};

/** The figures of an industry, over the tabs of what is written about it. */
export function IndustryReportHead({ pid, report, tab, onTab, onCard }: Props) {
  // The group names double as fields of the report, so a new one needs a CardGroup there too. For
  // pid 20 there are no bars and a single tab.
  const { tabs, groups, comparesStocks } = looksOf(pid);
  const { sdContrast, stockContrast } = report;
  return (
    <View style={styles.head}>
      {comparesStocks && (
        <>
          <CompareBarView
            title={sdContrast?.name}
            leftText="供应"
            leftValue={sdContrast?.supply}
            rightText="需求"
            rightValue={sdContrast?.demand}
          />
          <CompareBarView
            title={stockContrast?.name}
            leftText="本周库存"
            leftValue={stockContrast?.stock}
            rightText="上周库存"
            rightValue={stockContrast?.lastStock}
          />
        </>
      )}
      <View style={styles.gap} />
      {groups.map((group) => (
        <ProductGridSection key={group} title={report[group]?.name} data={report[group]?.list} itemClick={onCard} />
      ))}
      <View role="tablist" style={styles.tabs}>
        {tabs.map((name) => (
          <ZVTouchableOpacity key={name} role="tab" aria-selected={name === tab} activeOpacity={1} onPress={() => onTab(name)}>
            <Text fixedSize style={[styles.tab, name === tab && styles.chosen]}>
              {name}
            </Text>
            <View style={[styles.line, name === tab && styles.chosenLine]} />
          </ZVTouchableOpacity>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { backgroundColor: '#F7F7F8' },
  gap: { height: 20 },
  tabs: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 10,
    padding: 10,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#E5E5E5',
    backgroundColor: 'white',
  },
  tab: { fontSize: 16, color: 'black' },
  chosen: { fontSize: 18, fontWeight: 'bold' },
  line: { width: 60, height: 4, marginTop: 3, borderRadius: 3, backgroundColor: '#f9f9f9' },
  chosenLine: { backgroundColor: '#1675fe' },
});
