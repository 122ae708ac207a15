import { NavigationContext } from '@react-navigation/native';
import { Component, type ContextType, createRef, type ReactNode } from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { nativeDriver } from '@/native/drawing/nativeDriver';
import { pageSnapping } from '@/native/scrolling/pageSnapping';
import { SwipeArea, type SwipeHandlers } from '@/native/input/SwipeArea';

import { inSight } from './inSight';
import { type DotLook, PageCounter, PageDots } from './PageMarks';

type CarouselProps<Item> = DotLook & {
  data: readonly Item[];
  /** Draws a page, which fills the carousel; `isShown` tells the one in front. */
  renderPage(item: Item, index: number, isShown: boolean): ReactNode;
  /** The carousel is as wide as its place and as high as this says. */
  style?: StyleProp<ViewStyle>;
  /** Goes on from the last page to the first. */
  loop?: boolean;
  /** Turns the pages by itself while it is in sight. */
  autoPlay?: boolean;
  /** Seconds between two turns. */
  interval?: number;
  /** Moves upwards, and only by itself. */
  vertical?: boolean;
  /** Whether the reader can turn the pages. */
  swipeable?: boolean;
  /** What tells the current page when there are several. */
  marks?: 'dots' | 'counter' | 'none';
  /** Keeps the pages on both sides in sight, scaled by this; for a carousel that is narrower than its place. */
  sideScale?: number;
};

/**
 * Pages stand in places that are counted on without end, so that a loop never has to jump back:
 * page 0 of three stands in place 0, later in place 3, 6 and so on.
 */
type State = { place: number; count: number; isMoving: boolean };

const TURN_MS = 300;
/** A page turns when it was pulled over this part of it, or pulled faster than this in points a millisecond. */
const FAR = 1 / 3;
const FAST = 0.4;

const modulo = (value: number, count: number) => ((value % count) + count) % count;

/** Pages that take turns in one place. */
export class Carousel<Item> extends Component<CarouselProps<Item>, State> {
  static contextType = NavigationContext;

  state: State = { place: 0, count: this.props.data.length, isMoving: false };

  /** Fewer or more pages than before: the page in front stays, as far as there still is one. */
  static getDerivedStateFromProps({ data }: CarouselProps<unknown>, state: State): State | null {
    const count = data.length;
    if (count === state.count) return null;
    const page = state.count ? modulo(state.place, state.count) : 0;
    return { count, place: Math.max(Math.min(page, count - 1), 0), isMoving: false };
  }

  private readonly frame = createRef<View>();
  private readonly shift = new Animated.Value(0);
  /** How far two neighbouring pages are apart, in points. */
  private pitch = 0;
  private timer: ReturnType<typeof setTimeout> | undefined;
  private swipe = { from: 0, travel: 0, startedAt: 0 };
  private isSwiping = false;

  componentDidMount(): void {
    this.wait();
  }

  componentDidUpdate(before: CarouselProps<Item>, { count }: State): void {
    if (count !== this.state.count) this.rest();
    const { autoPlay, interval, loop } = this.props;
    const restarts = autoPlay !== before.autoPlay || interval !== before.interval || loop !== before.loop;
    if (restarts || count !== this.state.count) this.wait();
  }

  componentWillUnmount(): void {
    clearTimeout(this.timer);
    this.shift.stopAnimation();
  }

  /** Puts the pages where they belong when none is moving. */
  private rest(): void {
    this.shift.setValue(-this.state.place * this.pitch);
  }

  private readonly measure = ({ nativeEvent: { layout } }: LayoutChangeEvent): void => {
    const pitch = this.props.vertical ? layout.height : layout.width;
    // Under another screen a browser gives it no size.
    if (!pitch) return;
    this.pitch = pitch;
    this.rest();
    if (this.props.sideScale) this.forceUpdate();
  };

  private wait(): void {
    clearTimeout(this.timer);
    const { autoPlay = false, interval = 4 } = this.props;
    const isDrawn = this.frame.current !== null;
    if (!autoPlay || !isDrawn || !this.exists(this.state.place + 1)) return;
    this.timer = setTimeout(this.turnInSight, interval * 1000);
  }

  private readonly turnInSight = (): void => {
    // Asked for again below, whatever comes of this turn.
    this.wait();
    const screen = this.context as ContextType<typeof NavigationContext>;
    if (screen?.isFocused() === false) return;
    inSight(this.frame.current, (isInSight) => {
      const next = this.state.place + 1;
      if (isInSight && !this.isSwiping && this.frame.current && this.exists(next)) this.turnTo(next);
    });
  };

