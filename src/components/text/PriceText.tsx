import { StyleSheet } from 'react-native';

import { textOf } from '@/services/values/texts';

import { FittedText, type FittedTextProps } from './FittedText';
import { isPrice, priceParts } from './priceParts';

type Props = FittedTextProps & {
  /** Where a second line has no room, a range shrinks instead of breaking between its numbers. */
  oneLine?: boolean;
};

/**
 * A price, a change, a range, a size, or a name that holds figures. It never loses a figure, for a cut
 * price looks like another one: where the room is too small, it breaks between two numbers, then it
 * shrinks. Give names beside it the smaller part of what is left, and keep paddings to the view around it.
 *
 *     <PriceText style={{ fontSize: 18, color }}>{row.priceStr}</PriceText>
 */
export function PriceText({ children, oneLine, style, ...rest }: Props) {
  const text = textOf(children);
  return (
    <FittedText {...rest} parts={oneLine ? [text] : priceParts(text)} style={[isPrice(text) && styles.figures, style]} />
  );
}

const styles = StyleSheet.create({ figures: { fontFamily: 'DIN-Medium' } });
