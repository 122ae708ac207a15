import type { TextProps, TextStyle } from 'react-native';

/** For a text, or a piece of one, that stays on one line. */
export const unbroken: TextStyle = {};

/** Props that let a text shrink until it needs no more than its lines, which are as many as its parts. */
export const useFittedText = (parts: readonly string[], _fontSize: number): TextProps => ({
  numberOfLines: parts.length,
  adjustsFontSizeToFit: true,
});
