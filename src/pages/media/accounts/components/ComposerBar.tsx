/*
 * Shows three buttons that add text, add a picture or open the preview. On Android one animated
 * value, `room`, drives both the height and the opacity, so the bar folds away while the keyboard
 * is shown and returns afterwards. Elsewhere the value stays at 1.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import type { GlyphName } from '@/components/icons/glyphs';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/text/Text';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { watchKeyboard } from '@/native/input/keyboard';
import { isIphoneX } from '@/services/device/device';
import { globals } from '@/base/globals';

type Props = { onText(): void; onPicture(): void; onPreview(): void };

const TOGGLE_MS = 100;
const NOTCH = 20;

/** What can be added to an article. On Android it makes room for the keyboard. */
export function ComposerBar({ onText, onPicture, onPreview }: Props) {
  // 1 is fully open and 0 folded. The state initialiser keeps the same value across renders, so a
  // render doesn't reset a running animation.
  const [room] = useState(() => new Animated.Value(1));
  // What `watchKeyboard` returns becomes the effect's cleanup. The native driver is off because it
  // can't animate a height.
  useEffect(
    () =>
      globals.__IS_ANDROID__
        ? watchKeyboard(({ shown }) =>
            Animated.timing(room, { toValue: shown ? 0 : 1, duration: TOGGLE_MS, useNativeDriver: false }).start(),
          )
        : undefined,
    [room],
  );
  const notch = isIphoneX() ? NOTCH : 0;
  // Scales with the screen: a width of 375 gives 51 after truncation, and 71 with the notch, which
  // is also the bottom padding that keeps the buttons above it.
  const height = Math.trunc((44 * globals.__ScreenWidth__) / 320) + notch;
  return (
    <Animated.View style={[styles.bar, { opacity: room, height: Animated.multiply(room, height), paddingBottom: notch }]}>
      <Item icon="report" label="文字" onPress={onText} />
      <Item icon="image" label="图片" onPress={onPicture} />
      <Item icon="eye" label="预览" onPress={onPreview} />
    </Animated.View>
  );
}

const Item = ({ icon, label, onPress }: { icon: GlyphName; label: string; onPress(): void }) => (
  <ZVTouchableOpacity accessibilityRole="button" activeOpacity={0.6} style={styles.item} onPress={onPress}>
    <Icon name={icon} size={20} color="#606060" />
    <Text fixedSize style={styles.label}>
      {label}
    </Text>
  </ZVTouchableOpacity>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    overflow: 'hidden',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#D8D8D8',
    backgroundColor: '#F4F6FA',
  },
  item: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 3 },
  label: { fontSize: 12, color: '#808080' },
});
