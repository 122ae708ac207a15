import { type RefObject, useEffect, useRef } from 'react';

import type { ListHandle } from './pagedList';

/** Starts a list anew when its rows are to answer another question; out of sight it waits until it is shown again. */
export function useRestart(list: RefObject<ListHandle | null>, question: unknown, isShown = true): void {
  const answered = useRef(question);
  useEffect(() => {
    if (!isShown || answered.current === question) return;
    answered.current = question;
    list.current?.scrollToTop(false);
    list.current?.refresh({ noRefreshAnim: true });
  }, [list, question, isShown]);
}
