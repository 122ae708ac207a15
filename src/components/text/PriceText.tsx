import { Fragment, useContext } from 'react';
import { StyleSheet, Text as PlainText, type TextProps } from 'react-native';

import { unbroken, useFittedText } from '@/native/fittedText';

import { FontOffset } from './FontOffset';
import { isPrice, priceParts } from './priceParts';
import { Text } from './Text';
import { textSize } from './textSize';

type Props = Omit<TextProps, 'children' | 'numberOfLines' | 'adjustsFontSizeToFit'> & {
  children?: string | number | null;
  /** Keeps the design size whatever font size the reader chose, unless there is too little room. */
  fixedSize?: boolean;
  /** Where a second line has no room, a range shrinks instead of breaking between its numbers. */
  oneLine?: boolean;
};

/** Lets a line end where the letters alone would not. */
const BREAK = '\u200b';

/**
 * A price, a change, a range, a size, or a name that holds figures. It never loses a figure, for a cut price looks like another one:
 * where the room is too small, it breaks between two numbers, then it shrinks. Give names beside it the
 * smaller part of what is left, and keep paddings to the view around it.
 *
 *     <PriceText style={{ fontSize: 18, color }}>{row.priceStr}</PriceText>
 */
export function PriceText({ children, fixedSize, oneLine, style, ...rest }: Props) {
  useContext(FontOffset);
  const text = String(children ?? '');
  const parts = oneLine ? [text] : priceParts(text);
  const fitted = useFittedText(parts, textSize(style, fixedSize).fontSize!);
  const look = [styles.price, isPrice(text) && styles.figures, parts.length === 1 && unbroken, style];
  return (
    <Text {...fitted} {...rest} fixedSize={fixedSize} style={look}>
      {parts.length === 1
        ? parts[0]
        : parts.map((part, index) => (
            <Fragment key={index}>
              {index > 0 && BREAK}
              <PlainText style={unbroken}>{part}</PlainText>
            </Fragment>
          ))}
    </Text>
  );
}

const styles = StyleSheet.create({
  price: { flexShrink: 1, minWidth: 0, maxWidth: '100%' },
  figures: { fontFamily: 'DIN-Medium' },
});
