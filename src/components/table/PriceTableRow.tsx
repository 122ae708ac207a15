/*
 * Draws one table row as a touch area with a cell for each entry. Its memo compares the props by
 * content, so an owner may build new cell arrays and styles at each draw without the row being
 * drawn again.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';

import { type CellProps, PriceTableCell } from './PriceTableCell';

type Props = {
  index: number;
  cells: CellProps[];
  numberOfLines?: number;
  background: string;
  isSeparated: boolean;
  /** The reader's font offset, which the texts read for themselves. */
  font: number;
  /**
   * Compared by identity, so a handler made anew at each draw would redraw every row. Without a
   * handler the row is disabled.
   */
  onPress?(index: number): void;
};

/** One row of a price table. */
export const PriceTableRow = memo(function PriceTableRow(props: Props) {
  // font is not read here; its use lies in the comparison, where a changed offset makes the props
  // differ and so redraws the row.
  const { index, cells, numberOfLines, background: backgroundColor, isSeparated, onPress } = props;
  return (
    <ZVTouchableOpacity
      testID="table-row"
      activeOpacity={0.7}
      disabled={!onPress}
      style={[styles.row, { backgroundColor }, isSeparated && styles.separated]}
      onPress={() => onPress?.(index)}
    >
      {cells.map((cell, column) => (
        <PriceTableCell key={column} numberOfLines={numberOfLines} {...cell} />
      ))}
    </ZVTouchableOpacity>
  );
}, isSame);

/** Whether two values hold the same, however deep; functions must be the same ones. */
function isSame(one: unknown, other: unknown): boolean {
  if (Object.is(one, other)) return true;
  if (!isRecord(one) || !isRecord(other)) return false;
  // Arrays pass through here too, with their indexes as keys: two lists of three equal cells are
  // the same, while a fourth cell ends the comparison at once.
  const keys = Object.keys(one);
  return keys.length === Object.keys(other).length && keys.every((key) => isSame(one[key], other[key]));
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', minHeight: 48 },
  separated: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: '#D8D8D8' },
});
