/*
 * Lays out menu entries in a wrapping row of equally wide cells and reports taps with the entry
 * and its index. The number of columns is given or derived from the screen's width, cellWidth
 * turns it into a width, and empty cells fill up the last row.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';

import { FittedText } from '@/components/text/FittedText';
import { gridNameSize } from '@/components/text/gridNameSize';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';

import { cellWidth } from './cells';

export type CategoryEntry = { pLogo: ImageSourcePropType; pName: string };

type Props<Entry extends CategoryEntry> = {
  data?: readonly Entry[] | null;
  column?: number;
  cateItemClick?(item: Entry, index: number): void;
};

/** Room at the sides of the grid. */
const SIDES = 50;
const CELL = 60;
const PADDING = 3;

/** iPhones invite friends where others list them. */
function named<Entry extends CategoryEntry>(entry: Entry): Entry {
  // The renamed entry is a copy, so the caller's data stays as it was; cateItemClick then gets
  // that copy and not the object from `data`.
  const isRenamed = !globals.__IS_ANDROID__ && entry.pName === '好友列表';
  return isRenamed ? { ...entry, pName: '好友邀请' } : entry;
}

/** Menu entries, each a small picture over its title. */
export function CategoryGridView<Entry extends CategoryEntry>({ data, column, cateItemClick }: Props<Entry>) {
  const space = globals.__ScreenWidth__ - SIDES;
  // A column of 0 counts as not given. Rounding up keeps a cell below CELL: a screen 375 wide
  // leaves 325, which gives 6 columns of about 54.
  const columns = column || Math.ceil(space / CELL);
  const width = cellWidth(space, columns);
  // Empty places keep the entries of a last, shorter row under those above.
  const missing = (columns - ((data?.length ?? 0) % columns)) % columns;
  // Ten entries in 4 columns miss (4 - 2) % 4 = 2 places. The outer remainder turns the 4 of a
  // full last row, or of no data, into 0.
  return (
    <View style={styles.grid}>
      {data?.map(named).map((item, index) => (
        <ZVTouchableOpacity
          key={index}
          accessibilityRole="button"
          activeOpacity={0.7}
          style={[styles.cell, { width }, index >= columns && styles.lowerCell]}
          onPress={() => cateItemClick?.(item, index)}
        >
          <Image source={item.pLogo} style={styles.picture} />
          <FittedText style={[styles.name, { fontSize: gridNameSize(globals.__IS_ANDROID__ ? 14 : 12, width - 2 * PADDING) }]}>
            {item.pName}
          </FittedText>
        </ZVTouchableOpacity>
      ))}
      {Array.from({ length: missing }, (_, index) => (
        <View key={`empty ${index}`} style={{ width }} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-around',
    paddingVertical: 10,
  },
  cell: { alignItems: 'center', paddingHorizontal: PADDING, paddingBottom: 5 },
  lowerCell: { paddingTop: 5 },
  picture: { width: 29, height: 29, marginHorizontal: 5, marginTop: 3 },
  name: { marginTop: 10, color: '#404040' },
});
