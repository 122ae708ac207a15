import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Text } from '@/components/text/Text';
import { TOAST_EVENT, type ToastRequest } from '@/services/ToastUtils';
import { events } from '@/shell/events';

/** Draws the latest toast; a new one takes the place of the last. */
export function ToastHost() {
  const [toast, setToast] = useState<ToastRequest | null>(null);
  useEffect(() => events.on(TOAST_EVENT, setToast), []);
  useEffect(() => {
    if (!toast) return;
    const timer = setTimeout(() => setToast(null), toast.duration);
    return () => clearTimeout(timer);
  }, [toast]);

  if (!toast) return null;
  const place = toast.position
    ? { justifyContent: 'flex-end' as const, paddingBottom: Math.abs(toast.position) }
    : { justifyContent: 'center' as const };
  return (
    <View pointerEvents="box-none" style={[styles.cover, place]}>
      <Pressable style={styles.toast} onPress={() => setToast(null)}>
        <Text style={styles.text} role="status">
          {toast.text}
        </Text>
      </Pressable>
    </View>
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
