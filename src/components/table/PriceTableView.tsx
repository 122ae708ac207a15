import { useCallback, useEffect, useRef } from 'react';
import {
  FlatList,
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
} from 'react-native';

import { type ColorRule, objToArrBySign, returnColorStyleByType } from '@/services/CommonUtils';
import { globals } from '@/base/globals';

import { type CellProps, PriceTableCell } from './PriceTableCell';
import { PriceTableRow } from './PriceTableRow';

/** Stands between the two fields of a cell that shows them in two lines. */
const TWO_LINES = '槑囧槑';

type ColumnRule = readonly [column: number, rule: ColorRule];

type Props<Row> = {
  data?: readonly Row[] | null;
  headers?: readonly string[];
  /** The field of each column; "price+change" shows two fields. */
  itemKeys?: readonly string[];
  /** The width of each column: points above 10, otherwise a share of the free width. */
  flexArr?: readonly number[];
  headerBgColor?: string;
  headerTextStyle?: StyleProp<TextStyle>;
  showHeaderBottomLine?: boolean;
  headerBottomLineColor?: string;
  hideHeader?: boolean;
  textColor?: string;
  /** Lines between the columns. */
  showBorder?: boolean;
  /** Columns that stand at the left instead of in the middle. */
  itemNotCenter?: readonly number[];
  /**
   * A column and how its cells are coloured. The map that a ready-made layout holds names no one
   * column, so that a table given such a layout as it is stays without colours.
   */
  colorRule?: ColumnRule | Record<number, ColorRule>;
  /** For columns with two lines: the rule of each line, which sees the text of both. */
  colorRuleExtra?: Record<number, { color1?: ColorRule; color2?: ColorRule }>;
  /** Columns that take the colour of the `colorRule` column's cell in the same row. */
  useColorRuleIndexArray?: readonly number[];
  /** Gives that colour to the lines of two-line cells that have no rule of their own. */
  useColorRuleWhenExtraColorIsNull?: boolean;
  tableItemClick?(row: Row, index: number): void;
  onLayout?(event: LayoutChangeEvent): void;
  /** The background of every other row, from the first on; there are no lines between rows then. */
  rowBgColor?: string;
  /** Only the body scrolls, within the height that the table has, and draws just what is near. */
  fixedHeaderAndBodyScrollable?: boolean;
};

const HEADERS = ['料型', '价格(不含税)', '描述'];
const KEYS = ['name', 'priceStr', 'describe'];
const WIDTHS = [1.5, 1.5, 3];
const RULE: ColumnRule = [1, 'red'];

const isColumnRule = (rule: object): rule is ColumnRule => Array.isArray(rule);

/**
 * Records as a table, the changes of prices in colour. A row is drawn again only when something that
 * it shows has changed, however often the owner draws the table.
 */
export function PriceTableView<Row extends object>(props: Props<Row>) {
  const {
    data,
    headers = HEADERS,
    itemKeys = KEYS,
    flexArr = WIDTHS,
    colorRule = RULE,
    colorRuleExtra,
    useColorRuleIndexArray: sharing,
    textColor: color = '#454545',
    showBorder = true,
    rowBgColor,
    fixedHeaderAndBodyScrollable: bodyScrolls = false,
  } = props;
  const [ruleColumn, rule] = isColumnRule(colorRule) ? colorRule : [];
  const frameOf = (column: number) => ({
    width: flexArr[column],
    hasBorder: showBorder && column > 0,
  });

  const latest = useRef(props);
  useEffect(() => {
    latest.current = props;
  });
  const press = useCallback((index: number) => {
    const row = latest.current.data?.[index];
    if (row) latest.current.tableItemClick?.(row, index);
  }, []);

  const drawHeader = () => (
    <View
      style={[
        styles.header,
        { backgroundColor: props.headerBgColor ?? '#d7e6f8' },
        props.showHeaderBottomLine && {
          borderBottomWidth: StyleSheet.hairlineWidth,
          borderBottomColor: props.headerBottomLineColor ?? '#D8D8D8',
        },
      ]}
    >
      {headers.map((text, column) => (
        <PriceTableCell
          key={column}
          {...frameOf(column)}
          text={text}
          style={[{ color }, props.headerTextStyle]}
        />
      ))}
    </View>
  );

  const cellOf = (text: unknown, column: number, rowColor: StyleProp<TextStyle>): CellProps => {
    const frame = { ...frameOf(column), isLeft: props.itemNotCenter?.includes(column) };
    if (typeof text === 'string' && text.includes(TWO_LINES)) {
      const [first, second] = text.split(TWO_LINES);
      const { color1, color2 } = colorRuleExtra?.[column] ?? {};
      const style = [{ color }, rowColor, returnColorStyleByType(color1, text)];
      const secondStyle = [{ color }, rowColor, returnColorStyleByType(color2, text)];
      return { ...frame, text: first, second, style, secondStyle };
    }
    const own = column === ruleColumn && returnColorStyleByType(rule, text);
    return { ...frame, text, style: [{ color }, own, sharing?.includes(column) && rowColor] };
  };

  const drawRow = (row: Row, index: number) => {
    const texts = objToArrBySign(row, itemKeys, colorRuleExtra ? TWO_LINES : '');
    if (!Array.isArray(texts)) return null;
    const needsRowColor = props.useColorRuleWhenExtraColorIsNull || sharing;
    const rowColor =
      needsRowColor && ruleColumn !== undefined
        ? returnColorStyleByType(rule, texts[ruleColumn])
        : undefined;
    return (
      <PriceTableRow
        key={index}
        index={index}
        cells={texts.map((text, column) => cellOf(text, column, rowColor))}
        numberOfLines={rowBgColor ? 2 : undefined}
        background={rowBgColor && index % 2 === 0 ? rowBgColor : 'white'}
        isSeparated={!rowBgColor && index > 0}
        font={globals.font}
        onPress={props.tableItemClick && press}
      />
    );
  };

  return (
    <View style={bodyScrolls && styles.bounded} onLayout={props.onLayout}>
      {!props.hideHeader && drawHeader()}
      {bodyScrolls ? (
        <FlatList
          data={data}
          renderItem={({ item, index }) => drawRow(item, index)}
          keyExtractor={(_, index) => String(index)}
          initialNumToRender={SCREENFUL}
          windowSize={WINDOW_SIZE}
          showsVerticalScrollIndicator={false}
        />
      ) : (
        data?.map(drawRow)
      )}
    </View>
  );
}

/** More rows than any phone shows at a time. */
const SCREENFUL = 20;
/** In visible lengths; the rows of one screen above and below are ready. */
const WINDOW_SIZE = 3;

const styles = StyleSheet.create({
  bounded: { flex: 1 },
  header: { flexDirection: 'row', minHeight: 48 },
});
