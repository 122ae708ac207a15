import { useRef, useState } from 'react';

import { type Finger, useFinger } from '@/components/chart/useFinger';

import { candleAt } from './candleLayout';
import { type CandleWindow, moved, shownPart, USUAL, widened } from './candleWindow';

type Gesture = Finger & { kind?: 'move' | 'widen'; window: CandleWindow };

const SLOP = 20;

/** One finger reads a candle; two move the chart by single candles, or make them wider. */
export function useCandleTouch(width: number, count: number, left: number) {
  const [window, setWindow] = useState(USUAL);
  const [touched, setTouched] = useState(-1);
  const gesture = useRef<Gesture>({ x: 0, count: 1, spread: 0, window });
  const [from, to] = shownPart(window, width, count);

  const begin = (finger: Finger) => {
    gesture.current = { ...finger, window };
  };
  const move = (finger: Finger) => {
    const start = gesture.current;
    if (finger.count !== start.count) {
      gesture.current = { ...finger, window, kind: start.kind };
    } else if (finger.count === 1) {
      // The finger that stays after two have moved the chart reads nothing.
      if (!start.kind) setTouched(candleAt(finger.x - left, window.pitch, to - from));
    } else {
      setTouched(-1);
      const travel = finger.x - start.x;
      if (start.kind !== 'move' && Math.abs(finger.spread - start.spread) > SLOP) start.kind = 'widen';
      if (start.kind === 'widen') {
        setWindow(widened(start.window, finger.spread / Math.max(start.spread, 1), width, count));
      } else if (Math.abs(travel) > window.pitch) {
        // Several moves can come before the next picture.
        setWindow((current) => moved(current, Math.sign(travel), width, count));
        gesture.current = { ...start, x: finger.x, kind: 'move' };
      }
    }
  };
  const handlers = useFinger({ begin, move, end: () => setTouched(-1) });
  return { handlers, pitch: window.pitch, from, to, touched, showNewest: () => setWindow({ ...window, start: null }) };
}
