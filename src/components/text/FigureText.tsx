import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

import { globals } from '@/base/globals';

import { PriceText } from './PriceText';

type Props = {
  children: string | number;
  /** The room that there is, where the view around it does not tell. */
  width?: number;
  style?: StyleProp<TextStyle>;
};

const LINE = 1.3;

/** How high a figure of that design size stands at most. */
export const figureHeight = (fontSize: number) => (fontSize + globals.font) * LINE;

/** The largest design size of a figure that stands no higher than that. */
export const figureSizeIn = (height: number) => height / LINE - globals.font;

/** A `PriceText` on one line in a place of fixed size, such as beside a chart. */
export function FigureText({ children, width, style }: Props) {
  const fontSize = (StyleSheet.flatten(style)?.fontSize ?? 14) + globals.font;
  return (
    <PriceText oneLine fixedSize style={[{ maxWidth: width }, style, { fontSize, lineHeight: fontSize * LINE }]}>
      {children}
    </PriceText>
  );
}
