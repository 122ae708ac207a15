import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

import { globals } from '@/base/globals';

import { Text } from './Text';
import { textWidth } from './textWidth';

type Props = { children: string | number; /** The room that there is. */ width: number; style?: StyleProp<TextStyle> };

/** A figure on one line, drawn smaller where it would not fit: a cut figure would be a wrong one. */
export function FigureText({ children, width, style }: Props) {
  const fontSize = (StyleSheet.flatten(style)?.fontSize ?? 14) + globals.font;
  const needed = textWidth(String(children), fontSize);
  const fitted = needed > width ? (fontSize * width) / needed : fontSize;
  return (
    <Text fixedSize numberOfLines={1} style={[styles.figure, style, { fontSize: fitted, lineHeight: fitted * 1.4 }]}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({ figure: { fontVariant: ['tabular-nums'] } });
