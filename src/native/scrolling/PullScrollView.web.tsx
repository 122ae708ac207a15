import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  ActivityIndicator,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';

import { device } from '../device/device';
import { listenToPull } from './pullGesture.web';
import type { PullPhase, PullProps } from './PullScrollView';

export const PULL_HEIGHT = 60;

/** The browser's own scrolling knows no pull to refresh: fingers and mice are followed here. */
export function PullScrollView({ ref, style, refreshable, refreshing, onRefresh, ...rest }: PullProps) {
  const { header, colors, progressBackgroundColor, tintColor, pagingEnabled, ...scroll } = rest;
  const scroller = useRef<ScrollView>(null);
  const [pulled, setPulled] = useState(0);
  useImperativeHandle(ref, () => scroller.current!);

  const refresh = useRef(onRefresh);
  useEffect(() => {
    refresh.current = onRefresh;
  });
  useEffect(() => {
    if (!refreshable || refreshing) return;
    return listenToPull(scroller.current as unknown as HTMLElement, setPulled, (distance) => {
      setPulled(0);
      if (distance >= PULL_HEIGHT) refresh.current();
    });
  }, [refreshable, refreshing]);

  const phase: PullPhase = refreshing ? 'refreshing' : pulled >= PULL_HEIGHT ? 'ready' : 'pulling';
  const shift = refreshing ? PULL_HEIGHT : pulled;
  const moved = { transform: [{ translateY: shift }] };
  const settling = pulled === 0 && styles.settling;
  const spinner = <ActivityIndicator color={device.os === 'ios' ? tintColor : colors[0]} />;
  // The last report comes a moment after the movement: on a screen covered by then it would tell of the list's top.
  const report = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (event.nativeEvent.layoutMeasurement.height > 0) scroll.onScroll?.(event);
  };
  const movesContent = header !== undefined || device.os === 'ios';

  return (
    <View style={[styles.frame, style]}>
      <ScrollView
        {...scroll}
        ref={scroller}
        onScroll={report}
        style={[styles.scroller, pagingEnabled && styles.paged, movesContent && [moved, settling]]}
      />
      {refreshable && shift > 0 && (
        <View pointerEvents="none" style={[styles.indicator, moved, settling]} testID="pull-indicator">
          {header?.(phase) ?? (
            <View
              style={[
                styles.spinner,
                !movesContent && [styles.disc, { backgroundColor: progressBackgroundColor }],
              ]}
            >
              {spinner}
            </View>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' },
  // A browser would hold on to the list's end while rows are added there, and so ask for all pages.
  scroller: { flexGrow: 1, flexShrink: 1, overflowAnchor: 'none' } as object,
  // Its rows say where it stops: with the toolkit's own paging it would stay with the list's end while rows come.
  paged: { scrollSnapType: 'y mandatory' } as object,
  settling: { transitionProperty: 'transform', transitionDuration: '200ms' } as object,
  indicator: {
    position: 'absolute',
    top: -PULL_HEIGHT,
    left: 0,
    right: 0,
    height: PULL_HEIGHT,
    justifyContent: 'center',
  },
  spinner: { alignSelf: 'center', width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  disc: { borderRadius: 20, boxShadow: '0 1px 6px rgba(0,0,0,0.3)' },
});
