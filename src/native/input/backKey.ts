import { BackHandler } from 'react-native';

/**
 * Listens to the phone's back key. The latest listener is asked first; one that answers true
 * consumes the press. Returns the remover.
 */
export function onBackKey(listener: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}

/** On a phone the system leaves the app by itself once nobody consumed the press. */
export function leaveApp(): void {
  BackHandler.exitApp();
}
