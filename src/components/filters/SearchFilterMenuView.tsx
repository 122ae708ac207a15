/*
 * Supplies `SearchMenuBase` with a panel of brand chips, one group under each heading and a chip
 * for "全部" on top. The base owns the keyword, the focus and its own pair of indexes; this
 * component holds just the label. A pressed chip changes the label, closes the panel and goes to
 * `itemClick`. It does not touch the base's pair, so a brand does not by itself set off
 * `reloadAction`.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { isIphoneX } from '@/services/device/device';
import { globals } from '@/base/globals';

import { Chips } from './Chips';
import type { FilterEntry } from './entries';
import { type MenuBarSettings, SearchMenuBase } from './SearchMenuBase';

export type Brand = { id: number | string; brandName: string };
export type BrandGroup = { key: string; data: readonly Brand[] };

type Entry = FilterEntry | BrandGroup;

type Props = MenuBarSettings<Entry> & {
  menuData?: readonly Entry[];
  /** Called with three empty texts for "全部", else with the brand and its index within its group. */
  itemClick?: (id: Brand['id'], brandName: string, index: number | '') => void;
};

const ALL = '全部';

/** The search bar whose filter is a grid of brands under headings. */
export function SearchFilterMenuView({ itemClick, searchInputBgColor = '#F4F4F4', ...props }: Props) {
  // Holds the chosen name as text, not as a place in the data, so it stays as it is when
  // `menuData` changes.
  const [label, setLabel] = useState(ALL);
  const { menuData = [], isTwoLevelListView = true, listItemHeight = 44 } = props;
  // Brand groups are read only when `isTwoLevelListView` is passed as false. By default it is
  // true, and the base then shows its two-level list and does not use `grid`.
  const groups = isTwoLevelListView ? [] : (menuData as readonly BrandGroup[]);

  const grid = (close: () => void) => {
    // `index` counts within one group: the second brand of the third group gives 1. The "全部" chip
    // passes three empty texts, and its empty name makes the label fall back to `ALL`.
    const choose = (id: Brand['id'], name: string, index: number | '') => {
      setLabel(name || ALL);
      close();
      itemClick?.(id, name, index);
    };
    const look = { height: listItemHeight, background: '#F4F4F4' };
    // Extra room at the end of the scrolled content: 10 + 20 = 30 where `isIphoneX()` holds,
    // otherwise 10. On Android the check is not made at all.
    const bottom = !globals.__IS_ANDROID__ && isIphoneX() ? 20 : 0;
    return (
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.panel} contentContainerStyle={{ paddingBottom: 10 + bottom }}>
        <View style={styles.all}>
          <Chips {...look} fixedSize color="#000" names={[ALL]} onPress={() => choose('', '', '')} />
        </View>
        {groups.map(({ key, data }) => (
          <View key={key}>
            <Text style={styles.heading}>{key}</Text>
            <Chips
              {...look}
              color="#666666"
              names={data.map(({ brandName }) => brandName)}
              onPress={(index) => choose(data[index].id, data[index].brandName, index)}
            />
          </View>
        ))}
      </ScrollView>
    );
  };
  return (
    <SearchMenuBase {...props} searchInputBgColor={searchInputBgColor} label={label} grid={grid} />
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1, backgroundColor: 'white' },
  all: { marginTop: 10 },
  heading: { marginTop: 16, marginLeft: 20, fontSize: 16, color: '#333333' },
});
