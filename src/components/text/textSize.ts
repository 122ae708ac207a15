import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { globals } from '@/base/globals';

const DEFAULT_SIZE = 14;

/** The design size plus the reader's font offset; a fixed line height grows by half of that. */
export function textSize(style: StyleProp<TextStyle>, fixedSize = false): TextStyle {
  const { fontSize = DEFAULT_SIZE, lineHeight } = StyleSheet.flatten(style) ?? {};
  const offset = fixedSize ? 0 : globals.font;
  return lineHeight
    ? { fontSize: fontSize + offset, lineHeight: lineHeight + offset / 2 }
    : { fontSize: fontSize + offset };
}
