/*
 * Turns pointer events on an element into the start, travel and end of a sideways swipe. A press
 * is first only remembered; its first clear move decides whether it becomes a swipe or is dropped
 * until the next press. Every swipe that starts is also ended, by release, cancellation or the
 * effect's cleanup.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { ignoreNextClick } from './ignoreNextClick.web';
import { sidewaysTouches } from './ownTouches.web';
import type { SwipeAreaProps, SwipeHandlers } from './SwipeArea';

/** How far a finger or the mouse moves before it is known what it does. */
const SLOP = 6;

/** The browser scrolls vertically under the finger and leaves sideways moves to us. */
export function SwipeArea({ children, style, enabled, handlers }: SwipeAreaProps) {
  const area = useRef<View>(null);
  // While disabled there are no listeners; disabling during a swipe runs the cleanup, which ends
  // it.
  useEffect(
    () => (enabled ? listenToSwipe(area.current as unknown as HTMLElement, handlers) : undefined),
    [enabled, handlers],
  );
  return (
    <View ref={area} style={[style, enabled && styles.swiped]}>
      {children}
    </View>
  );
}

function listenToSwipe(area: HTMLElement, handlers: SwipeHandlers): () => void {
  const listeners = new AbortController();
  const { signal } = listeners;
  // Null while no press is followed, which includes one that has turned out to be vertical.
  let start: { x: number; y: number } | null = null;
  let swiping = false;

  const end = () => {
    start = null;
    // A tap or a vertical move never started a swipe, so its click goes through and no handler is
    // told.
    if (!swiping) return;
    swiping = false;
    ignoreNextClick();
    handlers.onSwipeEnd();
  };

  const move = ({ clientX, clientY, pointerId }: PointerEvent) => {
    if (!start) return;
    const across = clientX - start.x;
    if (!swiping) {
      const down = Math.abs(clientY - start.y);
      // 5 across and 3 down is still undecided. 4 across and 7 down is dropped, while 7 across and
      // 7 down counts as a swipe.
      if (Math.max(Math.abs(across), down) < SLOP) return;
      if (Math.abs(across) < down) {
        start = null;
        return;
      }
      swiping = true;
      // Captured no earlier than this, so that the events of a mere tap stay with the views
      // inside.
      area.setPointerCapture(pointerId);
      // What was touched gives up its pressed look when it scrolls.
      area.dispatchEvent(new Event('scroll'));
      handlers.onSwipeStart();
    }
    // The travel includes the way before the decision: a first clear move of 7 pixels gives the
    // start and then 7.
    handlers.onSwipe(across);
  };

  const begin = ({ isPrimary, button, clientX, clientY }: PointerEvent) => {
    if (isPrimary && button === 0) start = { x: clientX, y: clientY };
  };

  area.addEventListener('pointerdown', begin, { signal });
  area.addEventListener('pointermove', move, { signal });
  area.addEventListener('pointerup', end, { signal });
  area.addEventListener('pointercancel', end, { signal });
  area.addEventListener('dragstart', (event) => event.preventDefault(), { signal });
  return () => {
    listeners.abort();
    end();
  };
}

const styles = StyleSheet.create({
  swiped: { userSelect: 'none', ...sidewaysTouches },
});
