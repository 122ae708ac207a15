import { DeviceEventEmitter, NativeEventEmitter, NativeModules, Platform } from 'react-native';

import { onOpenedMessage } from './applePush';

type Emit = (name: string, payload: unknown) => void;

/** Links from other apps, opened push messages and screenshots, as each system's native side names them. */
const ANDROID_EVENTS = ['toNavigation', 'screenPhoto'];
const IOS_EVENTS = ['pushController', 'postNotification', 'screenPhoto'];

/** Hands the events that the native side sends of its own accord to the app's event bus. */
export function forwardNativeEvents(emit: Emit): () => void {
  const ios = Platform.OS === 'ios';
  if (ios && !NativeModules.Service) return onOpenedMessage((message) => emit('postNotification', message));
  const emitter = ios ? new NativeEventEmitter(NativeModules.Service) : DeviceEventEmitter;
  const subscriptions = (ios ? IOS_EVENTS : ANDROID_EVENTS).map((name) =>
    emitter.addListener(name, (payload: unknown) => emit(name, payload)),
  );
  return () => subscriptions.forEach((subscription) => subscription.remove());
}
