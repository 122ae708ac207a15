import { Children, type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';

import { offScreen } from '@/native/offScreen';
import { globals } from '@/shell/globals';

/** A swipe has ended when the pages lie still for this long. */
const REST_MS = 50;

type Props = {
  /** One view for each page. */
  children: ReactNode;
  page: number;
  isLock?: boolean;
  /** Called when the reader has swiped to another page. */
  onSwipe(page: number): void;
};

/** Pages side by side, each as large as its place. */
export function PageScroller({ children, page, isLock = false, onSwipe }: Props) {
  const scroller = useRef<ScrollView>(null);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [width, setWidth] = useState(globals.__ScreenWidth__);
  const [start] = useState({ x: page * width, y: 0 });
  const [moving, setMoving] = useState(false);

  const align = () => {
    clearTimeout(rest.current);
    scroller.current?.scrollTo({ x: page * width, animated: false });
  };
   
  useLayoutEffect(align, [page, width]);
  useEffect(() => () => clearTimeout(rest.current), []);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { x } = nativeEvent.contentOffset;
    const nearest = Math.round(x / width);
    clearTimeout(rest.current);
    if (Math.abs(x - nearest * width) > 1) {
      setMoving(true);
      return;
    }
    rest.current = setTimeout(() => {
      setMoving(false);
      if (nearest !== page) onSwipe(nearest);
    }, REST_MS);
  };

  return (
    <ScrollView
      ref={scroller}
      horizontal
      pagingEnabled
      bounces={false}
      scrollEnabled={!isLock}
      scrollEventThrottle={16}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentOffset={start}
      style={styles.fill}
      onLayout={(event) => setWidth(event.nativeEvent.layout.width || width)}
      onContentSizeChange={align}
      onScroll={follow}
    >
      {Children.map(children, (view, index) => (
        <View
          aria-hidden={index !== page}
          style={[styles.page, { width }, index !== page && !moving && offScreen]}
        >
          <View style={StyleSheet.absoluteFill}>{view}</View>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // Its content lies over it, so that a long list cannot stretch it.
  page: { flexGrow: 1, overflow: 'hidden' },
});
