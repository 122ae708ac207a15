import { BackHandler } from 'react-native';

/** What a listener belongs to: 0 a screen and what lies in it, 1 a box over all screens, 2 an alert over these. */
export type BackKeyLayer = 0 | 1 | 2;

const listen = (listener: () => boolean) => BackHandler.addEventListener('hardwareBackPress', listener);

/** Those of layers over all screens, the lowest first. */
const overScreens: { listener: () => boolean; layer: BackKeyLayer; subscription: ReturnType<typeof listen> }[] = [];

/**
 * Listens to the phone's back key. The listeners of a higher layer are asked first, and in each layer the latest;
 * one that answers true consumes the press. Returns the remover.
 */
export function onBackKey(listener: () => boolean, layer: BackKeyLayer = 0): () => void {
  const entry = { listener, layer, subscription: listen(listener) };
  const place = overScreens.findLastIndex((other) => other.layer <= layer) + 1;
  for (const above of overScreens.slice(place)) {
    above.subscription.remove();
    above.subscription = listen(above.listener);
  }
  if (layer) overScreens.splice(place, 0, entry);
  return () => {
    entry.subscription.remove();
    const at = overScreens.indexOf(entry);
    if (at >= 0) overScreens.splice(at, 1);
  };
}

/** On a phone the system leaves the app by itself once nobody consumed the press. */
export function leaveApp(): void {
  BackHandler.exitApp();
}
