import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { type ColorRule, returnColorStyleByType } from '@/services/CommonUtils';

/** Stands between the two fields of a cell that shows them in two lines. */
export const TWO_LINES = '槑囧槑';

/** What the cells of a table have in common. */
export type CellLook = {
  textColor?: string;
  /** Lines between the columns. */
  showBorder?: boolean;
  /** Columns that stand at the left instead of in the middle. */
  itemNotCenter?: readonly number[];
  /** For columns with two lines: the rule of each line, which sees the text of both. */
  colorRuleExtra?: Record<number, { color1?: ColorRule; color2?: ColorRule }>;
  numberOfLines?: number;
};

type Props = CellLook & {
  column: number;
  text: unknown;
  width?: number;
  textStyle?: StyleProp<TextStyle>;
  rowColor?: StyleProp<TextStyle>;
};

/** Widths above this are points, others shares. */
const LARGEST_SHARE = 10;

export function PriceTableCell(props: Props) {
  const { column, text, width = 1, textColor: color = '#454545', showBorder = true } = props;
  const isLeft = props.itemNotCenter?.includes(column) && styles.left;
  return (
    <View
      style={[
        styles.cell,
        width > LARGEST_SHARE ? { width } : { flex: width },
        showBorder && column > 0 && styles.border,
        isLeft,
      ]}
    >
      {typeof text === 'string' && text.includes(TWO_LINES) ? (
        <TwoLines {...props} text={text} color={color} />
      ) : (
        <Text numberOfLines={props.numberOfLines} style={[styles.text, { color }, isLeft && styles.leftText, props.textStyle]}>
          {text as string}
        </Text>
      )}
    </View>
  );
}

function TwoLines({
  column,
  text,
  color,
  rowColor,
  colorRuleExtra,
  itemNotCenter,
  numberOfLines,
}: Props & { text: string; color: string }) {
  const [first, second] = text.split(TWO_LINES);
  const { color1, color2 } = colorRuleExtra?.[column] ?? {};
  const base = [{ color }, itemNotCenter?.includes(column) && styles.leftText, rowColor];
  return (
    <>
      <Text
        numberOfLines={numberOfLines}
        style={[styles.text, base, returnColorStyleByType(color1, text)]}
      >
        {first}
      </Text>
      {second !== '' && (
        <Text
          numberOfLines={numberOfLines}
          style={[styles.small, base, returnColorStyleByType(color2, text)]}
        >
          {second}
        </Text>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  cell: { paddingHorizontal: 6, paddingVertical: 10, alignItems: 'center', justifyContent: 'center' },
  left: { alignItems: 'flex-start' },
  leftText: { textAlign: 'left' },
  border: { borderLeftWidth: StyleSheet.hairlineWidth, borderLeftColor: '#D8D8D8' },
  text: { fontSize: 15, lineHeight: 20, textAlign: 'center' },
  small: { fontSize: 12, textAlign: 'center' },
});
