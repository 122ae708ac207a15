import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';

import { choiceText, type FilterEntry, FIRST, isGroup, NONE, type Pair } from './entries';
import {
  SearchBarFrame,
  type PanelHeightSettings,
  panelMaxHeight,
  type SearchBarSettings,
} from './SearchBarFrame';
import { TwoLevelList } from './TwoLevelList';

/** What the host filters by; `left` and `right` are whole entries of its menu data. */
export type MenuQuery<Entry> = { keyword: string; left?: Entry; right?: FilterEntry };

export type SearchMenuBarHandle = { resetCheckIndexArray(pair: Pair): void };

export type MenuBarSettings<Entry> = SearchBarSettings &
  PanelHeightSettings & {
    reloadAction?: (query: MenuQuery<Entry>) => void;
    /** True for a list in two levels, false for a grid. */
    isTwoLevelListView?: boolean;
    checkIndexArr?: Pair;
    arrowImgColor?: string;
    selectItemColor?: string;
    listItemHeight?: number;
  };

type Props<Entry> = MenuBarSettings<Entry> & {
  menuData?: readonly Entry[];
  onRef?: (handle: SearchMenuBarHandle) => void;
  /** Label in place of the choice in the two-level list. */
  label?: string;
  grid: (close: () => void) => ReactNode;
};

/**
 * The search bar whose filter is a two-level list or a grid. It hands over a query whenever the
 * keyword or the choice settles, which they never do while the field has the focus.
 */
export function SearchMenuBase<Entry extends object>({
  menuData = [],
  isTwoLevelListView = true,
  reloadAction,
  onRef,
  ...props
}: Props<Entry>) {
  const [keyword, setKeyword] = useState('');
  const [focused, setFocused] = useState(false);
  const [pair, setPair] = useState<Pair>(props.checkIndexArr ?? FIRST);
  const [lookingInto, lookInto] = useState(NONE);
  const entries = isTwoLevelListView ? (menuData as unknown as readonly FilterEntry[]) : [];

  const reload = useEffectEvent(() => reloadAction?.({ keyword, ...chosen(menuData, pair) }));
  useEffect(() => {
    if (!focused) reload();
  }, [keyword, focused, pair]);

  const handOver = useEffectEvent(() =>
    onRef?.({
      resetCheckIndexArray: (next) =>
        setPair((old) => (old[0] === next[0] && old[1] === next[1] ? old : next)),
    }),
  );
  useEffect(() => {
    // What the host's function returns is not for React.
    handOver();
  }, []);

  const list = (close: () => void) => (
    <TwoLevelList
      entries={entries}
      pair={pair}
      lookingInto={lookingInto}
      onLookInto={lookInto}
      onChoose={(choice) => {
        close();
        setPair(choice);
      }}
      rowHeight={props.listItemHeight}
      separatorHeight={1}
      selectItemColor={props.selectItemColor}
      maxHeight={panelMaxHeight(((props.listItemHeight ?? 44) + 1) * entries.length, props)}
    />
  );
  return (
    <SearchBarFrame
      {...props}
      keyword={keyword}
      onChangeKeyword={setKeyword}
      onFocusChange={setFocused}
      label={
        menuData.length > 0 ? (props.label ?? choiceText(entries, pair, lookingInto)) : undefined
      }
      menuCloseAction={() => {
        lookInto(NONE);
        props.menuCloseAction?.();
      }}
      panel={isTwoLevelListView ? list : props.grid}
    />
  );
}

export function chosen<Entry>(entries: readonly Entry[], [left, right]: Pair): Omit<MenuQuery<Entry>, 'keyword'> {
  if (!entries.length) return {};
  const entry = entries[left] as Entry & FilterEntry;
  if (right === NONE || !isGroup(entry)) return { left: entry };
  return { left: entry, right: entry.values?.[right] };
}
