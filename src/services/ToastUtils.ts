import { events } from '@/shell/events';

export const TOAST_EVENT = 'showToast';

export const ToastUtils = {
  /** Shows a short notice over whatever is on the screen. */
  show(text: string): void {
    events.emit(TOAST_EVENT, text);
  },
};
