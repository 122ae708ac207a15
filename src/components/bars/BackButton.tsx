import { StyleSheet } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';

type Props = { color?: string; /** By how much it is wider than high. */ extraWidth?: number; onPress(): void };

/** The chevron at the left of a screen's bar. */
export function BackButton({ color = 'white', extraWidth = 10, onPress }: Props) {
  const size = globals.__SYS_NAV_TITLE_BAR_HEIGHT__;
  return (
    <ZVTouchableOpacity
      testID="navigator-back"
      accessibilityRole="button"
      accessibilityLabel="返回"
      activeOpacity={0.7}
      style={[styles.back, { width: size + extraWidth, height: size }]}
      onPress={onPress}
    >
      <Icon name="chevron-left" size={16} color={color} />
    </ZVTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  back: { paddingLeft: 12, justifyContent: 'center', alignItems: 'flex-start' },
});
