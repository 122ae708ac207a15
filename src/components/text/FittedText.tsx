import { Fragment, useContext } from 'react';
import { StyleSheet, Text as PlainText, type TextProps } from 'react-native';

import { fittedLines, unbroken, useFittedText } from '@/native/drawing/fittedText';
import { textOf } from '@/services/values/texts';

import { FontOffset } from './FontOffset';
import { Text } from './Text';
import { textSize } from './textSize';

export type FittedTextProps = Omit<TextProps, 'children' | 'numberOfLines' | 'adjustsFontSizeToFit'> & {
  children?: string | number | null;
  /** Keeps the design size whatever font size the reader chose, unless there is too little room. */
  fixedSize?: boolean;
};

type Props = FittedTextProps & {
  /** The text in parts between which a line may end. */
  parts?: readonly string[];
};

/** Lets a line end where the letters alone would not. */
const BREAK = '\u200b';

/**
 * A short text that shrinks rather than lose a letter, such as a label or a button's; prices have
 * `PriceText`. Keep paddings to the view around it.
 */
export function FittedText({ children, parts = [textOf(children)], fixedSize, style, ...rest }: Props) {
  useContext(FontOffset);
  const fitted = useFittedText(parts, textSize(style, fixedSize).fontSize!);
  return (
    <Text {...fitted} {...rest} fixedSize={fixedSize} style={[styles.text, parts.length === 1 && unbroken, style, fittedLines]}>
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

const styles = StyleSheet.create({ text: { flexShrink: 1, minWidth: 0, maxWidth: '100%' } });
