/*
 * Puts a head and then, for each section, a sticky header and its rows into one scroll view, and
 * lets the owner jump to a letter through the ref. The jump is calculated from fixed row and
 * header heights plus the measured height of the head. The heights in the styles, the order of the
 * children and the numbering of letters therefore have to change together.
 */
import { memo, type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

import type { CityEntry, CitySection } from './cities';

export type CityListHandle = {
  /** Brings a letter to the top; 0 is the head of the list. */
  showLetter(index: number): void;
};

type Props = {
  ref?: Ref<CityListHandle>;
  /**
   * Each section makes two children after the head, so three sections have their sticky headers at
   * 1, 3 and 5.
   */
  sections: readonly CitySection[];
  head: ReactNode;
  /** Stands in for the rows while there are none. */
  empty: ReactNode;
  onPick(city: string): void;
};

/** Fixed, so that a letter is found without measuring. */
const ROW_HEIGHT = 45;
/**
 * The styles use both heights too. A border lies within the height in React Native, so the line
 * under a row adds nothing to the sum.
 */
const HEADER_HEIGHT = 45;

/** All cities under their letters, which stay at the top while their cities pass. */
export function CityList({ ref, sections, head, empty, onPick }: Props) {
  const list = useRef<ScrollView>(null);
  // Measured, because the head's content varies. It is a ref so that a new layout causes no
  // render, and it holds 0 until the first one.
  const headHeight = useRef(0);
  useImperativeHandle(ref, () => ({
    showLetter(index) {
      // Index 1 is the first section, so index 3 has two sections before it: with 4 and 2 cities
      // they take 45 + 180 + 45 + 90 = 360, to which the head's height is added. Math.max stops
      // index 0 from slicing to -1, which would take all but the last section.
      const before = sections.slice(0, Math.max(index - 1, 0));
      const height = before.reduce((sum, { data }) => sum + HEADER_HEIGHT + data.length * ROW_HEIGHT, 0);
      list.current?.scrollTo({ y: index ? headHeight.current + height : 0, animated: false });
    },
  }));
  return (
    <ScrollView
      ref={list}
      testID="city-list"
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      // The head comes first, then a header and its rows for each letter.
      stickyHeaderIndices={sections.map((_, index) => 1 + index * 2)}
    >
      <View onLayout={({ nativeEvent }) => (headHeight.current = nativeEvent.layout.height)}>{head}</View>
      {sections.length
        ? sections.flatMap(({ key, data }, index) => [
            <View key={`letter ${index}`} style={styles.header}>
              <Text fixedSize style={styles.letter}>
                {key}
              </Text>
            </View>,
            <CityRows key={`cities ${index}`} cities={data} onPick={onPick} />,
          ])
        : empty}
    </ScrollView>
  );
}

type RowsProps = { cities: readonly CityEntry[]; onPick(city: string): void };

/**
 * Memoized: the rows are skipped as long as cities and onPick are the same references, so an
 * inline arrow as onPick would undo the gain.
 */
export const CityRows = memo(function CityRows({ cities, onPick }: RowsProps) {
  return (
    <View>
      {cities.map(({ province, city }, index) => (
        <ZVTouchableOpacity
          key={`${province} ${city} ${index}`}
          testID="city"
          accessibilityRole="button"
          activeOpacity={0.7}
          style={styles.row}
          onPress={() => onPick(city)}
        >
          <Text numberOfLines={1} style={styles.city}>
            {city}
          </Text>
        </ZVTouchableOpacity>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  header: { height: HEADER_HEIGHT, paddingHorizontal: 10, justifyContent: 'center', backgroundColor: 'white' },
  letter: { fontSize: 18, color: 'gray' },
  row: {
    height: ROW_HEIGHT,
    marginLeft: 10,
    marginRight: 30,
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: '#EFEFEF',
  },
  city: { fontSize: 16, color: '#404040' },
});
