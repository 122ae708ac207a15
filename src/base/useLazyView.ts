import { type ComponentType, useCallback, useEffect, useState } from 'react';

import { onNetworkChange } from '@/native/device/network';

export type ViewLoader<Props> = () => Promise<{ default: ComponentType<Props> }>;

const loaded = new Map<ViewLoader<any>, ComponentType<any>>();

async function fetchView<Props>(load: ViewLoader<Props>): Promise<ComponentType<Props>> {
  const View = (await load()).default;
  loaded.set(load, View);
  return View;
}

/** Fetches a view's code before anything draws it; a failure shows when it is drawn. */
export function preloadView<Props>(load: ViewLoader<Props>): void {
  fetchView(load).catch(() => undefined);
}

/**
 * Fetches a view's code when something first wants to draw it; until then `View` is missing. After a
 * failure it tries again by itself once the connection is back.
 */
export function useLazyView<Props>(load: ViewLoader<Props>) {
  const [View, setView] = useState<ComponentType<Props> | undefined>(() => loaded.get(load));
  const [failed, setFailed] = useState(false);
  const [attempt, setAttempt] = useState(0);

  useEffect(() => {
    if (View) return;
    let wanted = true;
    fetchView(load).then(
      (fetched) => wanted && setView(() => fetched),
      () => wanted && setFailed(true),
    );
    return () => {
      wanted = false;
    };
  }, [View, attempt, load]);

  const retry = useCallback(() => {
    setFailed(false);
    setAttempt((last) => last + 1);
  }, []);
  useEffect(() => (failed ? onNetworkChange(retry) : undefined), [failed, retry]);
  return { View, failed, retry };
}
