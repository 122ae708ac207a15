/*
 * Supplies `SearchMenuBase` with one flat grid of chips and remembers the index of the chosen one,
 * from which the bar's label is read. A press stores the index, closes the panel and calls
 * `itemClick`; the base's own pair stays as it was.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { CHIP_GAP, Chips, CHIPS_A_ROW } from './Chips';
import type { FilterEntry } from './entries';
import { panelMaxHeight } from './SearchBarFrame';
import { type MenuBarSettings, SearchMenuBase, type SearchMenuBarHandle } from './SearchMenuBase';

export type GridItem = { pid: number | string; name: string };

type Entry = FilterEntry | GridItem;

type Props = MenuBarSettings<Entry> & {
  menuData?: readonly Entry[];
  /** The grid item that is chosen at first. */
  itemSelectedIndex?: number;
  itemClick?: (pid: GridItem['pid'], name: string, index: number) => void;
  onRef?: (handle: SearchMenuBarHandle) => void;
};

/** A search bar over a list, with a filter at its left end once it has menu data. */
export function SearchMenuBar({ itemSelectedIndex = 0, itemClick, searchInputBgColor = '#F4F4F4', ...props }: Props) {
  // `itemSelectedIndex` counts for the first render only; a later change of the prop does not move
  // the choice.
  const [selected, select] = useState(itemSelectedIndex);
  const { menuData = [], isTwoLevelListView = true, listItemHeight = 44 } = props;
  const items = isTwoLevelListView ? [] : (menuData as readonly GridItem[]);
  // A started row counts as a full one, so one item more than `CHIPS_A_ROW` makes two rows.
  const rows = Math.ceil(items.length / CHIPS_A_ROW);
  // One gap goes with each row and one more is added at the end: two rows of the default 44 come
  // to 90 plus three gaps. `panelMaxHeight` turns this into the limit of the scroll view.
  const content = Math.ceil((listItemHeight + 1 + CHIP_GAP) * rows) + CHIP_GAP;

  const grid = (close: () => void) => (
    <ScrollView keyboardShouldPersistTaps="handled" style={[styles.panel, { maxHeight: panelMaxHeight(content, props) }]}>
      <Chips
        fixedSize
        names={items.map(({ name }) => name)}
        height={listItemHeight}
        background="#F2F2F2"
        color="#7A7A7A"
        onPress={(index) => {
          select(index);
          close();
          itemClick?.(items[index].pid, items[index].name, index);
        }}
      />
    </ScrollView>
  );
  // An undefined label lets the base show the choice of its two-level list. In grid mode an index
  // beyond the items gives an empty label, which the base keeps because it is not undefined.
  return (
    <SearchMenuBase
      {...props}
      searchInputBgColor={searchInputBgColor}
      label={isTwoLevelListView ? undefined : (items[selected]?.name ?? '')}
      grid={grid}
    />
  );
}

const styles = StyleSheet.create({
  panel: { flexGrow: 0, flexShrink: 1, paddingBottom: CHIP_GAP, backgroundColor: 'white' },
});
