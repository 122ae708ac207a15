import { Dimensions } from 'react-native';

import { __SYS_WIDTH_UPDATE__, events } from '@/base/events';
import { globals } from '@/base/globals';

/** Keeps the global width current and tells the views that are drawn by it; returns what ends that. */
export function watchScreenWidth(): () => void {
  const follow = ({ window }: { window: { width: number } }) => {
    if (window.width === globals.__ScreenWidth__) return;
    globals.__ScreenWidth__ = window.width;
    events.emit(__SYS_WIDTH_UPDATE__);
  };
  const subscription = Dimensions.addEventListener('change', follow);
  return () => subscription.remove();
}
