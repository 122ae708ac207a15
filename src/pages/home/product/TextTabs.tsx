import { StyleSheet, type ViewStyle } from 'react-native';

import { TabStrip } from '@/components/tabs/TabStrip';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

import type { NewsCategory, PriceGroup } from './channelParts';

type Props<Tab> = {
  data: readonly Tab[];
  selectedIndex?: number;
  onClick(index: number): void;
};

type Look<Tab> = { labelOf(tab: Tab): string | null | undefined; frame: ViewStyle };

/** A row of words, the chosen one in blue. */
function TextTabs<Tab>({ data, selectedIndex = 0, onClick, labelOf, frame }: Props<Tab> & Look<Tab>) {
  return (
    <TabStrip selected={selectedIndex} alignsLeft style={[styles.strip, frame]} contentStyle={styles.tabs}>
      {data.map((tab, index) => (
        <ZVTouchableOpacity
          key={index}
          role="tab"
          aria-selected={index === selectedIndex}
          hitSlop={10}
          onPress={() => onClick(index)}
        >
          <Text style={[styles.text, index === selectedIndex && styles.selected]}>{labelOf(tab)}</Text>
        </ZVTouchableOpacity>
      ))}
    </TabStrip>
  );
}

/** The categories that a channel's news can be read by. */
export function NewsNavTabsView(props: Props<NewsCategory>) {
  return <TextTabs {...props} labelOf={({ category }) => category} frame={styles.news} />;
}

/** The varieties whose prices a channel shows by region. */
export function TopDataTabsView(props: Props<PriceGroup>) {
  return <TextTabs {...props} labelOf={({ mobileVarietyNew }) => mobileVarietyNew?.name} frame={styles.regions} />;
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, backgroundColor: 'white' },
  news: { height: 40, marginHorizontal: 10, borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: '#D8D8D8' },
  regions: { height: 50, borderWidth: 5, borderColor: '#F4F4F4' },
  tabs: { gap: 20, alignItems: 'center' },
  text: { fontSize: 16, fontWeight: 'bold', color: 'black' },
  selected: { color: '#3675FC' },
});
