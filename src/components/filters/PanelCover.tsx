import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { useBackKey } from '@/components/screen/useBackKey';
import { ZVTouchableOpacity } from '@/components/touch/ZVTouchableOpacity';
import { nativeDriver } from '@/native/drawing/nativeDriver';
import { watchKeyboard } from '@/native/input/keyboard';

type Props = {
  /** How far below the top of the surrounding view the cover starts. */
  top: number;
  /** Opacity of the black backdrop. */
  dim: number;
  /** Time in ms in which the backdrop darkens. */
  fade?: number;
  onClose: () => void;
  /** The panel, at the top of the cover. */
  children: ReactNode;
};

/** Lays an open filter panel over the content. */
export function PanelCover({ top, dim, fade = 0, onClose, children }: Props) {
  const [opacity] = useState(() => new Animated.Value(fade ? 0 : dim));
  useEffect(() => {
    const darken = { toValue: dim, duration: fade, easing: Easing.linear, useNativeDriver: nativeDriver };
    Animated.timing(opacity, darken).start();
  }, [dim, fade, opacity]);

  return (
    <View style={[styles.cover, { top }]}>
      <PanelBackdrop opacity={opacity} onClose={onClose} />
      {children}
    </View>
  );
}

/** The darkened content beside an open panel; a tap on it, the back key and a search close that. */
export function PanelBackdrop({ opacity, onClose }: { opacity: Animated.Value; onClose: () => void }) {
  useBackKey(onClose);
  const keyboardMoves = useEffectEvent((isShown: boolean) => isShown && onClose());
  useEffect(() => watchKeyboard(({ shown }) => keyboardMoves(shown)), []);
  return (
    <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, { opacity }]}>
      <ZVTouchableOpacity
        testID="filter-backdrop"
        accessibilityLabel="关闭筛选"
        activeOpacity={1}
        style={styles.fill}
        onPress={onClose}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', left: 0, right: 0, bottom: 0, zIndex: 10, overflow: 'hidden' },
  backdrop: { backgroundColor: 'black' },
  fill: { flex: 1 },
});
