import { AppState, type View } from 'react-native';

import { windowLeft, windowSize } from '@/native/device/device';

/** Tells whether any of the view lies within the window; says nothing once the view is gone. */
export function inSight(view: View | null, answer: (isInSight: boolean) => void): void {
  if (AppState.currentState === 'background') {
    answer(false);
    return;
  }
  view?.measureInWindow((left, y, width, height) => {
    const window = windowSize();
    const x = left - windowLeft();
    const isHidden = width === 0 || height === 0;
    answer(!isHidden && x < window.width && x + width > 0 && y < window.height && y + height > 0);
  });
}
