/*
 * Wraps a tab strip and lays a gradient over its right edge, as a hint that more choices follow.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { TabStrip } from '@/components/tabs/TabStrip';

/**
 * Ends in the row's own white; on another ground the fade would show as a strip.
 */
const FADE = ['rgba(255, 255, 255, 0.1)', 'white'] as const;

/** A row of choices that fades out at its right edge, where it scrolls. */
export function ScrollingRow({ children, selected }: { children: ReactElement[]; selected: number }) {
  return (
    <View style={styles.row}>
      <TabStrip selected={selected} contentStyle={styles.content}>
        {children}
      </TabStrip>
      <LinearGradient colors={FADE} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.fade} />
    </View>
  );
}

/**
 * The right padding equals the fade's width of 30, so the last choice can scroll clear of it. The
 * fade takes no touches, which leaves the choices beneath it tappable.
 */
const styles = StyleSheet.create({
  row: { minHeight: 50, justifyContent: 'center', backgroundColor: 'white' },
  content: { paddingHorizontal: 10, paddingRight: 30, alignItems: 'center', gap: 10 },
  fade: { position: 'absolute', top: 0, right: 0, bottom: 0, width: 30, pointerEvents: 'none' },
});
