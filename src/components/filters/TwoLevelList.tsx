/*
 * Shows filter entries in one column and, when the current entry has values, those values in a
 * second. Choice and group looked into both belong to the parent, which passes them in and
 * receives changes through `onChoose` and `onLookInto`. A group in the first column only opens its
 * values; the choice is complete once a value is pressed. After mounting, timers scroll the chosen
 * entry and value into view.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';

import { ChoiceList, type ChoiceListHandle } from './ChoiceList';
import { type FilterEntry, isGroup, NONE, type Pair } from './entries';

/** When a fresh panel brings the chosen entries into view, and where in it the chosen value goes. */
export type ScrollPlan = { entryAfter: number; valueAfter: number; valueAt: number };

type Props = {
  entries: readonly FilterEntry[];
  pair: Pair;
  /** The group whose values are shown before anything is chosen; -1 for none. */
  lookingInto?: number;
  onLookInto?: (group: number) => void;
  onChoose: (pair: Pair) => void;
  maxHeight?: number;
  /** The height of a panel without entries. */
  emptyHeight?: number;
  rowHeight?: number;
  separatorHeight?: number;
  separator?: (entry: FilterEntry) => ReactNode;
  selectItemColor?: string;
  listBGcolor?: string;
  itemFont?: number;
  checkImage?: ImageSourcePropType;
  scroll?: ScrollPlan;
};

/**
 * A constant outside the component, so the default plan keeps its identity from render to render
 * and does not restart the timers.
 */
const SOON: ScrollPlan = { entryAfter: 50, valueAfter: 0, valueAt: 0 };

export const separatorLine = () => <View style={styles.line} />;

/** The choices of a filter in one column, or in two where the current entry is a group. */
export function TwoLevelList({
  entries,
  pair,
  lookingInto = NONE,
  onLookInto,
  onChoose,
  maxHeight,
  emptyHeight = 0,
  rowHeight = 44,
  separatorHeight = 0,
  separator = separatorLine,
  selectItemColor = 'red',
  listBGcolor = 'white',
  itemFont = 16,
  checkImage,
  scroll = SOON,
}: Props) {
  const firstLevel = useRef<ChoiceListHandle>(null);
  const secondLevel = useRef<ChoiceListHandle>(null);
  const looking = lookingInto !== NONE;
  // A group being looked into takes precedence over the choice. With the pair [2, 1] and
  // `lookingInto` 0, the second column lists the values of entry 0, and none of them is marked as
  // current.
  const current = looking ? lookingInto : pair[0];
  const values = entries[current]?.values ?? [];

  const showEntry = useEffectEvent(() => firstLevel.current?.show(pair[0], 0.5));
  // Does nothing while a group is looked into or when the choice has no value, as the second
  // column then holds nothing chosen to scroll to.
  const showValue = useEffectEvent(() => {
    if (!looking && pair[1] !== NONE) secondLevel.current?.show(pair[1], scroll.valueAt);
  });
  // Runs on mounting and again for a new `scroll` object, so a host should keep its plan constant
  // instead of building it during render. The cleanup stops pending timers when the panel goes
  // away early.
  useEffect(() => {
    const timers = [
      setTimeout(() => showEntry(), scroll.entryAfter),
      setTimeout(() => showValue(), scroll.valueAfter),
    ];
    return () => timers.forEach(clearTimeout);
  }, [scroll]);

  // A group is reported to `onLookInto` alone; without that callback a press on it has no effect.
  // An entry without values is chosen at once, with -1 in second place.
  const press = (index: number) => {
    if (isGroup(entries[index])) onLookInto?.(index);
    else onChoose([index, NONE]);
  };
  const look = { rowHeight, selectItemColor, checkImage };
  // The taller column sets the height, and only the first counts separators. Three entries at 44 +
  // 1 make 135 and five values at 44 make 220, so the panel takes 220 unless `maxHeight` is lower.
  const rows = Math.max(entries.length * (rowHeight + separatorHeight), values.length * rowHeight);
  const height = entries.length ? rows : emptyHeight;
  return (
    <View testID="filter-panel" style={[styles.panel, { height, maxHeight }]}>
      <View style={styles.level}>
        <ChoiceList
          {...look}
          ref={firstLevel}
          entries={entries}
          separatorHeight={separatorHeight}
          separator={separator}
          background={listBGcolor}
          fontSize={itemFont}
          isCurrent={(index) => index === current}
          isChecked={(index) => !isGroup(entries[index])}
          onPress={press}
        />
      </View>
      {values.length > 0 && (
        <View style={styles.level}>
          <ChoiceList
            {...look}
            // A group that is looked into shows its values from their top.
            key={`${looking} ${current}`}
            ref={secondLevel}
            entries={values}
            background="#EFEFEF"
            fontSize={16}
            isCurrent={(index) => !looking && index === pair[1]}
            isChecked={() => true}
            onPress={(index) => onChoose([current, index])}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flexDirection: 'row', flexShrink: 1, backgroundColor: 'white' },
  level: { flex: 1 },
  line: { height: 1, marginLeft: 15, backgroundColor: '#F6F6F6' },
});
