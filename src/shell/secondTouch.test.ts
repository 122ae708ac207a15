/*
 * Feeds `takeSecondTouch` made-up touches, with the shown screen set by hand. The module remembers
 * the last touch that counted, so the rows depend on their order, and the second test starts late
 * enough not to follow on the first.
 */
import type { GestureResponderEvent } from 'react-native';

import { events, LAYER_CHANGED } from '@/base/events';

import { takeSecondTouch } from './secondTouch';

/**
 * Jest lets a lifted factory use an outer variable only if its name starts with `mock`.
 */
let mockScreen = '';
jest.mock('@/base/navigation', () => ({ appStack: { shown: () => mockScreen } }));

const touch = (screen: string, timestamp: number, pageX: number, pageY: number) => {
  mockScreen = screen;
  return takeSecondTouch({ nativeEvent: { timestamp, pageX, pageY } } as GestureResponderEvent);
};

test('takes only a quick second touch, close to the one that led to another screen', () => {
  // The third row comes 250 ms after the second and about 14 points away, on another screen, so it
  // is taken. The sixth is measured from 1400, not from the taken touch at 1600: 410 ms is too
  // late.
  const touches: [screen: string, time: number, x: number, y: number, isTaken: boolean][] = [
    ['list', 1000, 100, 300, false],
    ['list', 1100, 100, 300, false],
    ['article', 1350, 110, 290, true],
    ['article', 1400, 20, 25, false],
    ['list', 1600, 20, 25, true],
    // One that was taken takes no other along.
    ['list', 1810, 20, 25, false],
    ['home', 2300, 20, 25, false],
  ];
  expect(touches.map(([screen, time, x, y]) => touch(screen, time, x, y))).toEqual(touches.map((row) => row[4]));
});

test('leaves a question unanswered that a double tap has brought, and what lies beneath it as it was', () => {
  touch('shop', 5000, 200, 700);
  events.emit(LAYER_CHANGED);
  // The layer change alone makes 5200 a second touch; 5900 is 900 ms after 5000 and counts as a
  // new one.
  expect([5200, 5900].map((time) => touch('shop', time, 200, 700))).toEqual([true, false]);
  events.emit(LAYER_CHANGED);
  expect([6100, 6900].map((time) => touch('shop', time, 200, 700))).toEqual([true, false]);
});
