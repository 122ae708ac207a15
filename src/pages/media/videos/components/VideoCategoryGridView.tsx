/*
 * Lays categories out as a wrapping grid of tappable cells. The width of a cell follows from the
 * screen and the number of columns, and the font size of the names from that width. A tap returns
 * the category with its index in `data`.
 */
import { StyleSheet, View } from 'react-native';

import { cellWidth } from '@/components/grid/cells';
import { CachedImage } from '@/components/images/CachedImage';
import { FittedText } from '@/components/text/FittedText';
import { gridNameSize } from '@/components/text/gridNameSize';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';

import type { VideoCategory } from '../video';

type Props = {
  data: readonly VideoCategory[];
  /** As many as there is room for if not given. */
  column?: number;
  cateItemClick(category: VideoCategory, index: number): void;
};

/**
 * Sets the number of columns if none is given. It is rounded up, so a width of 375 makes 6.25 into
 * 7 columns.
 */
const CELL = 60;
/**
 * Used in the cell's style and again, doubled, when a name is fitted; a cell 53 wide leaves 47 for
 * it.
 */
const PADDING = 3;

/** The subjects of the videos, each an icon over its name. */
export function VideoCategoryGridView({ data, column, cateItemClick }: Props) {
  const width = cellWidth(globals.__ScreenWidth__, column ?? Math.ceil(globals.__ScreenWidth__ / CELL));
  // `||` makes an empty `pLogo` or `pName` fall back to `icon` or `name`, just as a missing one
  // does.
  return (
    <View style={styles.grid}>
      {data.map((category, index) => (
        <ZVTouchableOpacity
          key={category.id}
          accessibilityRole="button"
          activeOpacity={0.7}
          style={[styles.cell, { width }]}
          onPress={() => cateItemClick(category, index)}
        >
          <CachedImage source={{ uri: category.pLogo || category.icon }} style={styles.icon} />
          <FittedText style={[styles.name, { fontSize: gridNameSize(13, width - 2 * PADDING) }]}>
            {category.pName || category.name}
          </FittedText>
        </ZVTouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { alignItems: 'center', gap: 6, paddingHorizontal: PADDING, paddingVertical: 8 },
  icon: { width: 29, height: 29, borderRadius: 6 },
  name: { color: '#666666' },
});