  private exists(place: number): boolean {
    const { count } = this.state;
    return count > 1 && (this.props.loop !== false || (place >= 0 && place < count));
  }

  private turnTo(place: number): void {
    this.setState({ place, isMoving: true });
    Animated.timing(this.shift, {
      toValue: -place * this.pitch,
      duration: TURN_MS,
      useNativeDriver: nativeDriver,
      isInteraction: false,
    }).start(({ finished }) => finished && this.setState({ isMoving: false }));
    this.wait();
  }

  private readonly handlers: SwipeHandlers = {
    onSwipeStart: () => {
      clearTimeout(this.timer);
      this.isSwiping = true;
      this.swipe = { from: 0, travel: 0, startedAt: Date.now() };
      // A page that is still turning goes on from where it is caught.
      this.shift.stopAnimation((value) => {
        this.swipe.from = value + this.state.place * this.pitch;
      });
      this.setState({ isMoving: true });
    },
    onSwipe: (travel) => {
      const { place } = this.state;
      const wanted = this.swipe.from + travel;
      const farthest = this.exists(place - Math.sign(wanted)) ? this.pitch : 0;
      this.swipe.travel = travel;
      this.shift.setValue(Math.max(Math.min(wanted, farthest), -farthest) - place * this.pitch);
    },
    onSwipeEnd: () => {
      const { travel, startedAt } = this.swipe;
      const speed = Math.abs(travel) / Math.max(Date.now() - startedAt, 1);
      const turns = Math.abs(travel) > this.pitch * FAR || speed > FAST;
      const next = this.state.place - Math.sign(travel);
      this.isSwiping = false;
      this.turnTo(turns && this.exists(next) ? next : this.state.place);
    },
  };

  render(): ReactNode {
    const { data, style, vertical = false, swipeable = true, marks = 'dots' } = this.props;
    const { dot, activeDot, dotsStyle } = this.props;
    const { place, count } = this.state;
    if (!count) return null;
    const page = modulo(place, count);
    // Two pages that loop stand on both sides of one another.
    const views = count === 2 && this.props.loop !== false ? [...data, ...data] : data;
    const moved = vertical ? { translateY: this.shift } : { translateX: this.shift };
    return (
      <View
        ref={this.frame}
        testID="carousel"
        collapsable={false}
        style={[styles.frame, style]}
        onLayout={this.measure}
      >
        <SwipeArea
          style={styles.fill}
          enabled={swipeable && !vertical && count > 1}
          handlers={this.handlers}
        >
          <Animated.View style={[styles.fill, { transform: [moved] }]}>
            {views.map((item, index) => this.renderPlace(item, index, views.length))}
          </Animated.View>
        </SwipeArea>
        {count > 1 && marks === 'dots' && <PageDots {...{ page, count, dot, activeDot, dotsStyle }} />}
        {count > 1 && marks === 'counter' && <PageCounter page={page} count={count} />}
      </View>
    );
  }

  /** Pages shrink on their way to the side, but stay as close to the one in front. */
  private sideLook(place: number) {
    const { sideScale } = this.props;
    if (!sideScale || !this.pitch) return null;
    const follow = (outputRange: number[]) =>
      this.shift.interpolate({
        inputRange: [-1, 0, 1].map((step) => (step - place) * this.pitch),
        outputRange,
        extrapolate: 'clamp',
      });
    const gap = ((1 - sideScale) / 2) * this.pitch;
    return { transform: [{ translateX: follow([gap, 0, -gap]) }, { scale: follow([sideScale, 1, sideScale]) }] };
  }

  private renderPlace(item: Item, index: number, views: number): ReactNode {
    const { vertical, loop, renderPage, sideScale } = this.props;
    const { place, count, isMoving } = this.state;
    // Of the places that are the page's, the one nearest to the page in front.
    const own = loop === false ? index : index + views * Math.round((place - index) / views);
    const isShown = own === place;
    const offset = `${own * 100}%` as const;
    return (
      <Animated.View
        key={index}
        aria-hidden={!isShown}
        style={[
          styles.page,
          vertical ? { top: offset } : { left: offset },
          !isShown && !isMoving && !sideScale && pageSnapping.hiddenPage,
          this.sideLook(own),
        ]}
      >
        {renderPage(item, index % count, isShown)}
      </Animated.View>
    );
  }
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  fill: { width: '100%', height: '100%' },
  page: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
});
