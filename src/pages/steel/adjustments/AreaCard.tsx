/*
 * Draws one area of the day's summary as a card: a coloured head with the counts, and below it the
 * first adjustments of its provinces. The counts from countsOf decide both the colours and whether
 * the link to the rest appears, which takes at least two adjustments in total. The card has a
 * fixed height that depends on the font setting and not on the number of provinces, so whatever
 * exceeds it is hidden. The card keeps no state and leaves the tap to its parent.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { cellWidth } from '@/components/grid/cells';
import { FittedText } from '@/components/text/FittedText';
import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { listOf } from '@/services/http/paging';
import { adjustmentColor } from '@/services/values/priceColors';
import { globals } from '@/base/globals';

import { adjustmentsOf, type AreaSummary, countsOf, type ProvinceAdjustments } from './summary';

/**
 * The limit holds for one province, not for the whole card.
 */
const MOST_SHOWN = 3;
/** A province and its adjustments; the card grows with their letters. */
const LINES = MOST_SHOWN + 1;
/**
 * The head takes a single colour, the body a gradient that fades to white. With as const the
 * colours stay tuples of known length instead of plain string arrays.
 */
const LOOKS = {
  fall: { head: 'green', body: ['#D3FFD3', '#EFFFEF', '#FFFFFF'] },
  rise: { head: 'red', body: ['#FFE3E3', '#FFF2F2', '#FFFFFF'] },
  even: { head: '#333', body: ['#E7E7E7', '#F3F3F3', '#FFFFFF'] },
} as const;

/**
 * Equal counts come first, so an area with 0 and 0 is grey as well. With 1 rise and 4 cuts the
 * card turns green, the colour of a fall.
 */
function lookOf(rises: number, cuts: number) {
  if (rises === cuts) return LOOKS.even;
  return rises > cuts ? LOOKS.rise : LOOKS.fall;
}

/** The beginning of what the mills of an area did; a tap leads to the rest. */
export function AreaCard({ data, onPress }: { data: AreaSummary; onPress(): void }) {
  const { rises, cuts } = countsOf(data);
  const look = lookOf(rises, cuts);
  // Both heights below grow by the same amount, which keeps 40 points between them for the padding
  // and the link. With a font value of 2 the growth is 4 * 2 = 8, giving 148 and 108.
  const growth = LINES * globals.font;
  return (
    <ZVTouchableOpacity
      testID="area-summary"
      activeOpacity={0.9}
      style={[styles.card, { width: cellWidth(globals.__ScreenWidth__ - 50, 2) }]}
      onPress={onPress}
    >
      <View style={[styles.head, { backgroundColor: look.head }]}>
        <FittedText style={styles.area}>{data.area}</FittedText>
        <PriceText oneLine style={styles.white}>{`${rises}涨 ${cuts}跌`}</PriceText>
      </View>
      <LinearGradient colors={look.body} style={[styles.body, { height: 140 + growth }]}>
        <View style={[styles.provinces, { height: 100 + growth }]}>
          {listOf<ProvinceAdjustments>(data.factorySummaryDTOS).map(({ province, factoryData }) => (
            <View key={province} style={styles.whole}>
              <Text style={styles.province}>{province}</Text>
              {adjustmentsOf(factoryData)
                .slice(0, MOST_SHOWN)
                .map((adjustment, index) => (
                  <PriceText key={index} oneLine style={[styles.adjustment, { color: adjustmentColor(adjustment) }]}>
                    {adjustment}
                  </PriceText>
                ))}
            </View>
          ))}
        </View>
        {rises + cuts >= 2 && <Text style={styles.all}>{'查看全部 >'}</Text>}
      </LinearGradient>
    </ZVTouchableOpacity>
  );
}

/**
 * The provinces run in a column of fixed height, so wrapping opens a second column to the right.
 * Because whole takes the full width, that column starts beyond the edge, where overflow cuts it
 * off.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 10, overflow: 'hidden' },
  head: {
    paddingVertical: 6,
    paddingHorizontal: 10,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  area: { fontSize: 15, fontWeight: 'bold', color: 'white' },
  white: { fontSize: 13, color: 'white' },
  body: { paddingVertical: 8, paddingHorizontal: 10, overflow: 'hidden' },
  // A province that does not fit wraps out of sight, rather than show the upper half of its name.
  provinces: { flexWrap: 'wrap', overflow: 'hidden' },
  whole: { width: '100%' },
  province: { marginBottom: 2, fontSize: 14, color: '#3D3D3D' },
  adjustment: { marginBottom: 2, fontSize: 13 },
  all: { marginTop: 6, fontSize: 12, textAlign: 'center', color: '#808080' },
});
