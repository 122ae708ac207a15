import { useRef } from 'react';

const GUARD_MS = 500;

/** Wraps a press action so that a control acts once, however fast it is tapped. */
export function usePressGuard(action?: (() => void) | null): () => void {
  const lastClickTime = useRef<number | null>(null);
  return () => {
    const now = Date.now();
    if (lastClickTime.current !== null && Math.abs(now - lastClickTime.current) <= GUARD_MS) return;
    lastClickTime.current = now;
    action?.();
  };
}
