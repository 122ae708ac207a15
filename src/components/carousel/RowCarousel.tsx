/*
 * Groups rows into pages by rowNum and lets a Carousel turn them, without swipes or marks and
 * vertically unless told otherwise.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { arrGroupsByRow } from '@/services/CommonUtils';

import { Carousel } from './Carousel';

type Props<Row> = {
  data: readonly Row[];
  /** Rows in sight at a time. */
  rowNum: number;
  height: number;
  /**
   * The index is the row's place on its page, so it begins at 0 again on each page.
   */
  renderRow(row: Row, index: number): ReactNode;
  auto?: boolean;
  horizontal?: boolean;
};

/** Short rows that take turns, some at a time; the reader can't move them. */
export function RowCarousel<Row>({ data, rowNum, height, renderRow, auto = true, horizontal = false }: Props<Row>) {
  return (
    <Carousel
      data={arrGroupsByRow(data, rowNum)}
      vertical={!horizontal}
      swipeable={false}
      autoPlay={auto}
      marks="none"
      style={[styles.place, { height }]}
      renderPage={(rows) => (
        <View style={[styles.page, rowNum === 1 && styles.centered]}>
          {rows.map((row, index) => (
            <View key={index}>{renderRow(row, index)}</View>
          ))}
        </View>
      )}
    />
  );
}

/**
 * A page made for one row centres it in the height; otherwise the rows stack from the top.
 */
const styles = StyleSheet.create({
  place: { flex: 1 },
  page: { flex: 1 },
  centered: { justifyContent: 'center' },
});
