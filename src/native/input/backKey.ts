import { BackHandler } from 'react-native';

const listen = (listener: () => boolean) => BackHandler.addEventListener('hardwareBackPress', listener);

/** Those of layers over all screens. */
const inFront: { listener: () => boolean; subscription: ReturnType<typeof listen> }[] = [];

/**
 * Listens to the phone's back key. The latest listener is asked first, those of layers that lie over all screens
 * before any other; one that answers true consumes the press. Returns the remover.
 */
export function onBackKey(listener: () => boolean, isInFront = false): () => void {
  const entry = { listener, subscription: listen(listener) };
  if (isInFront) {
    inFront.push(entry);
  } else {
    for (const layer of inFront) {
      layer.subscription.remove();
      layer.subscription = listen(layer.listener);
    }
  }
  return () => {
    entry.subscription.remove();
    const at = inFront.indexOf(entry);
    if (at >= 0) inFront.splice(at, 1);
  };
}

/** On a phone the system leaves the app by itself once nobody consumed the press. */
export function leaveApp(): void {
  BackHandler.exitApp();
}
