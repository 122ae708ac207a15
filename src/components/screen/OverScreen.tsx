import { createContext, Fragment, type ReactNode, use, useId, useLayoutEffect, useState } from 'react';

type Layers = Readonly<Record<string, ReactNode>>;

const ChangeLayers = createContext<((change: (layers: Layers) => Layers) => void) | null>(null);

/** Draws a screen's content, and over all of it what its tabs put into an `OverScreen`. */
export function OverScreenHost({ children }: { children: ReactNode }) {
  const [layers, changeLayers] = useState<Layers>({});
  return (
    <>
      <ChangeLayers value={changeLayers}>{children}</ChangeLayers>
      {Object.entries(layers).map(([id, layer]) => (
        <Fragment key={id}>{layer}</Fragment>
      ))}
    </>
  );
}

/** Lifts the sheets of a tab over its whole screen; without a host they stay where they are. */
export function OverScreen({ children }: { children: ReactNode }) {
  const id = useId();
  const changeLayers = use(ChangeLayers);
  useLayoutEffect(() => {
    changeLayers?.((layers) => ({ ...layers, [id]: children }));
    return () => changeLayers?.((layers) => ({ ...layers, [id]: null }));
  }, [changeLayers, id, children]);
  return changeLayers ? null : children;
}
