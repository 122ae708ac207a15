import { events } from '@/base/events';
import { globals } from '@/base/globals';

export const TOAST_EVENT = 'showToast';
export const HIDE_TOAST_EVENT = 'hideToast';

export type ToastRequest = { text: string; position: number; duration: number };

export const ToastUtils = {
  /**
   * Shows a short notice over whatever is on the screen. A negative position is a distance from the
   * bottom edge, 0 the centre. Returns what `hide` takes.
   */
  show(text: string, position = -globals.__ScreenHeight__ / 6, duration = 500): ToastRequest {
    const toast = { text, position, duration };
    // Servers write many of the texts: some are empty, and a record in the place of one can't be drawn.
    if (text && typeof text !== 'object') events.emit(TOAST_EVENT, toast);
    return toast;
  },

  hide(toast: ToastRequest): void {
    events.emit(HIDE_TOAST_EVENT, toast);
  },
};
