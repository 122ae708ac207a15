/*
 * Draws a bar with a search button, the host's content below it and, while open, a two-level list
 * over that content. The host opens the panel through the ref; a choice, the cover's `onClose` or
 * the ref closes it. A choice is stored as a pair of indexes, and the change of that pair is what
 * sends the matching entries to `reloadAction`. The field is no input: pressing it just calls
 * `toSearchAction`.
 */
import { type ReactNode, type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

import { type FilterEntry, FIRST, NONE, type Pair } from './entries';
import { panelMaxHeight } from './SearchBarFrame';
import { chosen, type MenuQuery } from './SearchMenuBase';
import { PanelCover } from './PanelCover';
import { TwoLevelList } from './TwoLevelList';

/** The bar itself has no control for its panel: the host opens and closes it. */
export type SearchMenuBarViewHandle = { openMenu(): void; closeMenu(): void };

type Props = {
  ref?: Ref<SearchMenuBarViewHandle>;
  /** The content under the bar, which the panel drops over. */
  children?: ReactNode;
  searchBarHeight?: number;
  searchBarBottomMargin?: number;
  iconSize?: number;
  searchInputBgColor?: string;
  placeholder?: string;
  selectItemColor?: string;
  menuData?: readonly FilterEntry[];
  /** The category and the value that are chosen at first. */
  checkIndexArr?: Pair;
  /**
   * This and `menuShrinkRate` are not used here directly; they reach `panelMaxHeight` through the
   * spread of `props`.
   */
  containerHeight?: number;
  menuShrinkRate?: number;
  showLeftPanel?: boolean;
  showRightPanel?: boolean;
  toSearchAction?(): void;
  menuOpenAction?(): void;
  menuCloseAction?(): void;
  /** Told the choice when the bar is first drawn, and after each change. */
  reloadAction?(selection: MenuQuery<FilterEntry>): void;
};

/**
 * Goes into the limit of the panel's height and not into the rows, which `TwoLevelList` draws at
 * its default of 44. Eight categories thus pass 360 to `panelMaxHeight`, while their rows take
 * 352.
 */
const ROW_HEIGHT = 45;

/** A blue bar that leads to the search, over content that a panel of categories can cover. */
export function SearchMenuBarView({
  ref,
  searchBarHeight = 55,
  searchBarBottomMargin = 10,
  searchInputBgColor = '#efefef',
  placeholder = '请输入想搜索的内容',
  selectItemColor = 'red',
  menuData = [],
  checkIndexArr = FIRST,
  ...props
}: Props) {
  const [isOpen, setOpen] = useState(false);
  // Starts from `checkIndexArr` and does not follow later changes of that prop.
  const [pair, setPair] = useState(checkIndexArr);
  // The group whose values are on show before one is chosen. It is kept apart from `pair`, so
  // looking around in the groups reports nothing to the host.
  const [lookingInto, lookInto] = useState(NONE);

  // As an effect event it reads the newest `menuData` and callback without depending on them, so
  // new menu data alone causes no report. For the pair [1, 2] with a group at 1, `left` is entry 1
  // and `right` its value 2. The keyword is always empty, since nothing can be typed here.
  const reload = useEffectEvent(() => props.reloadAction?.({ keyword: '', ...chosen(menuData, pair) }));
  // Compares the pair by identity. The list hands over a new array for each choice, so choosing
  // the same entry again reports again.
  useEffect(() => reload(), [pair]);

  // Does not check whether the panel is open already, so `menuOpenAction` runs on each call.
  const openMenu = () => {
    Keyboard.dismiss();
    props.menuOpenAction?.();
    setOpen(true);
  };
  // Shared by the ref, the cover and a choice, so `menuCloseAction` runs in all three cases.
  // Dropping the group looked into makes the next opening start from the actual choice.
  const closeMenu = () => {
    Keyboard.dismiss();
    lookInto(NONE);
    props.menuCloseAction?.();
    setOpen(false);
  };
  // Without a dependency list the handle is renewed after each render, which keeps its functions
  // on the current props.
  useImperativeHandle(ref, () => ({ openMenu, closeMenu }));

  // The two bar measures are added again after `...props` because destructuring took them out of
  // it. With the defaults the cover begins at 55 + 10 = 65.
  return (
    <View style={styles.area}>
      <View style={[styles.bar, { height: searchBarHeight }]}>
        {props.showLeftPanel && <Text style={styles.brand}>泽沃</Text>}
        <ZVTouchableOpacity
          accessibilityRole="search"
          activeOpacity={1}
          style={[styles.field, { backgroundColor: searchInputBgColor }]}
          onPress={props.toSearchAction}
        >
          <Icon name="search" size={props.iconSize ?? 16} color="#999999" />
          <Text numberOfLines={1} style={styles.hint}>
            {placeholder}
          </Text>
        </ZVTouchableOpacity>
        {props.showRightPanel && (
          <View style={styles.publish}>
            <Icon name="compose" size={22} color="white" strokeWidth={1.6} />
            <Text style={styles.publishText}>发布</Text>
          </View>
        )}
      </View>
      {props.children}
      {isOpen && (
        <PanelCover top={searchBarHeight + searchBarBottomMargin} dim={0.3} fade={300} onClose={closeMenu}>
          <TwoLevelList
            entries={menuData}
            pair={pair}
            lookingInto={lookingInto}
            onLookInto={lookInto}
            onChoose={(choice) => {
              // Closing comes first, so the host hears `menuCloseAction` before `reloadAction`,
              // which waits for the effect after the next render.
              closeMenu();
              setPair(choice);
            }}
            selectItemColor={selectItemColor}
            maxHeight={panelMaxHeight(ROW_HEIGHT * menuData.length, { ...props, searchBarHeight, searchBarBottomMargin })}
          />
        </PanelCover>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  bar: { paddingHorizontal: 12, flexDirection: 'row', alignItems: 'center', gap: 10, backgroundColor: '#3A8CFD' },
  brand: { fontSize: 18, fontWeight: 'bold', color: 'white' },
  field: {
    flex: 1,
    height: 34,
    paddingHorizontal: 12,
    borderRadius: 17,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
  },
  hint: { flexShrink: 1, fontSize: 14, color: '#999999' },
  publish: { alignItems: 'center' },
  publishText: { fontSize: 10, color: 'white' },
});
