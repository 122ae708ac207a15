import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { objToArr, type PriceTableLayout, returnColorStyleByType } from '@/services/CommonUtils';
import { globals } from '@/base/globals';

import { PriceTableCell } from './PriceTableCell';
import { PriceTableRow } from './PriceTableRow';

type HeadProps = { layout: PriceTableLayout; textStyle?: StyleProp<TextStyle> };

/**
 * Column titles and rows for tables that a `ListView` loads; `PriceTableView` draws rows that are there
 * already. Layouts come from `priceTableLayout` by name, or from `tableLayoutOf` for columns that the server
 * chooses.
 *
 *     <ListView headerView={() => <ListTableHead layout={layout} />} renderItem={(row) => (
 *       <ListTableRow layout={layout} row={row} onPress={() => openHistory(historyOf(row))} />
 *     )} … />
 */
export function ListTableHead({ layout, textStyle }: HeadProps): ReactNode {
  return (
    <View style={styles.head}>
      {layout.headers.map((text, column) => (
        <PriceTableCell key={column} text={text} width={layout.flexArr[column]} style={[styles.title, textStyle]} />
      ))}
    </View>
  );
}

type RowProps = {
  layout: PriceTableLayout;
  row: object;
  /** Gives all cells one colour, in place of the layout's rules. */
  color?: string;
  onPress?(): void;
};

export function ListTableRow({ layout, row, color, onPress }: RowProps): ReactNode {
  const texts: unknown[] = objToArr(row, layout.itemKeys) as unknown[];
  const cells = texts.map((text, column) => ({
    text,
    width: layout.flexArr[column],
    style: [styles.text, color ? { color } : returnColorStyleByType(layout.colorRule[column], text)],
  }));
  return (
    <PriceTableRow index={0} cells={cells} background="white" isSeparated={false} font={globals.font} onPress={onPress} />
  );
}

const styles = StyleSheet.create({
  head: { minHeight: 40, flexDirection: 'row', backgroundColor: '#F7F7F7' },
  title: { fontSize: 14, color: '#454545' },
  text: { fontSize: 14, color: '#454545' },
});
