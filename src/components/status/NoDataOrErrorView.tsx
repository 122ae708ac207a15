/*
 * Shows a centred alert glyph over a line of text in place of content, or nothing at all while its
 * flag is off.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { globals } from '@/base/globals';

/**
 * isVisible defaults to false, so the view stays hidden until the owner passes true. customStyle
 * is applied last and can override the white, centred area.
 */
type Props = {
  isVisible?: boolean;
  text?: string;
  textColor?: string;
  textFontSize?: number;
  customStyle?: StyleProp<ViewStyle>;
};

/** Fills an area that is empty or could not be loaded. */
export function NoDataOrErrorView({
  isVisible = false,
  text = '暂无数据',
  textColor = 'gray',
  textFontSize = 14,
  customStyle,
}: Props) {
  if (!isVisible) return null;
  return (
    <View style={[styles.area, customStyle]}>
      <Icon name="alert" size={18 + globals.font} color={textColor} />
      <Text style={{ fontSize: textFontSize, color: textColor }}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' },
});
