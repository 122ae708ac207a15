/*
 * Draws a ring of receipts by area beside a legend with each slice's amount and share. The figures
 * become whole numbers through `countOf`, `largestShares` sorts, colours and merges them, and both
 * the ring and the legend use that one list, so their colours and order agree. With no areas
 * nothing is drawn; when no area has a positive amount, the headings stay and the legend has no
 * rows.
 */
import { StyleSheet, View } from 'react-native';

import { PieChart } from '@/components/chart/PieChart';
import { shareText } from '@/components/chart/pieLayout';
import { colors } from '@/components/colors';
import { FigureText } from '@/components/text/FigureText';
import { Text } from '@/components/text/Text';
import { Compute } from '@/services/values/Compute';
import { globals } from '@/base/globals';

import { countOf } from './positions';
import { ReportHeading } from './ReportHeading';
import type { Area } from './receipts';
import { largestShares } from './shares';

const RING = 200;

/** How a product's receipts are spread over the country. */
export function WarehouseAreaPieView({ areas }: { areas: readonly Area[] }) {
  if (!areas.length) return null;
  const shares = areas.map(({ city, sum }) => ({ name: city, value: countOf(sum) }));
  // Added up over all areas, before the merging, so that a share refers to the whole country. With
  // 60 and 40 the total is 100 and the first share is 60 of 100.
  const total = Compute.reduceAdd(shares.map(({ value }) => value)) ?? 0;
  const slices = largestShares(shares.filter(({ value }) => value > 0), false);
  // The ring stops growing at 200, which it reaches on screens about 444 wide. At 390 it is 175.5,
  // and the legend's figure is offered 390 - 175.5 - 90 = 124.5.
  const ring = Math.min(RING, globals.__ScreenWidth__ * 0.45);
  return (
    <>
      <ReportHeading text="各地区仓单汇总" />
      <View testID="receipt-areas" style={styles.part}>
        <PieChart isBar width={ring} series={slices} />
        <View style={styles.legend}>
          <View style={styles.row}>
            <Text style={[styles.name, styles.title]}>地区</Text>
            <Text style={styles.title}>仓单量/占比</Text>
          </View>
          {slices.map(({ name, value, color }) => (
            <View key={name} style={styles.row}>
              <View style={[styles.chip, { backgroundColor: color }]} />
              <Text numberOfLines={1} style={styles.name}>
                {name}
              </Text>
              <FigureText width={globals.__ScreenWidth__ - ring - 90} style={styles.figure}>
                {`${value}/${shareText(countOf(value), total)}`}
              </FigureText>
            </View>
          ))}
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  part: { flexDirection: 'row', alignItems: 'center' },
  legend: { flex: 1, gap: 8, paddingRight: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  title: { fontSize: 12, color: colors.faintText },
  chip: { width: 10, height: 10, borderRadius: 2 },
  name: { flex: 1, fontSize: 12, color: colors.text },
  figure: { fontSize: 12, color: colors.text },
});
