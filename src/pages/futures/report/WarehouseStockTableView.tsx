/*
 * Draws a table of warehouses with three figures each, under a row with the city's totals. A long
 * list starts with five rows and a button that shows the rest. `FIGURES` sets the order of the
 * columns for the totals and the rows alike, and `Row` draws both kinds. Only the warehouse rows
 * ask for a rise to be marked.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { Icon } from '@/components/icons/Icon';
import { LineView } from '@/components/lines/LineView';
import { FigureText } from '@/components/text/FigureText';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import type { Figure } from '@/services/futures/numbers';
import { Compute } from '@/services/values/Compute';
import { globals } from '@/base/globals';

import { countOf } from './positions';
import type { Warehouse } from './receipts';

const SHOWN_FIRST = 5;
/**
 * The order must match `TITLES`, and `change` must stay third, because `Row` finds the rise at
 * index 2.
 */
const FIGURES = ['preVolume', 'volume', 'change'] as const;
const TITLES = ['昨日仓单量(手)', '今日仓单量(手)', '增减(手)'];

/** The receipts of a city's warehouses, today and the day before. Another list needs a table of its own. */
export function WarehouseStockTableView({ list, city }: { list: readonly Warehouse[]; city: string }) {
  // The length is looked at only when the table is mounted. A table that began with three rows
  // would therefore show a later list of twenty in full, so the parent has to give each list a new
  // key. The hook stands before the early return because hooks must run in the same order at every
  // render.
  const [isWhole, setWhole] = useState(list.length <= SHOWN_FIRST);
  if (!list.length) return null;
  // Taken over the whole list and not just the rows on show, so the totals stay the same when the
  // list is opened.
  const totals = FIGURES.map((field) => Compute.reduceAdd(list.map((row) => row[field])));
  return (
    <View style={styles.table}>
      <View style={styles.row}>
        <Text style={[styles.name, styles.title]}>仓库/分库</Text>
        {TITLES.map((title) => (
          <Text key={title} style={[styles.cell, styles.title]}>
            {title}
          </Text>
        ))}
      </View>
      <LineView />
      <Row name={`${city}合计`} figures={totals} isShaded />
      {list.slice(0, isWhole ? undefined : SHOWN_FIRST).map((row, index) => (
        <Row key={index} name={row.warehouse} figures={FIGURES.map((field) => row[field])} isShaded={index % 2 === 1} marksRise />
      ))}
      {!isWhole && (
        <ZVTouchableOpacity accessibilityRole="button" style={styles.more} onPress={() => setWhole(true)}>
          <Text style={styles.moreText}>显示全部</Text>
        </ZVTouchableOpacity>
      )}
    </View>
  );
}

type RowProps = { name?: string | null; figures: readonly Figure[]; isShaded: boolean; marksRise?: boolean };

function Row({ name, figures, isShaded, marksRise = false }: RowProps) {
  // A rise colours all three figures red, while the sign stands beside the third only. A missing
  // change counts as 0 and marks nothing, and a fall has no mark either.
  const hasRisen = marksRise && countOf(figures[2]) > 0;
  // A quarter of the table inside its padding of 10 on both sides, less 4 to spare. At 390 wide
  // that is 370 / 4 - 4 = 88.5.
  const width = (globals.__ScreenWidth__ - 20) / 4 - 4;
  return (
    <View testID="warehouse" style={[styles.row, isShaded && styles.shaded]}>
      <Text style={styles.name}>{name}</Text>
      {figures.map((figure, index) => {
        // The sign's size is taken off the width for the figure, so that both fit in the column:
        // with `globals.font` at 0 the figure has 78.5 and the sign 10.
        const sign = hasRisen && index === 2 ? signSize() : 0;
        return (
          <View key={index} style={[styles.cell, styles.figures]}>
            <FigureText width={width - sign} style={[styles.figure, hasRisen && styles.risen]}>
              {figure ?? '--'}
            </FigureText>
            {sign > 0 && <RiseSign size={sign} />}
          </View>
        );
      })}
    </View>
  );
}

/**
 * A function, so that `globals.font` is read at each render and not once when the module loads.
 */
const signSize = () => 10 + globals.font;

/** Drawn over its letter, which not every phone has. */
const RiseSign = ({ size }: { size: number }) => (
  <View style={[styles.sign, { width: size, height: size }]}>
    <Text style={styles.letter}>🔺</Text>
    <View style={styles.upwards}>
      <Icon name="play" size={size} color="red" filled />
    </View>
  </View>
);

const styles = StyleSheet.create({
  table: { paddingHorizontal: 10 },
  row: { minHeight: 34, flexDirection: 'row', alignItems: 'center' },
  shaded: { backgroundColor: colors.page },
  title: { color: colors.faintText },
  name: { flex: 1, fontSize: 12, color: colors.text },
  cell: { flex: 1, alignItems: 'flex-end', textAlign: 'right', fontSize: 12 },
  figure: { fontSize: 12, color: colors.text },
  risen: { color: 'red' },
  figures: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  sign: { overflow: 'hidden' },
  letter: { position: 'absolute', fontSize: 10, opacity: 0 },
  upwards: { transform: [{ rotate: '-90deg' }] },
  more: {
    alignSelf: 'center',
    marginTop: 10,
    paddingHorizontal: 20,
    paddingVertical: 6,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: colors.accent,
  },
  moreText: { fontSize: 13, color: colors.accent },
});
