import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

import { globals } from '@/base/globals';

import { Text } from './Text';
import { fittedSize } from './textWidth';

type Props = {
  children: string | number;
  /** The room that there is; without it the figure takes what it needs. */
  width?: number;
  style?: StyleProp<TextStyle>;
};

const LINE = 1.3;

/** How high a figure of that design size stands at most. */
export const figureHeight = (fontSize: number) => (fontSize + globals.font) * LINE;

/** A figure on one line, drawn smaller where it would not fit: a cut figure would be a wrong one. */
export function FigureText({ children, width = Infinity, style }: Props) {
  const fitted = fittedSize(String(children), (StyleSheet.flatten(style)?.fontSize ?? 14) + globals.font, width);
  return (
    <Text fixedSize numberOfLines={1} style={[styles.figure, style, { fontSize: fitted, lineHeight: fitted * LINE }]}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({ figure: { fontVariant: ['tabular-nums'] } });
