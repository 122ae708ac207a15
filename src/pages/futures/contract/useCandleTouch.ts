import { useRef, useState } from 'react';

import { type Finger, useFinger } from '@/components/chart/useFinger';

import { candleAt } from './candleLayout';
import { moved, PITCH, shownPart, type WindowStart } from './candleWindow';

type Gesture = Finger & { hasMoved?: boolean };

/** One finger reads a candle; two move the chart by single candles. */
export function useCandleTouch(width: number, count: number, left: number) {
  const [start, setStart] = useState<WindowStart>(null);
  const [touched, setTouched] = useState(-1);
  const gesture = useRef<Gesture>({ x: 0, count: 1 });
  const [from, to] = shownPart(start, width, count);

  const begin = (finger: Finger) => {
    gesture.current = finger;
  };
  const move = (finger: Finger) => {
    const last = gesture.current;
    if (finger.count !== last.count) {
      gesture.current = { ...last, ...finger };
    } else if (finger.count === 1) {
      // The finger that stays after two have moved the chart reads nothing.
      if (!last.hasMoved) setTouched(candleAt(finger.x - left, to - from));
    } else {
      setTouched(-1);
      const travel = finger.x - last.x;
      if (Math.abs(travel) > PITCH) {
        // Several moves can come before the next picture.
        setStart((current) => moved(current, Math.sign(travel), width, count));
        gesture.current = { ...finger, hasMoved: true };
      }
    }
  };
  const handlers = useFinger({ begin, move, end: () => setTouched(-1) });
  return { handlers, from, to, touched, showNewest: () => setStart(null) };
}
