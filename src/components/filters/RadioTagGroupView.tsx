/*
 * Draws items as wrapping pills, marks one as selected and reports taps with the item and its
 * index. The selection is local state: it starts from `checkedIndex`, follows taps at once and is
 * set back when the host changes `checkedIndex` or `reChecked`. Folding shortens what is drawn but
 * leaves the selection alone.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { cellWidth } from '@/components/grid/cells';
import { IconButton } from '@/components/icons/IconButton';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { textOf } from '@/services/values/texts';
import { globals } from '@/base/globals';

type Item = Record<string, any>;

type Props<T extends Item> = {
  data?: readonly T[];
  /** The field of an item that its pill shows. */
  dataKey?: string;
  /**
   * A place in `data`; an index outside it, such as -1, marks no pill.
   */
  checkedIndex?: number;
  /** Any new value applies `checkedIndex` again. */
  reChecked?: unknown;
  /**
   * Called for each tap, also on the selected pill, but not when the props change the selection.
   */
  radioChangeAction?: (item: T, index: number) => void;
  /** Shows the first eight only until the reader unfolds the rest. */
  foldEnable?: boolean;
  /**
   * Read on mounting only, and without effect unless `foldEnable` is set.
   */
  expandAll?: boolean;
  /**
   * The styles for selected and unselected pills replace the built-in ones, while `itemContainer`
   * and `baseItem` are laid over theirs.
   */
  customStyles?: {
    itemContainer?: StyleProp<ViewStyle>;
    baseItem?: StyleProp<ViewStyle>;
    selectedItem?: StyleProp<ViewStyle>;
    unSelectedItem?: StyleProp<ViewStyle>;
    selectedTxt?: StyleProp<TextStyle>;
    unSelectedTxt?: StyleProp<TextStyle>;
  };
};

const SHOWN_WHEN_FOLDED = 8;

/** A choice of one among pills, four to a row where their labels have room. */
export function RadioTagGroupView<T extends Item>({
  data = [],
  dataKey = 'city',
  checkedIndex = 0,
  reChecked,
  foldEnable = false,
  expandAll = false,
  customStyles: custom = {},
  radioChangeAction,
}: Props<T>) {
  const [selected, select] = useState(checkedIndex);
  const [applied, setApplied] = useState({ checkedIndex, reChecked });
  // Comparing during render lets React start over before the old selection is shown, and storing
  // the new pair ends the repetition. After a tap on pill 3, passing `checkedIndex` 0 again
  // changes nothing, but a new `reChecked` returns to 0. The comparison is by identity, so an
  // object created anew in each host render would undo taps.
  if (applied.checkedIndex !== checkedIndex || applied.reChecked !== reChecked) {
    setApplied({ checkedIndex, reChecked });
    select(checkedIndex);
  }

  const [unfolded, setUnfolded] = useState(foldEnable && expandAll);
  // Eight items are shown whole without a button; with nine, the ninth waits for unfolding.
  const folds = foldEnable && data.length > SHOWN_WHEN_FOLDED;
  // The slice starts at 0, so an index in `shown` is also the index in `data`, on which `press`
  // and `selected` rely. A selected pill past the eighth is out of sight while folded.
  const shown = folds && !unfolded ? data.slice(0, SHOWN_WHEN_FOLDED) : data;

  const press = (index: number) => {
    select(index);
    radioChangeAction?.(data[index], index);
  };
  // Larger letters first take up the room beside them, then widen their pill.
  const pill = { minWidth: cellWidth(globals.__ScreenWidth__ - 40, 4), paddingHorizontal: Math.max(1, 6 - globals.font) };
  return (
    <View>
      <View style={[styles.group, custom.itemContainer]}>
        {shown.map((item, index) => {
          const checked = index === selected;
          const [box, text] = checked
            ? [custom.selectedItem ?? styles.selected, custom.selectedTxt ?? styles.selectedText]
            : [custom.unSelectedItem ?? styles.unselected, custom.unSelectedTxt ?? styles.unselectedText];
          return (
            <ZVTouchableOpacity
              key={index}
              accessibilityRole="radio"
              aria-checked={checked}
              activeOpacity={1}
              style={[styles.pill, pill, custom.baseItem, box]}
              onPress={() => press(index)}
            >
              <Text numberOfLines={1} style={[styles.text, text]}>
                {textOf(item[dataKey])}
              </Text>
            </ZVTouchableOpacity>
          );
        })}
      </View>
      {folds && (
        <IconButton
          label={unfolded ? '收起' : '展开'}
          name={unfolded ? 'chevron-up' : 'chevron-down'}
          size={20}
          color="gray"
          activeOpacity={1}
          style={styles.fold}
          onPress={() => setUnfolded(!unfolded)}
        />
      )}
    </View>
  );
}

/**
 * A radius of half the height rounds the ends fully. The margins of four pills, 4 × 2 × 5, make up
 * the 40 taken off the screen's width.
 */
const styles = StyleSheet.create({
  group: { flexDirection: 'row', flexWrap: 'wrap', paddingVertical: 6 },
  pill: {
    height: 35,
    maxWidth: '100%',
    margin: 5,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 17.5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  selected: { borderColor: '#3B80DF', backgroundColor: 'rgba(59, 128, 223, 0.20)' },
  unselected: { borderColor: '#F3F3F3', backgroundColor: '#F3F3F3' },
  text: { fontSize: 14 },
  selectedText: { color: '#3B80DF' },
  unselectedText: { color: '#353535' },
  fold: {
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: 'gray',
  },
});
