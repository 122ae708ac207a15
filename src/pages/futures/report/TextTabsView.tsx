import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

type Tab<Value> = { title: string; value: Value };
type Props<Value> = { tabs: readonly Tab<Value>[]; value: Value; onChange(tab: Tab<Value>, index: number): void };

/** A pill with a few words in it, one of them chosen. */
export const TextTabsView = <Value,>({ tabs, value, onChange }: Props<Value>) => (
  <View role="tablist" style={styles.pill}>
    {tabs.map((tab, index) => (
      <ZVTouchableOpacity
        key={tab.title}
        role="tab"
        aria-selected={tab.value === value}
        style={[styles.tab, tab.value === value && styles.chosen]}
        onPress={() => onChange(tab, index)}
      >
        <Text style={[styles.title, tab.value === value && styles.chosenTitle]}>{tab.title}</Text>
      </ZVTouchableOpacity>
    ))}
  </View>
);

const styles = StyleSheet.create({
  pill: { flexDirection: 'row', alignSelf: 'center', padding: 3, borderRadius: 20, backgroundColor: '#dce0e6' },
  tab: { paddingHorizontal: 12, paddingVertical: 5, borderRadius: 18 },
  chosen: { backgroundColor: 'white' },
  title: { fontSize: 14, color: '#999999' },
  chosenTitle: { color: '#4a4a4a' },
});
