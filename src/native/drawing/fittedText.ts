import type { TextProps, TextStyle } from 'react-native';

/** For a text, or a piece of one, that stays on one line. */
export const unbroken: TextStyle = {};

/** A fixed line height doesn't shrink with the letters: in a frame that rounding left a hair lower, no size would fit. */
export const fittedLines: TextStyle = { lineHeight: undefined };

/** Props that let a text shrink until it needs no more than its lines, which are as many as its parts. */
export const useFittedText = (parts: readonly string[], _fontSize: number): TextProps => ({
  numberOfLines: parts.length,
  adjustsFontSizeToFit: true,
});
