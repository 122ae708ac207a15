import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { windowSize } from '@/native/device/device';

const FULL_WIDTH = windowSize().width;

type Props = {
  hidden?: boolean;
  isHorizontal?: boolean;
  width?: number;
  height?: number;
  color?: string;
  /** Adds a border under a horizontal line. */
  showBorder?: boolean;
  borderBottomColor?: string;
  style?: StyleProp<ViewStyle>;
};

export const LineView = memo(function LineView({
  hidden = false,
  isHorizontal = true,
  width,
  height,
  color: backgroundColor = '#EFEFEF',
  showBorder = false,
  borderBottomColor = '#cccccc',
  style,
}: Props) {
  if (hidden) return null;
  if (!isHorizontal) {
    return <View style={[{ width: width || StyleSheet.hairlineWidth, height, backgroundColor }, style]} />;
  }
  const line = { width: width || FULL_WIDTH, height: height || StyleSheet.hairlineWidth, backgroundColor };
  return <View style={[line, showBorder && { borderBottomWidth: 0.5, borderBottomColor }, style]} />;
});
