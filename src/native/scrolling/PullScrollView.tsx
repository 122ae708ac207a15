import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  RefreshControl,
  ScrollView,
  type ScrollViewProps,
  StyleSheet,
  View,
} from 'react-native';

import { device } from '../device/device';

export type PullPhase = 'pulling' | 'ready' | 'refreshing';

export const PULL_HEIGHT = 60;

export type PullScrollViewProps = ScrollViewProps & { ref?: Ref<ScrollView> };

export type PullProps = PullScrollViewProps & {
  refreshable: boolean;
  refreshing: boolean;
  onRefresh: () => void;
  /** Draws the header that is pulled down with the content; without it the system's indicator shows. */
  header?: (phase: PullPhase) => ReactNode;
  colors: string[];
  progressBackgroundColor: string;
  tintColor: string;
};

/** A scroll view that can be pulled down to refresh it. A tap on a row counts while the keyboard is up, too. */
export function PullScrollView({ refreshable, header, ...rest }: PullProps) {
  const { refreshing, onRefresh, colors, progressBackgroundColor, tintColor, ...scroll } = rest;
  // Android's scroll view can't be dragged past its start, so it has no room for a header.
  if (refreshable && header && device.os === 'ios') {
    return <HeaderScrollView {...scroll} refreshing={refreshing} onRefresh={onRefresh} header={header} />;
  }
  const control = refreshable ? (
    <RefreshControl
      refreshing={refreshing}
      onRefresh={onRefresh}
      colors={colors}
      progressBackgroundColor={progressBackgroundColor}
      tintColor={tintColor}
    />
  ) : undefined;
  return <ScrollView keyboardShouldPersistTaps="handled" {...scroll} refreshControl={scroll.refreshControl ?? control} />;
}

type HeaderProps = PullScrollViewProps & Required<Pick<PullProps, 'refreshing' | 'onRefresh' | 'header'>>;

function HeaderScrollView({ ref, refreshing, onRefresh, header, children, ...scroll }: HeaderProps) {
  const scroller = useRef<ScrollView>(null);
  const top = useRef(0);
  const [ready, setReady] = useState(false);
  useImperativeHandle(ref, () => scroller.current!);

  useEffect(() => {
    if (top.current <= 0) scroller.current?.scrollTo({ y: refreshing ? -PULL_HEIGHT : 0 });
  }, [refreshing]);

  const onScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    top.current = event.nativeEvent.contentOffset.y;
    setReady(top.current <= -PULL_HEIGHT);
    scroll.onScroll?.(event);
  };
  const onScrollEndDrag = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (!refreshing && event.nativeEvent.contentOffset.y <= -PULL_HEIGHT) onRefresh();
    scroll.onScrollEndDrag?.(event);
  };

  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      {...scroll}
      ref={scroller}
      alwaysBounceVertical
      contentInset={{ top: refreshing ? PULL_HEIGHT : 0 }}
      onScroll={onScroll}
      onScrollEndDrag={onScrollEndDrag}
    >
      {children}
      <View style={styles.header}>{header(refreshing ? 'refreshing' : ready ? 'ready' : 'pulling')}</View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  header: { position: 'absolute', top: -PULL_HEIGHT, left: 0, right: 0, height: PULL_HEIGHT },
});
