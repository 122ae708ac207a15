import { DeviceEventEmitter, NativeModules } from 'react-native';

export type Registration = { registerID?: string } | null | undefined;
/** A push message that the user opened. */
export type OpenedNotification = { extras?: { linkurl?: unknown } | null } | null | undefined;

export type PushService = {
  start(): void;
  registration(): Promise<Registration>;
  onRegistration(listener: (answer: Registration) => void): () => void;
  onNotification(listener: (notification: OpenedNotification) => void): () => void;
  clearNotifications(): void;
};

const native = NativeModules.JPush;

function listen(name: string, listener: (payload: any) => void): () => void {
  const subscription = DeviceEventEmitter.addListener(name, listener);
  return () => subscription.remove();
}

/** The push service of Android phones. Where it is missing, no message ever arrives. */
export const pushService: PushService = {
  start: () => native?.init(),
  registration: async () => native?.getRegistrationID(),
  onRegistration: (listener) => listen('JPushRegistration', listener),
  onNotification: (listener) => listen('JPushNotification', listener),
  clearNotifications: () => native?.clearAllNotifications(),
};
