import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { TabStrip } from '@/components/tabs/TabStrip';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

type Props = { array: readonly string[]; selected: number; callback(index: number): void; onFavourites(): void };

/** Categories to choose from, and the way to the favourites. */
export function CategoryFilterBar({ array, selected, callback, onFavourites }: Props) {
  return (
    <View style={styles.bar}>
      <TabStrip selected={selected} style={styles.strip} contentStyle={styles.tabs}>
        {array.map((label, index) => (
          <ZVTouchableOpacity
            key={label}
            role="tab"
            aria-selected={index === selected}
            style={styles.tab}
            onPress={() => callback(index)}
          >
            <Text style={[styles.text, index === selected && styles.chosen]}>{label}</Text>
          </ZVTouchableOpacity>
        ))}
      </TabStrip>
      <ZVTouchableOpacity accessibilityRole="button" accessibilityLabel="收藏" style={styles.tab} onPress={onFavourites}>
        <Icon name="star" size={20} color="#F49A22" />
      </ZVTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#d8d8d8',
    backgroundColor: 'white',
  },
  strip: { flex: 1 },
  tabs: { alignItems: 'center' },
  tab: { minHeight: 40, paddingHorizontal: 12, justifyContent: 'center' },
  text: { fontSize: 15, color: '#454545' },
  chosen: { color: 'red' },
});
