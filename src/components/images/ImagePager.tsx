/*
 * Tells taps, long presses, swipes and pinches apart and moves a strip of screen-wide pages
 * accordingly. A touch runs through onStart, onMove and onEnd: the start is recorded, moves shift
 * the picture first and the strip with what is left over, and the end settles the tap or pinch and
 * lets the strip glide to a page. `scale` and `position` are the plain numbers for the arithmetic;
 * `zoom` and `shift` are their animated counterparts, so a drag needs no render. Only the page's
 * index is React state.
 */
import { Component, type ReactNode } from 'react';
import {
  Animated,
  type GestureResponderEvent,
  type NativeTouchEvent,
  StyleSheet,
  View,
} from 'react-native';

import { nativeDriver } from '@/native/drawing/nativeDriver';
import { ownTouches } from '@/native/input/ownTouches';
import { globals } from '@/base/globals';

type Props = {
  count: number;
  initialIndex: number;
  createPage(index: number): ReactNode;
  onPageSelected(index: number): void;
  /** A tap that no second one follows. */
  onSingleTap(): void;
  onLongPress(): void;
};

type Point = { x: number; y: number };

const TAP_SLOP = 8;
const TAP_MS = 300;
const DOUBLE_TAP_MS = 300;
const LONG_PRESS_MS = 500;
const TURN_MS = 220;
const LARGEST = 4;
const DOUBLE_TAP_SCALE = 2.5;

const distance = ([a, b]: NativeTouchEvent[]) => Math.hypot(a.pageX - b.pageX, a.pageY - b.pageY);
/**
 * Keeps a value between -limit and limit; a limit of 0 pins it to 0.
 */
const within = (value: number, limit: number) => Math.min(Math.max(value, -limit), limit);

/** Pages over the whole screen: turned by swiping, enlarged by two fingers or a double tap. */
export class ImagePager extends Component<Props, { index: number }> {
  state = { index: this.props.initialIndex };

  private readonly width = globals.__ScreenWidth__;
  private readonly height = globals.__ScreenHeight__;

  /**
   * Page n lies at n * width in the strip, so showing it takes a shift of -n * width: page 2 on a
   * screen 400 wide stands at -800.
   */
  private readonly strip = new Animated.Value(-this.state.index * this.width);
  private readonly zoom = new Animated.Value(1);
  private readonly shift = new Animated.ValueXY();

  private scale = 1;
  private position: Point = { x: 0, y: 0 };

  /** Of the touch under way: where it began, what it has moved beyond the picture's edge. */
  private start = { x: 0, y: 0, at: 0, position: this.position };
  private turning = 0;
  /**
   * Stays set until the next touch begins, so onMove and turnPage still know of a pinch when one
   * of its fingers has gone up.
   */
  private pinch: { distance: number; scale: number } | null = null;
  private isTap = false;
  private isHeld = false;

  /**
   * Set only while a first tap waits for a second, which is how tap() recognises a double tap; it
   * therefore has to become undefined again once it has fired.
   */
  private tapTimer: ReturnType<typeof setTimeout> | undefined;
  private pressTimer: ReturnType<typeof setTimeout> | undefined;

  /**
   * A timer still running would call onSingleTap or onLongPress after the pager has gone.
   */
  componentWillUnmount(): void {
    clearTimeout(this.tapTimer);
    clearTimeout(this.pressTimer);
  }

  private readonly onStart = ({ nativeEvent }: GestureResponderEvent): void => {
    const { pageX, pageY } = nativeEvent;
    this.start = { x: pageX, y: pageY, at: Date.now(), position: this.position };
    this.turning = 0;
    this.pinch = null;
    this.isTap = true;
    this.isHeld = false;
    this.pressTimer = setTimeout(this.hold, LONG_PRESS_MS);
  };

  private readonly onMove = ({ nativeEvent }: GestureResponderEvent): void => {
    if (nativeEvent.touches.length > 1) {
      this.enlarge(nativeEvent.touches);
      return;
    }
    // The finger that stays after a pinch does not drag the picture.
    if (this.pinch) return;
    const x = nativeEvent.pageX - this.start.x;
    const y = nativeEvent.pageY - this.start.y;
    // The slop counts only until the finger first leaves it. After that isTap is false, and the
    // picture follows even back to the starting point.
    if (this.isTap && Math.hypot(x, y) < TAP_SLOP) return;
    this.endTap();
    // moveTo cuts the wanted position at the picture's edge, and the rest turns the strip. At
    // scale 2 on a screen 400 wide x ends at 200: a drag of 100 from 150 wants 250, so the picture
    // stops at 200 and the strip moves by 50. At scale 1 the limit is 0 and the strip takes the
    // whole swipe.
    const wanted = { x: this.start.position.x + x, y: this.start.position.y + y };
    this.moveTo(wanted);
    this.turning = wanted.x - this.position.x;
    this.strip.setValue(this.turning - this.state.index * this.width);
  };

  /** A browser takes a touch away when it counts it as a long press itself. */
  private readonly onTakenAway = (event: GestureResponderEvent): void => {
    // hold() clears isTap, so onEnd does not take the same touch for a tap. If the press timer has
    // fired already, isTap is false and onLongPress is not called again.
    if (this.isTap && Date.now() - this.start.at > TAP_MS) this.hold();
    this.onEnd(event);
  };

