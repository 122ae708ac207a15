/*
 * Loads a component on first use and shares it between callers through `loaded`, so a later mount
 * draws at once.
 */
import { type ComponentType, useEffect, useState } from 'react';

export type ViewLoader<Props> = () => Promise<{ default: ComponentType<Props> }>;

/**
 * Keyed by the loader function itself: a loader created anew on each render would never be found.
 */
const loaded = new Map<ViewLoader<any>, ComponentType<any>>();

/** Fetches a view's code when something first wants to draw it; until then `View` is missing. */
export function useLazyView<Props>(load: ViewLoader<Props>) {
  const [View, setView] = useState<ComponentType<Props> | undefined>(() => loaded.get(load));
  const [failed, setFailed] = useState(false);
  const [attempt, setAttempt] = useState(0);

  useEffect(() => {
    if (View) return;
    let wanted = true;
    load().then(
      (module) => {
        loaded.set(load, module.default);
        // React would call a bare function component as a state updater, hence the wrapper.
        if (wanted) setView(() => module.default);
      },
      () => wanted && setFailed(true),
    );
    return () => {
      wanted = false;
    };
  }, [View, attempt, load]);

  const retry = () => {
    setFailed(false);
    // A new attempt number makes the effect run again.
    setAttempt(attempt + 1);
  };
  return { View, failed, retry };
}
