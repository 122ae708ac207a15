/*
 * Shows a retry sign inside one large touch area that runs the reload action, or nothing while its
 * flag is off.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';

import { RetrySign } from './RetrySign';

type Props = { isVisible?: boolean; reloadAction?: () => void; customStyle?: StyleProp<ViewStyle> };

/** Covers the screen below its bar; a tap anywhere loads again. */
export function ReloadView({ isVisible = false, reloadAction, customStyle }: Props) {
  if (!isVisible) return null;
  return (
    <ZVTouchableOpacity
      activeOpacity={1}
      style={[styles.cover, { top: globals.__SYS_NAV_BAR_HEIGHT__ }, customStyle]}
      onPress={reloadAction}
    >
      <RetrySign text="点击重新加载" />
    </ZVTouchableOpacity>
  );
}

/**
 * The top edge is missing here because it comes from globals at each draw; customStyle follows it
 * and may move the area.
 */
const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
