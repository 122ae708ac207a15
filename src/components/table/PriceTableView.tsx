import {
  type LayoutChangeEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
} from 'react-native';

import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { type ColorRule, objToArrBySign, returnColorStyleByType } from '@/services/CommonUtils';

import { type CellLook, PriceTableCell, TWO_LINES } from './PriceTableCell';

type ColumnRule = readonly [column: number, rule: ColorRule];

type Props<Row> = CellLook & {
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
  /**
   * A column and how its cells are coloured. The map that a ready-made layout holds names no one
   * column, so that a table given such a layout as it is stays without colours.
   */
  colorRule?: ColumnRule | Record<number, ColorRule>;
  /** Columns that take the colour of the `colorRule` column's cell in the same row. */
  useColorRuleIndexArray?: readonly number[];
  /** Gives that colour to the lines of two-line cells that have no rule of their own. */
  useColorRuleWhenExtraColorIsNull?: boolean;
  tableItemClick?(row: Row, index: number): void;
  onLayout?(event: LayoutChangeEvent): void;
  /** The background of every other row, from the first on; there are no lines between rows then. */
  rowBgColor?: string;
  /** Only the body scrolls, within the height that the table has. */
  fixedHeaderAndBodyScrollable?: boolean;
};

const HEADERS = ['料型', '价格(不含税)', '描述'];
const KEYS = ['name', 'priceStr', 'describe'];
const WIDTHS = [1.5, 1.5, 3];
const RULE: ColumnRule = [1, 'red'];

const isColumnRule = (rule: object): rule is ColumnRule => Array.isArray(rule);

/** Records as a table, the changes of prices in colour. */
export function PriceTableView<Row extends object>(props: Props<Row>) {
  const {
    data,
    headers = HEADERS,
    itemKeys = KEYS,
    flexArr = WIDTHS,
    colorRule = RULE,
    colorRuleExtra,
    useColorRuleIndexArray: sharing,
    tableItemClick,
    rowBgColor,
    fixedHeaderAndBodyScrollable: bodyScrolls = false,
  } = props;
  const [ruleColumn, rule] = isColumnRule(colorRule) ? colorRule : [];
  const lines = { textColor: props.textColor, showBorder: props.showBorder };
  const bodyLook: CellLook = {
    ...lines,
    itemNotCenter: props.itemNotCenter,
    colorRuleExtra,
    numberOfLines: rowBgColor ? 2 : undefined,
  };

  const drawHeader = () => (
    <View
      style={[
        styles.row,
        { backgroundColor: props.headerBgColor ?? '#d7e6f8' },
        props.showHeaderBottomLine && {
          borderBottomWidth: StyleSheet.hairlineWidth,
          borderBottomColor: props.headerBottomLineColor ?? '#D8D8D8',
        },
      ]}
    >
      {headers.map((title, column) => (
        <PriceTableCell
          key={column}
          {...{ column, text: title, width: flexArr[column], textStyle: props.headerTextStyle }}
          {...lines}
        />
      ))}
    </View>
  );

  const drawRow = (row: Row, index: number) => {
    const cells = objToArrBySign(row, itemKeys, colorRuleExtra ? TWO_LINES : '');
    if (!Array.isArray(cells)) return null;
    const needsRowColor = props.useColorRuleWhenExtraColorIsNull || sharing;
    const rowColor =
      needsRowColor && ruleColumn !== undefined
        ? returnColorStyleByType(rule, cells[ruleColumn])
        : undefined;
    const background = rowBgColor && index % 2 === 0 ? rowBgColor : 'white';
    return (
      <ZVTouchableOpacity
        key={index}
        testID="table-row"
        activeOpacity={0.7}
        disabled={!tableItemClick}
        style={[
          styles.row,
          { backgroundColor: background },
          !rowBgColor && index > 0 && styles.separated,
        ]}
        onPress={() => tableItemClick?.(row, index)}
      >
        {cells.map((text, column) => (
          <PriceTableCell
            key={column}
            {...bodyLook}
            {...{ column, text, width: flexArr[column], rowColor }}
            textStyle={[
              column === ruleColumn && returnColorStyleByType(rule, text),
              sharing?.includes(column) && rowColor,
            ]}
          />
        ))}
      </ZVTouchableOpacity>
    );
  };

  const rows = data?.map(drawRow);
  return (
    <View style={bodyScrolls && styles.bounded} onLayout={props.onLayout}>
      {!props.hideHeader && drawHeader()}
      {bodyScrolls ? <ScrollView showsVerticalScrollIndicator={false}>{rows}</ScrollView> : rows}
    </View>
  );
}

const styles = StyleSheet.create({
  bounded: { flex: 1 },
  row: { flexDirection: 'row', minHeight: 48 },
  separated: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: '#D8D8D8' },
});
