import { Children, type ReactNode, useContext, useLayoutEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';

import { pageSnapping } from '@/native/scrolling/pageSnapping';
import { globals } from '@/base/globals';

import { PageInFront } from './PageInFront';

/** A page counts as shown when no more than this part of it is still to come. */
const NEARLY_THERE = 0.1;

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
  const reached = useRef(page);
  /** The page that a tab has led away from, until the reader moves the pages. */
  const left = useRef<number | null>(null);
  const [width, setWidth] = useState(globals.__ScreenWidth__);
  const [start] = useState({ x: page * width, y: 0 });
  const [moving, setMoving] = useState(false);
  const isInFront = useContext(PageInFront);

  const align = () => scroller.current?.scrollTo({ x: page * width, animated: false });
  // eslint-disable-next-line react-hooks/exhaustive-deps
  useLayoutEffect(align, [width]);
  useLayoutEffect(() => {
    // After a swipe the page comes to rest by itself.
    if (reached.current !== page) {
      left.current = reached.current;
      align();
    }
    reached.current = page;
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [page]);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // A browser tells late that the pages rest; covered by another screen they have neither size nor place.
    if (nativeEvent.layoutMeasurement.width === 0) return;
    const place = nativeEvent.contentOffset.x / width;
    const nearest = Math.round(place);
    const missing = Math.abs(place - nearest);
    setMoving(missing * width > 1);
    if (missing > NEARLY_THERE) left.current = null;
    if (missing > NEARLY_THERE || nearest === page) return;
    // A browser snaps back to the former page when others are drawn meanwhile: nobody has swiped.
    if (nearest === left.current) {
      align();
      return;
    }
    reached.current = nearest;
    onSwipe(nearest);
  };

  // One swipe goes no farther than to the next page, and drawing the others would hold it up.
  const isInSight = (index: number) => Math.abs(index - page) <= (moving ? 1 : 0);

  return (
    <ScrollView
      ref={scroller}
      horizontal
      nestedScrollEnabled
      pagingEnabled={pageSnapping.pagingEnabled}
      bounces={false}
      scrollEnabled={!isLock}
      scrollEventThrottle={16}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentOffset={start}
      style={[styles.fill, pageSnapping.scroller]}
      onLayout={(event) => setWidth(event.nativeEvent.layout.width || width)}
      onContentSizeChange={align}
      onScroll={follow}
    >
      {Children.map(children, (view, index) => (
        <View
          aria-hidden={index !== page}
          style={[
            { width },
            styles.page,
            pageSnapping.page,
            !isInSight(index) && pageSnapping.hiddenPage,
          ]}
        >
          <PageInFront value={isInFront && index === page}>{view}</PageInFront>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { overflow: 'hidden' },
});
