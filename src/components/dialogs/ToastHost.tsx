import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';

import { Text } from '@/components/text/Text';
import { nativeDriver } from '@/native/drawing/nativeDriver';
import {
  HIDE_TOAST_EVENT,
  TOAST_EVENT,
  type ToastRequest,
  ToastUtils,
} from '@/services/alerts/ToastUtils';
import { events } from '@/base/events';

const FADE_MS = 120;

/** Draws the latest toast; a new one takes the place of the last. */
export function ToastHost() {
  const [toast, setToast] = useState<ToastRequest | null>(null);
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const hide = (ended: ToastRequest) => setToast((shown) => (shown === ended ? null : shown));
    const releases = [events.on(TOAST_EVENT, setToast), events.on(HIDE_TOAST_EVENT, hide)];
    return () => releases.forEach((release) => release());
  }, []);

  useEffect(() => {
    if (!toast) return;
    const fade = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: FADE_MS, useNativeDriver: nativeDriver });
    opacity.setValue(0);
    fade(1).start();
    const timer = setTimeout(() => {
      fade(0).start(({ finished }) => finished && ToastUtils.hide(toast));
    }, toast.duration);
    return () => clearTimeout(timer);
  }, [toast, opacity]);

  if (!toast) return null;
  const place = toast.position
    ? { justifyContent: 'flex-end' as const, paddingBottom: Math.abs(toast.position) }
    : { justifyContent: 'center' as const };
  return (
    <Animated.View pointerEvents="box-none" style={[styles.cover, place, { opacity }]}>
      <Pressable style={styles.toast} onPress={() => setToast(null)}>
        <Text style={styles.text} role="status">
          {toast.text}
        </Text>
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, zIndex: 1100, alignItems: 'center' },
  toast: {
    maxWidth: '80%',
    borderRadius: 6,
    paddingHorizontal: 14,
    paddingVertical: 10,
    backgroundColor: 'rgba(0,0,0,0.8)',
  },
  text: { textAlign: 'center', fontSize: 15, color: 'white' },
});
