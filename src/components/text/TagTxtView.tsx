/*
 * Draws a short text, after an icon if one is given, in a row that can become a bordered box or a
 * pill.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { Text } from './Text';

type Props = {
  txt?: string | number | null;
  color?: string;
  fontSize?: number;
  /** Makes the tag a bordered box. */
  borderColor?: string;
  /** Makes the tag a pill twice as high as this. */
  borderRadius?: number;
  style?: StyleProp<ViewStyle>;
  fontStyle?: StyleProp<TextStyle>;
  fontIcon?: ReactNode;
};

/** A small text tag. */
export function TagTxtView({
  txt = '',
  color = '#9DA1A2',
  fontSize = 12,
  borderColor,
  borderRadius,
  style,
  fontStyle,
  fontIcon,
}: Props) {
  // A radius of 10 gives a pill 20 high with 10 of padding at either side; 0 counts as no radius.
  // The pill stands after the bordered style, so where both are set its radius and paddings
  // replace those of the box.
  const pill = borderRadius
    ? { height: borderRadius * 2, borderRadius, paddingHorizontal: borderRadius, paddingVertical: 0 }
    : null;
  return (
    <View style={[styles.tag, borderColor ? [styles.bordered, { borderColor }] : null, pill, style]}>
      {fontIcon}
      <Text style={[{ color, fontSize }, fontStyle]}>
        {fontIcon && txt ? ' ' : ''}
        {txt}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: { flexDirection: 'row', alignItems: 'center' },
  bordered: {
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
    paddingHorizontal: 4,
    paddingVertical: 2,
  },
});
