/*
 * Turns touches on a chart into a selected category and a visible window of categories. The start
 * of a touch is kept in a ref, and later moves are measured from that start rather than from the
 * previous move, so steps do not add up. The caller lays the chart out with the returned window,
 * then passes that layout to `handlers`.
 */
import { useRef, useState } from 'react';
import type { GestureResponderEvent, GestureResponderHandlers, NativeTouchEvent } from 'react-native';

import { useFingerClaim } from '@/components/touch/useFingerClaim';

import { categoryAt, type ChartLayout, type Window } from './chartLayout';
import { panned, zoomed } from './zoom';

type Touch = { x: number; pageX: number; window: Window; spread: number };

const SLOP = 6;
/**
 * Needs two touches; only their horizontal distance counts, as the window has no vertical extent.
 */
const spreadOf = ([a, b]: NativeTouchEvent[]) => Math.abs(a.pageX - b.pageX);

/**
 * One finger chooses a category, or moves an enlarged chart; two enlarge it. Only a chart that can
 * be enlarged keeps its touches from the scrolling views around it.
 */
export function useChartTouch(count: number, canZoom: boolean) {
  const whole = { from: 0, to: count };
  const [window, setWindow] = useState<Window>(whole);
  const [selected, setSelected] = useState(-1);
  // A ref, since changing it must not render the chart again.
  const touch = useRef<Touch>({ x: 0, pageX: 0, window: whole, spread: 0 });
  const claimFinger = useFingerClaim();
  const isEnlarged = window.to - window.from < count;

  const handlers = (layout: ChartLayout): GestureResponderHandlers => {
    const select = (x: number) => setSelected(categoryAt(x, layout, window, count));
    const begin = ({ nativeEvent }: GestureResponderEvent) => {
      claimFinger();
      const x = nativeEvent.locationX - layout.plot.left;
      touch.current = { x, pageX: nativeEvent.pageX, window, spread: 0 };
      select(x);
      return canZoom;
    };
    const move = ({ nativeEvent: { touches, pageX } }: GestureResponderEvent) => {
      const start = touch.current;
      if (canZoom && touches.length > 1) {
        setSelected(-1);
        // Set once, at the first move with two fingers; it also marks the touch as a pinch until
        // the next one begins.
        start.spread ||= spreadOf(touches);
        const around = Math.min(Math.max(start.x / layout.plot.width, 0), 1);
        // Fingers 80 apart that move to 160 enlarge the starting window twice. `|| 1` covers a
        // ratio of 0 or 0 / 0.
        setWindow(zoomed(start.window, spreadOf(touches) / start.spread || 1, around, count));
        return;
      }
      // The finger that stays after two have enlarged the chart moves nothing.
      if (start.spread) return;
      const travel = pageX - start.pageX;
      if (!isEnlarged) select(start.x + travel);
      else if (Math.abs(travel) > SLOP) {
        setSelected(-1);
        // Dragging right shows earlier categories: 50 points at a pitch of 25 move the window by
        // -2.
        setWindow(panned(start.window, -travel / layout.pitch, count));
      }
    };
    return {
      onStartShouldSetResponder: () => true,
      onResponderTerminationRequest: () => !canZoom,
      onResponderGrant: begin,
      onResponderMove: move,
    };
  };
  return { window, selected, handlers };
}
