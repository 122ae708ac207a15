/*
 * Lays out icons with names in a grid, or in a sideways scrolling band of two rows when there are
 * more than two rows' worth. `iconGridSizes` works out the measures once per render, and cells and
 * band both take theirs from that result, so they stay in step. In the band, scroll events go
 * through `thumbPlace` to move a thumb on a small position bar.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { cellWidth } from '@/components/grid/cells';
import { CachedImage } from '@/components/images/CachedImage';
import { useDrawnCount } from '@/components/screen/useDrawnCount';
import { FittedText } from '@/components/text/FittedText';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import type { CategoryItem } from '@/services/links/navigateLink';
import { arrGroupsByRow } from '@/services/values/records';
import { globals } from '@/base/globals';

export type IconItem = CategoryItem & { pLogo?: string | null; cornerURL?: string | null };

type Props = {
  data?: readonly IconItem[] | null;
  /** Items in a row. */
  column?: number;
  width?: number;
  /** What stays free at each side. */
  sideSpace?: number;
  /** Shows all rows, however many there are. */
  isWhole?: boolean;
  /**
   * `index` is the item's place in `data`, also in the band, where items are drawn in columns.
   */
  cateItemClick?(item: IconItem, index: number): void;
};

const DESIGN_WIDTH = 375;
/**
 * Serves as the name's line height and as its part of the cell height; it does not scale with the
 * width.
 */
const NAME_HEIGHT = 25;
/**
 * Stands between icon and name as well as between the two rows of the band, and `bandHeight`
 * counts on both.
 */
const GAP = 5;
/**
 * Spare height under the two rows, into which the position bar is pulled up.
 */
const BAND_MARGIN = 20;
/** Of the position bar, in percent. */
const THUMB = 45;

const rounded = (size: number) => Math.round(size * 100) / 100;

/** All sizes follow the width, from a design 375 wide. */
export function iconGridSizes(width: number, column: number, sideSpace = 0) {
  // Fractions of a point are dropped first, so 430.6 counts as 430 and the icon becomes 36 * 430 /
  // 375 = 41.28.
  const whole = Math.floor(width);
  const cell = cellWidth(whole - 2 * sideSpace, column);
  const scale = whole / DESIGN_WIDTH;
  const icon = rounded(36 * scale);
  const largest = globals.__IS_ANDROID__ ? 14 : 12;
  // Names shrink on narrow screens but do not grow on wide ones: from 12, a width of 320 gives 10,
  // and 430 still gives 12. The reader's font setting is added after that.
  const nameSize = Math.min(largest, Math.round(largest * scale)) + globals.font;
  const cellHeight = icon + GAP + NAME_HEIGHT;
  return {
    width: whole,
    icon,
    cell: { width: cell, height: cellHeight },
    // Four characters fit in whatever size the reader chose.
    fontSize: Math.min(nameSize, Math.floor(cell / 4.4)),
    cornerHeight: rounded(14 * scale),
    bandHeight: 2 * cellHeight + GAP + BAND_MARGIN,
  };
}

type Sizes = ReturnType<typeof iconGridSizes>;

/** Icons with their names: up to two rows of them, or else a band of two rows that scrolls sideways. */
export function CategoryIconGridView({ data, column = 5, width, sideSpace, isWhole, cateItemClick }: Props) {
  const sizes = iconGridSizes(width ?? globals.__ScreenWidth__, column, sideSpace);
  const items = data ?? [];
  // The band has its height from the start; its icons come once the news around it is in sight.
  const drawn = useDrawnCount(items.length, 0);
  const draw = (item: IconItem, index: number) => (
    <IconCell key={index} item={item} sizes={sizes} onPress={() => cateItemClick?.(item, index)} />
  );
  // With five columns, ten items still make a plain grid and the eleventh turns it into a band.
  if (isWhole || items.length <= 2 * column) {
    return <View style={[styles.grid, { paddingHorizontal: sideSpace }]}>{items.map(draw)}</View>;
  }

  // Each group of two becomes a column, so the second item stands below the first, not beside it.
  // Cutting from the front keeps every index equal to the one in `data`.
  const columns = arrGroupsByRow(items.slice(0, drawn).map(draw), 2);
  return (
    <IconBand sizes={sizes}>
      {columns.map((pair, index) => (
        <View key={index} style={styles.column}>
          {pair}
        </View>
      ))}
    </IconBand>
  );
}

/**
 * The size of the name already contains the reader's font setting through `iconGridSizes`, hence
 * `fixedSize` on the text.
 */
function IconCell({ item, sizes, onPress }: { item: IconItem; sizes: Sizes; onPress(): void }) {
  const { icon, cell, fontSize, cornerHeight } = sizes;
  return (
    <ZVTouchableOpacity accessibilityRole="button" style={[styles.cell, cell]} onPress={onPress}>
      <CachedImage
        source={{ uri: item.pLogo }}
        loadingIndicatorStyle="none"
        style={{ width: icon, height: icon }}
      />
      <FittedText fixedSize style={[styles.name, { fontSize }]}>
        {item.pName}
      </FittedText>
      {item.cornerURL ? (
        <CachedImage
          source={{ uri: item.cornerURL }}
          loadingIndicatorStyle="none"
          style={[styles.corner, { width: 2 * cornerHeight, height: cornerHeight }]}
        />
      ) : null}
    </ZVTouchableOpacity>
  );
}

/** Where the thumb stands on the bar, in whole percent. */
export function thumbPlace(offset: number, contentWidth: number, visibleWidth: number): number {
  // The distance that can be scrolled; zero or less when everything fits, and the check below then
  // also avoids a division by zero.
  const hidden = contentWidth - visibleWidth;
  // The thumb covers 45 percent of the bar, so its left edge travels from 0 to 55: halfway, 120 of
  // 240 gives 27.5, rounded to 28.
  return offset > 0 && hidden > 0 ? Math.round((offset / hidden) * (100 - THUMB)) : 0;
}

function IconBand({ sizes, children }: { sizes: Sizes; children: React.ReactNode }) {
  // Kept here and not in the parent, so that scrolling moves the thumb without building the icons
  // anew. Whole percents also mean that many scroll events set the same value, which React passes
  // over.
  const [place, setPlace] = useState(0);
  return (
    <View style={styles.band}>
      <ScrollView
        horizontal
        nestedScrollEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        style={{ width: sizes.width, height: sizes.bandHeight }}
        onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) =>
          setPlace(thumbPlace(contentOffset.x, contentSize.width, layoutMeasurement.width))
        }
      >
        {children}
      </ScrollView>
      <View style={styles.track}>
        <View testID="icon-band-thumb" style={[styles.thumb, { left: `${place}%` }]} />
      </View>
    </View>
  );
}

/**
 * The track's margins and height add up to nothing (-15 + 6 + 9), so it lies within the band's
 * spare height and takes no room of its own.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginTop: 10, backgroundColor: 'white' },
  band: { marginTop: 10, alignItems: 'center' },
  column: { gap: GAP },
  cell: { paddingHorizontal: 2, alignItems: 'center' },
  name: { marginTop: GAP, lineHeight: NAME_HEIGHT, color: '#404040' },
  corner: { position: 'absolute', top: 0, right: 0, borderRadius: 4 },
  track: {
    width: 100,
    height: 6,
    marginTop: -15,
    marginBottom: 9,
    borderRadius: 3,
    overflow: 'hidden',
    backgroundColor: '#3675FC',
  },
  thumb: {
    position: 'absolute',
    width: `${THUMB}%`,
    height: 6,
    borderRadius: 3,
    backgroundColor: 'rgba(255,255,255,0.7)',
  },
});
