import { useEffect, useRef } from 'react';

type Change = { i: number; from: number };

/**
 * Hands changes on once no other has followed for some time, as one change from the first page to the last.
 * Without a time each is handed on at once.
 */
export function useSettledChange(time: number | undefined, handle: (change: Change) => void): (change: Change) => void {
  const first = useRef<number | undefined>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout> | undefined>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return ({ i, from }) => {
    if (!time) {
      handle({ i, from });
      return;
    }
    first.current ??= from;
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      const start = first.current!;
      first.current = undefined;
      if (start !== i) handle({ i, from: start });
    }, time);
  };
}
