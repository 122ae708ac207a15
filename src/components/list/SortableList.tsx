import { Component, createRef, type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, ScrollView, StyleSheet, View } from 'react-native';

import { HeldDragArea } from '@/native/input/HeldDragArea';
import { nativeDriver } from '@/native/drawing/nativeDriver';
import { globals } from '@/base/globals';

type Props<Item> = {
  items: readonly Item[];
  /** Of each row, with the space to the next one. */
  rowHeight: number;
  renderItem(item: Item, isPicked: boolean): ReactNode;
  /** Told after each drag: the items' places in `items`, in their new order. */
  onOrder(places: number[]): void;
};

type State = { picked: number | null };

const MOVE_MS = 160;
/** Within this distance of an end of the list, what is dragged makes it scroll. */
const EDGE = 70;
const SCROLL_STEP = 7;
const SCROLL_MS = 16;

/** The order with one of its items at another place. */
export function reordered(order: readonly number[], item: number, to: number): number[] {
  const others = order.filter((other) => other !== item);
  return [...others.slice(0, to), item, ...others.slice(to)];
}

/** Rows that a long press picks up and a drag puts at another place; the others make room. */
export class SortableList<Item> extends Component<Props<Item>, State> {
  state: State = { picked: null };

  private readonly area = createRef<View>();
  private readonly scroller = createRef<ScrollView>();
  private order = this.props.items.map((_item, index) => index);
  private readonly tops = this.order.map((index) => new Animated.Value(index * this.props.rowHeight));
  private readonly drags = this.order.map((item) => ({
    onPickUp: () => this.pickUp(item),
    onDrag: (travel: number, screenY: number) => this.drag(item, travel, screenY),
    onDrop: () => this.drop(item),
  }));

  /** The list on the screen, and how far it is scrolled. */
  private top = 0;
  private height = 0;
  private scrolled = 0;
  /** Where the dragged row was picked up, in the list. */
  private start = 0;
  private hasMoved = false;
  private scrollTimer?: ReturnType<typeof setTimeout>;

  componentWillUnmount(): void {
    clearTimeout(this.scrollTimer);
  }

  private get fullHeight(): number {
    return this.order.length * this.props.rowHeight;
  }

  private pickUp(item: number): void {
    this.start = this.order.indexOf(item) * this.props.rowHeight - this.scrolled;
    this.hasMoved = false;
    this.setState({ picked: item });
    this.area.current?.measureInWindow((_x, y) => (this.top = y));
  }

  private drag(item: number, travel: number, screenY: number): void {
    this.hasMoved = true;
    const { rowHeight } = this.props;
    const lowest = this.fullHeight - rowHeight;
    const top = Math.min(Math.max(this.start + travel + this.scrolled, 0), lowest);
    this.tops[item].setValue(top);
    const to = Math.round(top / rowHeight);
    if (to !== this.order.indexOf(item)) {
      this.order = reordered(this.order, item, to);
      for (const other of this.order) if (other !== item) this.settle(other);
    }
    this.scrollNearEdge(screenY, () => this.drag(item, travel, screenY));
  }

  private drop(item: number): void {
    clearTimeout(this.scrollTimer);
    this.settle(item);
    this.setState({ picked: null });
    if (this.hasMoved) this.props.onOrder(this.order);
  }

  private settle(item: number): void {
    const toValue = this.order.indexOf(item) * this.props.rowHeight;
    Animated.timing(this.tops[item], { toValue, duration: MOVE_MS, useNativeDriver: nativeDriver }).start();
  }

  private scrollNearEdge(screenY: number, follow: () => void): void {
    clearTimeout(this.scrollTimer);
    const y = screenY - this.top;
    const step = y < EDGE ? -SCROLL_STEP : y > this.height - EDGE ? SCROLL_STEP : 0;
    const next = Math.min(Math.max(this.scrolled + step, 0), Math.max(this.fullHeight - this.height, 0));
    if (next === this.scrolled) return;
    this.scrollTimer = setTimeout(() => {
      this.scrolled = next;
      this.scroller.current?.scrollTo({ y: next, animated: false });
      follow();
    }, SCROLL_MS);
  }

  render(): ReactNode {
    const { items, renderItem } = this.props;
    const { picked } = this.state;
    return (
      <View
        ref={this.area}
        style={styles.area}
        onLayout={({ nativeEvent }) => (this.height = nativeEvent.layout.height)}
      >
        <ScrollView
          ref={this.scroller}
          scrollEnabled={picked === null}
          scrollEventThrottle={SCROLL_MS}
          onScroll={({ nativeEvent }) => (this.scrolled = nativeEvent.contentOffset.y)}
          contentContainerStyle={{ height: this.fullHeight }}
        >
          {items.map((item, index) => (
            <Animated.View
              key={index}
              style={[
                styles.row,
                index === picked && styles.picked,
                { transform: [{ translateY: this.tops[index] }] },
              ]}
            >
              <HeldDragArea handlers={this.drags[index]}>
                <Lifted isLifted={index === picked}>{renderItem(item, index === picked)}</Lifted>
              </HeldDragArea>
            </Animated.View>
          ))}
        </ScrollView>
      </View>
    );
  }
}

/** Grows while it is dragged. */
function Lifted({ isLifted, children }: { isLifted: boolean; children: ReactNode }) {
  const [lift] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const change = { toValue: Number(isLifted), duration: 300, easing: Easing.bounce, useNativeDriver: nativeDriver };
    Animated.timing(lift, change).start();
  }, [isLifted, lift]);
  const scale = lift.interpolate({ inputRange: [0, 1], outputRange: [1, globals.__IS_ANDROID__ ? 1.07 : 1.1] });
  return <Animated.View style={{ transform: [{ scale }] }}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  row: { position: 'absolute', left: 0, right: 0 },
  picked: { zIndex: 1 },
});
