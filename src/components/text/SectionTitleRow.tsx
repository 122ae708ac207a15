/*
 * Draws the heading row of a section from left to right: an optional picture, the title, a middle
 * that stretches and, unless showMore is off, a hint with an arrow. The whole row is one
 * touchable, so its press goes through the guard of ZVTouchableOpacity, and a second tap right
 * after the first is dropped. The caller's styles come last in their lists and win over the
 * defaults.
 */
import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';

import { Text } from './Text';

type Props = {
  tag?: string | null;
  iconSource?: ImageSourcePropType;
  iconStyle?: StyleProp<ImageStyle>;
  /** Fills the space after the title. */
  middleView?: ReactNode;
  /**
   * On by default, whether or not a callback is given.
   */
  showMore?: boolean;
  moreText?: string;
  showBotLine?: boolean;
  borderBottomColor?: string;
  bgColor?: string;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** Called on a tap anywhere on the row. */
  callback?(): void;
};

/** The head of a section. */
export function SectionTitleRow({
  tag,
  iconSource,
  iconStyle,
  middleView,
  showMore = true,
  moreText = '更多',
  showBotLine = false,
  borderBottomColor = '#cccccc',
  bgColor: backgroundColor = 'white',
  textStyle,
  containerStyle,
  callback,
}: Props) {
  // False when no line is wanted, which a style list skips.
  const line = showBotLine && { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor };
  return (
    <ZVTouchableOpacity
      activeOpacity={1}
      style={[styles.row, { backgroundColor }, line, containerStyle]}
      onPress={callback}
    >
      {iconSource !== undefined && <Image source={iconSource} style={[styles.icon, iconStyle]} />}
      <Text style={[styles.title, textStyle]}>{tag}</Text>
      <View style={styles.middle}>{middleView}</View>
      {showMore && (
        <>
          <Text numberOfLines={1} style={styles.more}>{moreText}</Text>
          <View style={styles.arrow}>
            <Icon name="chevron-right" size={20 + globals.font} color="#AAAAAA" />
          </View>
        </>
      )}
    </ZVTouchableOpacity>
  );
}

/**
 * The title may shrink and the hint may not, so a long title wraps while the words at the right
 * keep their width.
 */
const styles = StyleSheet.create({
  row: { padding: 10, flexDirection: 'row', alignItems: 'center' },
  icon: { width: 20, height: 20, marginRight: 4 },
  title: { flexShrink: 1, fontSize: 16, color: 'black' },
  middle: { flex: 1 },
  more: { flexShrink: 0, fontSize: 14, color: '#808080' },
  arrow: { margin: 3 },
});
