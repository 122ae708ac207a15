import { events } from '@/shell/events';
import { globals } from '@/shell/globals';

export const TOAST_EVENT = 'showToast';

export type ToastRequest = { text: string; position: number; duration: number };

export const ToastUtils = {
  /**
   * Shows a short notice over whatever is on the screen. A negative position is a distance from the
   * bottom edge, 0 the centre.
   */
  show(text: string, position = -globals.__ScreenHeight__ / 6, duration = 500): void {
    events.emit(TOAST_EVENT, { text, position, duration } satisfies ToastRequest);
  },
};
