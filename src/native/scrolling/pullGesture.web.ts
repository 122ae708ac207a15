import { ignoreNextClick } from '../input/ignoreNextClick.web';

/** How far a finger moves before it is known what it does. */
const SLOP = 6;
/** The content follows at half the finger's speed. */
const RESISTANCE = 0.5;
const FARTHEST = 100;

/** Follows a finger or a mouse that drags a scroller down from its top; returns the remover. */
export function listenToPull(
  scroller: HTMLElement,
  onMove: (distance: number) => void,
  onEnd: (distance: number) => void,
): () => void {
  let start: { x: number; y: number } | null = null;
  let pulling = false;
  let distance = 0;

  const begin = (x: number, y: number) => {
    start = scroller.scrollTop <= 0 ? { x, y } : null;
    pulling = false;
    distance = 0;
  };

  const move = (event: Event, x: number, y: number) => {
    if (!start) return;
    const down = y - start.y;
    if (!pulling) {
      const across = Math.abs(x - start.x);
      if (Math.max(Math.abs(down), across) < SLOP) return;
      if (down < across || scroller.scrollTop > 0) {
        start = null;
        return;
      }
      pulling = true;
      // A row under the finger gives up its pressed look when the list scrolls.
      scroller.dispatchEvent(new Event('scroll'));
    }
    if (event.cancelable) event.preventDefault();
    distance = Math.min(Math.max(down * RESISTANCE, 0), FARTHEST);
    onMove(distance);
  };

  const end = () => {
    if (pulling) onEnd(distance);
    start = null;
    pulling = false;
  };

  const onTouchStart = (event: TouchEvent) => {
    if (event.touches.length === 1) begin(event.touches[0].clientX, event.touches[0].clientY);
    else end();
  };
  const onTouchMove = (event: TouchEvent) =>
    move(event, event.touches[0].clientX, event.touches[0].clientY);

  const onMouseMove = (event: MouseEvent) => {
    move(event, event.clientX, event.clientY);
    if (pulling) window.getSelection()?.removeAllRanges();
  };
  const onMouseUp = () => {
    stopMouse();
    if (pulling) ignoreNextClick();
    end();
  };
  const stopMouse = () => {
    window.removeEventListener('mousemove', onMouseMove);
    window.removeEventListener('mouseup', onMouseUp);
  };
  const onMouseDown = (event: MouseEvent) => {
    if (event.button !== 0) return;
    begin(event.clientX, event.clientY);
    if (!start) return;
    window.addEventListener('mousemove', onMouseMove);
    window.addEventListener('mouseup', onMouseUp);
  };
  const onDragStart = (event: DragEvent) => event.preventDefault();

  scroller.addEventListener('touchstart', onTouchStart, { passive: true });
  scroller.addEventListener('touchmove', onTouchMove, { passive: false });
  scroller.addEventListener('touchend', end);
  scroller.addEventListener('touchcancel', end);
  scroller.addEventListener('mousedown', onMouseDown);
  scroller.addEventListener('dragstart', onDragStart);
  return () => {
    stopMouse();
    scroller.removeEventListener('touchstart', onTouchStart);
    scroller.removeEventListener('touchmove', onTouchMove);
    scroller.removeEventListener('touchend', end);
    scroller.removeEventListener('touchcancel', end);
    scroller.removeEventListener('mousedown', onMouseDown);
    scroller.removeEventListener('dragstart', onDragStart);
  };
}
