import type { GestureResponderEvent } from 'react-native';

import { ignoreHeldPress } from '@/native/input/heldPress';
import { linkHasLedAway } from '@/services/links/secondTap';
import { events, LAYER_CHANGED } from '@/base/events';
import { appStack } from '@/base/navigation';

/** The touches of a double tap begin so soon after each other, and less than so many points apart. */
const QUICK_MS = 400;
const NEAR = 50;

/** The last touch that counted, and what showed then. */
let last: { time: number; x: number; y: number; shown: string } | undefined;

/** How often a dialog has come over the screens, or has uncovered them again. */
let layers = 0;
events.on(LAYER_CHANGED, () => layers++);

/**
 * Takes the second touch of a double tap from whatever lies under it when the first one has led to another screen, to a
 * dialog or out of it: it was not meant for what has come or was uncovered there.
 */
export function takeSecondTouch({ nativeEvent }: GestureResponderEvent): boolean {
  const { timestamp: time, pageX: x, pageY: y } = nativeEvent;
  const shown = `${appStack.shown()} ${layers}`;
  const isSecond =
    last !== undefined &&
    last.shown !== shown &&
    time - last.time < QUICK_MS &&
    Math.hypot(x - last.x, y - last.y) < NEAR;
  // In a browser, a web page keeps its touches to itself, and only the link tells of the first one.
  if (isSecond || linkHasLedAway()) {
    ignoreHeldPress();
    return true;
  }
  last = { time, x, y, shown };
  return false;
}
