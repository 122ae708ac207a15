/*
 * Renders filter entries as rows of one fixed height and lets the parent scroll to a row by its
 * index. Which rows are current or checked is asked of the parent at each render, and taps go back
 * to it as indexes, so the list holds no choice of its own. The fixed height is what makes jumps
 * to rows not yet drawn possible.
 */
import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { FlatList, type ImageSourcePropType, StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

import type { FilterEntry } from './entries';
import { TintedPicture } from './TintedPicture';

export type ChoiceListHandle = {
  /** Brings a row into view without animation: to the top (0), the middle (0.5) or the bottom (1). */
  show(index: number, position: number): void;
};

type Props = {
  entries: readonly FilterEntry[];
  rowHeight: number;
  /** Room that `separator` takes under each row. */
  separatorHeight?: number;
  separator?: (entry: FilterEntry) => ReactNode;
  background: string;
  fontSize: number;
  selectItemColor: string;
  checkImage?: ImageSourcePropType;
  /**
   * More than this may be styled as chosen: a current row without a check gets the grey ground
   * instead.
   */
  isCurrent(index: number): boolean;
  /** Whether a current row shows the check mark; the others stand out by a grey background. */
  isChecked(index: number): boolean;
  onPress(index: number): void;
  ref?: Ref<ChoiceListHandle>;
};

/** One column of a filter panel. */
export function ChoiceList({ entries, rowHeight, separatorHeight = 0, ref, ...look }: Props) {
  const list = useRef<FlatList<FilterEntry>>(null);
  // Without a dependency list the handle is renewed at each render, so `show` checks against the
  // entries now displayed.
  useImperativeHandle(ref, () => ({
    show(index, position) {
      // `scrollToIndex` throws for an index out of range, so one like -1, or any in an empty list,
      // is ignored.
      if (!entries[index]) return;
      list.current?.scrollToIndex({ index, viewPosition: position, animated: false });
    },
  }));
  // Must equal the real height of a row, since the scroll offsets are computed from it. With rows
  // of 44 and a separator of 1 it is 45, and row 10 starts at 450.
  const length = rowHeight + separatorHeight;
  const row = ({ item, index }: { item: FilterEntry; index: number }) => {
    const current = look.isCurrent(index);
    // `isChecked` is consulted for current rows only, so it needn't rule out the others.
    const checked = current && look.isChecked(index);
    return (
      <View style={{ height: length }}>
        <ZVTouchableOpacity
          accessibilityRole="button"
          aria-selected={current}
          activeOpacity={1}
          style={[styles.row, { height: rowHeight }, current && !checked && styles.group]}
          onPress={() => look.onPress(index)}
        >
          <Text
            numberOfLines={1}
            style={[
              styles.text,
              { fontSize: look.fontSize, color: current ? look.selectItemColor : 'black' },
            ]}
          >
            {item.text}
          </Text>
          {checked && (
            <TintedPicture
              source={look.checkImage}
              icon="check"
              size={16}
              color={look.selectItemColor}
            />
          )}
        </ZVTouchableOpacity>
        <View pointerEvents="none" style={styles.separator}>
          {look.separator?.(item)}
        </View>
      </View>
    );
  };
  // `extraData` makes the rows redraw when the choice changes but `entries` doesn't; `look` is a
  // new object at each render. `getItemLayout` spares the list from measuring, so it can jump
  // straight to a distant row.
  return (
    <FlatList
      ref={list}
      style={{ backgroundColor: look.background }}
      data={entries}
      extraData={look}
      initialNumToRender={13}
      keyboardShouldPersistTaps="handled"
      keyExtractor={(_, index) => String(index)}
      getItemLayout={(_, index) => ({ length, offset: length * index, index })}
      showsVerticalScrollIndicator={false}
      renderItem={row}
    />
  );
}

/**
 * The separator lies over the bottom of the row's box and doesn't add to its height. If it is
 * taller than `separatorHeight` it covers part of the row, but touches still pass through it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 15 },
  group: { backgroundColor: '#EFEFEF' },
  text: { flex: 1 },
  separator: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
