/*
 * Feeds the pointer events of a view's element to a HeldDrag, which decides between tap, scroll
 * and drag and calls the handlers. One abort signal ties all listeners together, so that the
 * cleanup of the effect removes them at once.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { HeldDrag, type HeldDragHandlers } from './HeldDrag';
import type { HeldDragAreaProps } from './HeldDragArea';

export function HeldDragArea({ children, handlers }: HeldDragAreaProps) {
  const area = useRef<View>(null);
  // A new handlers object would remove the listeners and drop what is held, so callers keep the
  // same one.
  useEffect(() => listenToDrag(area.current as unknown as HTMLElement, handlers), [handlers]);
  return (
    <View ref={area} style={styles.area}>
      {children}
    </View>
  );
}

function listenToDrag(area: HTMLElement, handlers: HeldDragHandlers): () => void {
  const drag = new HeldDrag(handlers);
  const listeners = new AbortController();
  const { signal } = listeners;
  const end = () => drag.end();

  area.addEventListener(
    'pointerdown',
    ({ isPrimary, button, clientX: x, clientY: y, pointerId }) => {
      if (!isPrimary || button !== 0) return;
      // With the pointer captured, moves and the release still arrive here when it leaves the
      // area.
      area.setPointerCapture(pointerId);
      drag.begin({ x, y });
    },
    { signal },
  );
  // A mouse moved 9 pixels picks up at once; a finger that does so within the 300 ms gives up the
  // hold.
  area.addEventListener(
    'pointermove',
    ({ clientX: x, clientY: y, pointerType }) => drag.move({ x, y }, pointerType === 'mouse'),
    { signal },
  );
  area.addEventListener('pointerup', end, { signal });
  area.addEventListener('pointercancel', end, { signal });
  // What is held neither scrolls the page nor opens the browser's menu.
  const keep = (event: Event) => drag.isHeld && event.cancelable && event.preventDefault();
  // Only a listener that is not passive may cancel the scrolling.
  area.addEventListener('touchmove', keep, { signal, passive: false });
  area.addEventListener('contextmenu', (event) => event.preventDefault(), { signal });
  area.addEventListener('dragstart', (event) => event.preventDefault(), { signal });
  return () => {
    listeners.abort();
    // Stops a waiting timer too, so that nothing is picked up after the view has gone.
    end();
  };
}

const styles = StyleSheet.create({ area: { userSelect: 'none' } as ViewStyle });
