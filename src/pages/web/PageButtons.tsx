/*
 * Draws the controls of a web page in two forms: a pair of icons for the title bar, and a row of
 * icons with texts for the bottom. Both take the same `steps` and a separate `onClose` and keep no
 * state, so the caller alone decides what a tap does.
 */
import { StyleSheet, View } from 'react-native';

import type { GlyphName } from '@/components/icons/glyphs';
import { Icon } from '@/components/icons/Icon';
import { IconButton } from '@/components/icons/IconButton';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { globals } from '@/base/globals';

/**
 * The buttons take these functions off the object and call them alone, so they must work without
 * `this`.
 */
type Steps = { goBack(): void; goForward(): void; reload(): void };
type Props = { steps: Steps; onClose(): void };

/** The way back from a web page, in the screen's bar. */
export function PageBarButtons({ steps, onClose }: Props) {
  const size = globals.__SYS_NAV_TITLE_BAR_HEIGHT__;
  // Squares as high as the title bar keep the icons of 16 and 20 centred on one line.
  const look = { color: 'white', style: [styles.centred, { width: size, height: size }] };
  return (
    <View style={styles.barButtons}>
      <IconButton {...look} label="后退" name="chevron-left" size={16} onPress={steps.goBack} />
      <IconButton {...look} label="关闭" name="close" size={20} onPress={onClose} />
    </View>
  );
}

/** All that one can do with a web page, under it. */
export const PageToolbar = ({ steps, onClose }: Props) => (
  <View style={styles.toolbar}>
    <Tool text="后退" icon="hand-left" onPress={steps.goBack} />
    <Tool text="前进" icon="hand-left" isMirrored onPress={steps.goForward} />
    <View style={styles.gap} />
    <Tool text="关闭" icon="close" onPress={onClose} />
    <Tool text="刷新" icon="refresh" onPress={steps.reload} />
  </View>
);

type ToolProps = { text: string; icon: GlyphName; isMirrored?: boolean; onPress(): void };

/**
 * The mirror wraps the icon alone; around the whole button it would flip the text too.
 */
const Tool = ({ text, icon, isMirrored, onPress }: ToolProps) => (
  <ZVTouchableOpacity
    accessibilityRole="button"
    style={[styles.centred, styles.tool, { height: globals.__SYS_TAB_BAR_HEIGHT__ }]}
    onPress={onPress}
  >
    <View style={isMirrored && styles.mirrored}>
      <Icon name={icon} size={18} />
    </View>
    <Text style={styles.text}>{text}</Text>
  </ZVTouchableOpacity>
);

/**
 * The four tools share what the gap leaves: on a width of 360 each gets (360 - 40) / 4 = 80.
 */
const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  barButtons: { flexDirection: 'row', marginLeft: -8 },
  toolbar: { flexDirection: 'row', borderTopWidth: 0.5, borderColor: '#cccccc' },
  tool: { flex: 1 },
  text: { marginTop: 2, fontSize: 12, color: '#454545' },
  mirrored: { transform: [{ scaleX: -1 }] },
  gap: { width: 40 },
});
