/*
 * Lays out a comparison as a fixed column of parameter names beside a sideways scroller that holds
 * the machines. Inside that scroller the heads stand above a vertical list of values, so they move
 * sideways with their columns but stay at the top. Names and values are thus two separate vertical
 * lists, and a ScrollPair links them by their reported touches and offsets. Their rows line up
 * only because both sides take their heights from the same computed rows.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { IconButton } from '@/components/icons/IconButton';
import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { textOf } from '@/services/values/texts';
import { globals } from '@/base/globals';

import { ParameterValue } from '../ParameterValue';
import type { PKTable } from './pkTable';
import { rowHeight } from './rowHeight';
import { ScrollPair } from './ScrollPair';

/**
 * The width of each cell and of the names' column; the height of the head builds on it too.
 */
const COLUMN = 100;

/**
 * The column handed to onRemove is a position among the titles; the owner has to know which
 * machine stands there.
 */
type Props = { table: PKTable; onRemove(column: number): void };

/** Machines side by side. It scrolls both ways, and the machines' names and those of the parameters stay in sight. */
export function ComparisonTable({ table, onRemove }: Props) {
  // The initializer runs once per mount, so the views placed in the pair and its state outlast
  // later renders. A pair made anew in each render would lose them.
  const [pair] = useState(() => new ScrollPair());
  // Closes the pair when the table goes away.
  useEffect(() => () => pair.close(), [pair]);

  // The table can be an empty object before the first reply, so anything but an array counts as no
  // columns.
  const titles = Array.isArray(table.titles) ? table.titles : [];
  const rows = (Array.isArray(table.types) ? table.types : []).map((name, index) => {
    // The data is ordered by parameter first and by machine second: data[2][0] is the third
    // parameter of the first machine.
    const cells = table.data?.[index];
    // Going by the titles gives each row as many cells as there are heads, even where the reply
    // has fewer values.
    const values = titles.map((_, column) => textOf(cells?.[column]).trim());
    // One height for the whole row, worked out from all its values. The name and the values lie in
    // different scroll views, so layout alone could not keep them level.
    return { name, values, height: rowHeight(values, globals.font) };
  });
  // Shared by the corner and the heads, so that both vertical lists start at the same level. The
  // room for text grows with the font setting: a setting of 2 would give 100 + 2 * 6 = 112.
  const headHeight = COLUMN + globals.font * 6;

  // The settings of the two vertical lists belong together. Neither bounces or runs past its end,
  // where the other could not follow, and both report their offsets as often as they can. The
  // names 'names' and 'values' tell the pair which list speaks, so they must match in place, touch
  // and scroll.
  return (
    <View style={styles.table}>
      <View style={styles.names}>
        <View style={[styles.cell, styles.corner, { height: headHeight }]}>
          <Text style={styles.name}>基本参数</Text>
        </View>
        <ScrollView
          ref={(view) => pair.place('names', view)}
          testID="parameter-names"
          bounces={false}
          overScrollMode="never"
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={1}
          onTouchStart={() => pair.touch('names')}
          onScroll={({ nativeEvent }) => pair.scroll('names', nativeEvent.contentOffset.y)}
        >
          {rows.map(({ name, height }, index) => (
            <View key={index} style={[styles.cell, { height }]}>
              <Text style={styles.name}>{name}</Text>
            </View>
          ))}
        </ScrollView>
      </View>
      <ScrollView
        horizontal
        nestedScrollEnabled
        testID="compared-columns"
        bounces={false}
        overScrollMode="never"
        showsHorizontalScrollIndicator={false}
        style={styles.columns}
        contentContainerStyle={styles.columnsContent}
      >
        <View style={styles.content}>
          <View style={styles.row}>
            {titles.map((title, column) => (
              <View key={column} testID="compared-head" style={[styles.cell, { height: headHeight }]}>
                <Text numberOfLines={3} style={styles.title}>
                  {title}
                </Text>
                <PriceText oneLine style={styles.price}>{`¥${textOf(table.prices?.[column])}`}</PriceText>
                <IconButton
                  label="移除"
                  name="close"
                  size={14}
                  color={colors.faintText}
                  hitSlop={8}
                  style={styles.remove}
                  onPress={() => onRemove(column)}
                />
              </View>
            ))}
          </View>
          <ScrollView
            ref={(view) => pair.place('values', view)}
            testID="parameter-values"
            bounces={false}
            overScrollMode="never"
            showsVerticalScrollIndicator={false}
            scrollEventThrottle={1}
            onTouchStart={() => pair.touch('values')}
            onScroll={({ nativeEvent }) => pair.scroll('values', nativeEvent.contentOffset.y)}
          >
            {rows.map(({ values, height }, index) => (
              <View key={index} testID="parameter-row" style={styles.row}>
                {values.map((value, column) => (
                  <View key={column} style={[styles.cell, { height }]}>
                    <ParameterValue style={styles.value}>{value}</ParameterValue>
                  </View>
                ))}
              </View>
            ))}
          </ScrollView>
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * The full height on the sideways scroller's content bounds the list of values inside it, which
 * then scrolls instead of growing to its whole length. Padding and borders lie within a cell's set
 * width and height, so they do not upset the alignment.
 */
const styles = StyleSheet.create({
  table: { flex: 1, flexDirection: 'row', backgroundColor: 'white' },
  names: { width: COLUMN },
  columns: { flex: 1 },
  columnsContent: { height: '100%' },
  content: { height: '100%' },
  row: { flexDirection: 'row' },
  cell: {
    width: COLUMN,
    padding: 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderRightWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  corner: { backgroundColor: colors.page },
  name: { fontSize: 14, textAlign: 'center', color: colors.softText },
  title: { marginTop: 14, fontSize: 14, textAlign: 'center', color: colors.softText },
  price: { fontSize: 14, color: colors.alert },
  value: { fontSize: 13, textAlign: 'center', color: colors.text },
  remove: { position: 'absolute', top: 0, right: 0, width: 20, height: 20, alignItems: 'center', justifyContent: 'center' },
});