  private readonly onEnd = (event: GestureResponderEvent): void => {
    // No click follows that would reach what a long press has just opened.
    if (this.isHeld) event.preventDefault();
    clearTimeout(this.pressTimer);
    if (this.isTap) this.tap();
    else if (this.pinch && this.scale <= 1) this.reset();
    // Runs after a plain tap, too: `turning` is 0 then, and the strip stays at its page.
    this.turnPage();
  };

  private enlarge(touches: NativeTouchEvent[]): void {
    this.endTap();
    // The first move with two fingers fixes the base, and later ones are measured against it:
    // fingers going from 100 to 150 apart at scale 2 give 3. The picture may shrink to 0.7
    // meanwhile; onEnd brings it back to 1.
    this.pinch ??= { distance: distance(touches), scale: this.scale };
    const scale = (this.pinch.scale * distance(touches)) / this.pinch.distance;
    this.setScale(Math.min(Math.max(scale, 0.7), LARGEST));
  }

  private readonly hold = (): void => {
    this.endTap();
    this.isHeld = true;
    this.props.onLongPress();
  };

  private endTap(): void {
    this.isTap = false;
    clearTimeout(this.pressTimer);
  }

  private tap(): void {
    if (this.tapTimer) {
      clearTimeout(this.tapTimer);
      this.tapTimer = undefined;
      if (this.scale > 1) this.reset();
      else this.enlargeAt(this.start);
      return;
    }
    this.tapTimer = setTimeout(() => {
      this.tapTimer = undefined;
      this.props.onSingleTap();
    }, DOUBLE_TAP_MS);
  }

  private enlargeAt({ x, y }: Point): void {
    // The scale comes first, because at scale 1 moveTo would allow no shift at all.
    this.setScale(DOUBLE_TAP_SCALE);
    const beyond = 1 - DOUBLE_TAP_SCALE;
    // Growing from the centre carries a point 100 right of it to 250, so a shift of -150 brings
    // the tapped spot back under the finger, unless the edge stops it earlier.
    this.moveTo({ x: (x - this.width / 2) * beyond, y: (y - this.height / 2) * beyond });
  }

  private reset(): void {
    this.setScale(1);
    this.moveTo({ x: 0, y: 0 });
  }

  private setScale(scale: number): void {
    this.scale = scale;
    this.zoom.setValue(scale);
    // A smaller scale leaves less hidden, so the old position has to be cut to the new limits.
    this.moveTo(this.position);
  }

  /** Moves the picture, as far as there is more of it to see. */
  private moveTo({ x, y }: Point): void {
    // The picture grows evenly to both sides, so half of the growth lies beyond each edge; below
    // scale 1 nothing is hidden.
    const hidden = Math.max(this.scale - 1, 0) / 2;
    this.position = { x: within(x, this.width * hidden), y: within(y, this.height * hidden) };
    this.shift.setValue(this.position);
  }

  private turnPage(): void {
    const { index } = this.state;
    // In points per millisecond; the 1 avoids a division by zero when a touch ends within the
    // millisecond it began.
    const speed = Math.abs(this.turning) / Math.max(Date.now() - this.start.at, 1);
    // On a screen 400 wide a slow swipe turns the page beyond 133 points, while 60 points in 100
    // ms make a speed of 0.6 and suffice. After a pinch only the distance counts.
    const turns = Math.abs(this.turning) > this.width / 3 || (speed > 0.4 && !this.pinch);
    // A swipe to the right has a positive `turning` and leads to the page before. At either end
    // the index is held, and the strip glides back.
    const wanted = turns ? index - Math.sign(this.turning) : index;
    const next = Math.min(Math.max(wanted, 0), this.props.count - 1);
    Animated.timing(this.strip, {
      toValue: -next * this.width,
      duration: TURN_MS,
      useNativeDriver: nativeDriver,
    }).start();
    if (next === index) return;
    // All pages share one zoom and shift, so they are set back before the next page becomes the
    // one they apply to.
    this.reset();
    this.setState({ index: next });
    this.props.onPageSelected(next);
  }

  render() {
    const { index } = this.state;
    const size = { width: this.width, height: this.height };
    const enlarged = [...this.shift.getTranslateTransform(), { scale: this.zoom }];
    // Only the current page and its neighbours are mounted. Each has its index as key and its own
    // fixed place in the strip, so those that stay in range are kept when the page turns.
    const pages = [index - 1, index, index + 1].filter((at) => at >= 0 && at < this.props.count);
    return (
      <View
        testID="image-pager"
        style={[styles.area, size]}
        onStartShouldSetResponder={() => true}
        onMoveShouldSetResponder={() => true}
        onResponderTerminationRequest={() => false}
        onResponderGrant={this.onStart}
        onResponderMove={this.onMove}
        onResponderRelease={this.onEnd}
        onResponderTerminate={this.onTakenAway}
      >
        <Animated.View style={[size, { transform: [{ translateX: this.strip }] }]}>
          {pages.map((at) => (
            <Animated.View
              key={at}
              style={[
                styles.page,
                size,
                { left: at * this.width, transform: at === index ? enlarged : [] },
              ]}
            >
              {this.props.createPage(at)}
            </Animated.View>
          ))}
        </Animated.View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  area: { overflow: 'hidden', ...ownTouches },
  page: { position: 'absolute', top: 0, pointerEvents: 'none' },
});
