/*
 * Draws the given prices as equally wide tiles in one row, each with the price's name above its
 * value and change. All sizes follow from the screen's width and the number of prices, and the
 * colours come from each price's direction unless the caller sets them. Callers can have a thin
 * line drawn between neighbouring tiles.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { PriceName } from '@/components/text/PriceName';
import { PriceText } from '@/components/text/PriceText';
import { listOf } from '@/services/http/paging';
import { getPriceColor, PRICE_PALETTES } from '@/services/values/priceColors';
import { globals } from '@/base/globals';

import type { SectionPrice } from '../sectionReply';

type Props = {
  data?: readonly SectionPrice[] | null;
  edgeMarginH?: number;
  edgeMarginT?: number;
  edgeMarginB?: number;
  /** Between the tiles. */
  gap?: number;
  borderRadius?: number;
  /** Without colours given, a tile and its texts have the colour of the price's direction. */
  nameColor?: string;
  priceTxtColor?: string;
  bgColor?: string;
  /**
   * Turns on a line between neighbours, 1 wide and 25 shorter than a tile; the last tile has none
   * after it.
   */
  gapLineColor?: string;
};

const { gray: STEADY } = PRICE_PALETTES.tiles;

/** Prices as a row of tiles that fill the screen's width. */
export function PriceWidgetView({
  data,
  edgeMarginH = 15,
  edgeMarginT = 10,
  edgeMarginB = 0,
  gap = 6,
  borderRadius = 6,
  nameColor = STEADY,
  priceTxtColor,
  bgColor,
  gapLineColor,
}: Props) {
  const prices = listOf<SectionPrice>(data);
  const count = prices.length;
  // The tiles share what the side margins and gaps leave: with the defaults, three on a screen of
  // 390 are (390 - 30 - 12) / 3 = 116 wide. The gap itself is never set as a style; it is the
  // space that `space-between` spreads. Without prices this divides by zero, but then no tile uses
  // the result.
  const width = (globals.__ScreenWidth__ - 2 * edgeMarginH - gap * (count - 1)) / count;
  const isFew = count <= 2;
  // One or two tiles are wide, so the extra 0.8 keeps them from growing too tall. It is only a
  // minimum: a price that wraps makes its tile higher.
  const height = width * (globals.__IS_ANDROID__ ? 0.56 : 0.6) * (isFew ? 0.8 : 1);
  const fontSize = isFew ? 15 : 14;
  const margins = { marginHorizontal: edgeMarginH, marginTop: edgeMarginT, marginBottom: edgeMarginB };
  return (
    <View style={[styles.row, margins]}>
      {prices.map(({ name, priceStr, uad }, index) => {
        const direction = getPriceColor(uad, PRICE_PALETTES.tiles);
        // A steady price gets a light grey of its own, as the palette's grey is already the
        // default colour of the name on it.
        const backgroundColor = bgColor ?? (direction === STEADY ? '#CDCECF' : direction);
        const priceStyle = [styles.bold, { fontSize, color: priceTxtColor ?? direction }];
        return (
          <Fragment key={index}>
            <View
              testID="price-tile"
              style={[styles.tile, { width, minHeight: height, borderRadius, backgroundColor, borderColor: backgroundColor }]}
            >
              <PriceName style={[{ fontSize, color: nameColor }, isFew && styles.bold]}>{name}</PriceName>
              <View style={styles.price}>
                <PriceText style={priceStyle}>{priceStr}</PriceText>
                <PriceText style={priceStyle}>{uad}</PriceText>
              </View>
            </View>
            {gapLineColor && index < count - 1 && (
              <View style={{ width: 1, height: height - 25, backgroundColor: gapLineColor }} />
            )}
          </Fragment>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  tile: { borderWidth: 1, paddingVertical: 4, alignItems: 'center', justifyContent: 'center' },
  price: { marginTop: 8, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', alignItems: 'baseline', columnGap: 4 },
  bold: { fontWeight: 'bold' },
});
