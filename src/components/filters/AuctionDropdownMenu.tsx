import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';

import { ListChoices } from '@/components/list/ListChoices';

import { DropdownHeader, HEADER_HEIGHT, type HeaderLook } from './DropdownHeader';
import { choiceText, type FilterEntry, isGroup, NONE, type Pair } from './entries';
import { PanelCover } from './PanelCover';
import { type ScrollPlan, separatorLine, TwoLevelList } from './TwoLevelList';
import { type DropdownEvents, useDropdown } from './useDropdown';

export type FilterColumn = {
  values: readonly FilterEntry[];
  /** What the header reads while the first entry is chosen, which then stands for no filter and is not marked. */
  caption?: string;
  /** As `caption`, but only until the user chooses, be it the first entry. */
  placeholder?: string;
  [key: string]: unknown;
};

export type DropdownMenuHandle = {
  /** Opens the panel of a column, or closes it when it is the open one. */
  openOrClosePanel(column: number): void;
  /** Puts every column back on its first entry, without calling `handler`. */
  resetSelectIndex(): void;
  /** Chooses without the user; `handler` is called as for a tap. */
  setActivityIndex(column: number, pair: Pair): void;
  closeImmediately(): void;
  /** Puts the other columns back on their first entries; neither closes a panel nor calls `handler`. */
  resetAllBut(column: number): void;
};

type Props = HeaderLook &
  DropdownEvents & {
    data: readonly FilterColumn[];
    /** What is chosen at first in each column. */
    chosen?: readonly Pair[];
    /** False for hosts that draw their own filter buttons and call `openOrClosePanel`. */
    showHeader?: boolean;
    /** Asked at each tap on the header; false leaves the panels as they are. */
    mayOpen?: (column: number) => boolean;
    maxHeight?: number;
    /** The height of a panel without entries. */
    emptyHeight?: number;
    selectItemColor?: string;
    listBGcolor?: string;
    itemFont?: number;
    /** Drawn under each first-level entry that is no group. */
    separateView?: ReactNode;
    checkImage?: ImageSourcePropType;
    /** The content that panels drop over. */
    children?: ReactNode;
    ref?: Ref<DropdownMenuHandle>;
  };

const UNSET: Pair = [NONE, NONE];
const SCROLL: ScrollPlan = { entryAfter: 400, valueAfter: 400, valueAt: 0.5 };

/** A row of filters over a list; each opens a panel with its choices in one or two levels. */
export function AuctionDropdownMenu({ data, showHeader = true, ref, ...props }: Props) {
  const menu = useDropdown(props, props.chosen);
  const { activityIndex, lookingInto } = menu;
  useImperativeHandle(ref, () => ({
    openOrClosePanel: menu.openOrClosePanel,
    setActivityIndex: menu.setActivityIndex,
    resetSelectIndex: () => data.length > 0 && menu.resetSelectIndex(),
    closeImmediately: menu.closeImmediately,
    resetAllBut: menu.resetAllBut,
  }));

  /** What stands in the header in place of a choice, if anything. */
  const standIn = (column: number) => {
    const { caption, placeholder } = data[column];
    const pair = menu.pairs[column];
    if (!pair) return caption || placeholder;
    return pair[0] <= 0 ? caption : undefined;
  };
  const labels = data.map(
    ({ values }, column) =>
      standIn(column) || choiceText(values, menu.pairOf(column), column === activityIndex ? lookingInto : NONE),
  );
  const press = (column: number) => {
    if (props.mayOpen?.(column) !== false) menu.openOrClosePanel(column);
  };
  const { separateView = separatorLine() } = props;
  return (
    <View style={styles.menu}>
      {showHeader && (
        <DropdownHeader
          {...props}
          labels={labels}
          openColumn={activityIndex}
          onPress={press}
        />
      )}
      <ListChoices value={menu.choices}>
        <View style={styles.menu}>{props.children}</View>
      </ListChoices>
      {data[activityIndex] && (
        <PanelCover
          key={activityIndex}
          top={showHeader ? HEADER_HEIGHT : StyleSheet.hairlineWidth}
          dim={0.4}
          onClose={menu.closeImmediately}
        >
          <TwoLevelList
            entries={data[activityIndex].values}
            pair={standIn(activityIndex) ? UNSET : menu.pairOf(activityIndex)}
            lookingInto={lookingInto}
            onLookInto={menu.lookInto}
            onChoose={(pair) => menu.setActivityIndex(activityIndex, pair)}
            maxHeight={props.maxHeight}
            emptyHeight={props.emptyHeight}
            separator={(entry) => !isGroup(entry) && separateView}
            selectItemColor={props.selectItemColor}
            listBGcolor={props.listBGcolor}
            itemFont={props.itemFont}
            checkImage={props.checkImage}
            scroll={SCROLL}
          />
        </PanelCover>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ menu: { flex: 1 } });
