import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { holdsFigures } from '@/components/text/priceParts';
import { PriceText } from '@/components/text/PriceText';
import { Text } from '@/components/text/Text';
import { globals } from '@/base/globals';

export type CellProps = {
  text: unknown;
  /** A smaller line under the text. */
  second?: string;
  /** Points above 10, otherwise a share of the free width. */
  width?: number;
  isLeft?: boolean;
  hasBorder?: boolean;
  numberOfLines?: number;
  style?: StyleProp<TextStyle>;
  secondStyle?: StyleProp<TextStyle>;
};

/** Widths above this are points, others shares. */
const LARGEST_SHARE = 10;

/** Such as 万吨/日, which no line may end in. */
const isUnit = (text: unknown) => /^[^/]{1,3}\/[^/]{1,2}$/.test(String(text ?? ''));

export function PriceTableCell({ text, second, width = 1, isLeft, hasBorder, ...look }: CellProps) {
  const { numberOfLines } = look;
  const aligned = isLeft && styles.leftText;
  const line = (content: unknown, style: StyleProp<TextStyle>) =>
    holdsFigures(content) || isUnit(content) ? (
      <PriceText style={style}>{content as string}</PriceText>
    ) : (
      <Text numberOfLines={numberOfLines} style={style}>
        {content as string}
      </Text>
    );
  return (
    <View
      style={[
        styles.cell,
        // Times and prices are to stay on one line at large font sizes.
        width > LARGEST_SHARE ? { width: width + 2 * globals.font } : { flex: width },
        hasBorder && styles.border,
        isLeft && styles.left,
      ]}
    >
      {line(text, [styles.text, aligned, look.style])}
      {Boolean(second) && line(second, [styles.small, aligned, look.secondStyle])}
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { paddingHorizontal: 4, paddingVertical: 10, alignItems: 'center', justifyContent: 'center' },
  left: { alignItems: 'flex-start' },
  leftText: { textAlign: 'left' },
  border: { borderLeftWidth: StyleSheet.hairlineWidth, borderLeftColor: '#D8D8D8' },
  // Without its own limit a long number would rather leave the cell than break.
  text: { maxWidth: '100%', fontSize: 15, lineHeight: 20, textAlign: 'center' },
  small: { maxWidth: '100%', fontSize: 12, textAlign: 'center' },
});
