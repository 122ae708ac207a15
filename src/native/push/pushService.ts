import { DeviceEventEmitter, NativeModules, PermissionsAndroid } from 'react-native';

import { events } from '@/base/events';

import { device } from '../device/device';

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

const native = NativeModules.JPushModule;

const registration = async (): Promise<Registration> =>
  native ? new Promise((resolve) => native.getRegistrationID(resolve)) : null;

// The library tells of messages that arrive, too.
DeviceEventEmitter.addListener('NotificationEvent', (notification) => {
  // Opened while Android had ended the app's views, but not its scripts, a message waits for the new views.
  if (notification?.notificationEventType === 'notificationOpened') events.leave('JPushNotification', notification);
});

// A new phone is known to the service only some time after the start.
DeviceEventEmitter.addListener('ConnectEvent', (connection) => {
  if (connection?.connectEnable) void registration().then((answer) => events.emit('JPushRegistration', answer));
});

/** Android 13 shows no notification before the user has allowed it. */
function askToNotify(): void {
  if (device.apiLevel < 33) return;
  PermissionsAndroid.request('android.permission.POST_NOTIFICATIONS').catch(() => undefined);
}

/** The push service of Android phones. Where it is missing, no message ever arrives. */
export const pushService: PushService = {
  start() {
    if (!native) return;
    // Or else no message arrives while the app is in the background.
    native.setKeepLongConnInBackground(true);
    native.init();
    askToNotify();
  },
  registration,
  onRegistration: (listener) => events.on('JPushRegistration', listener),
  onNotification: (listener) => events.on('JPushNotification', listener),
  clearNotifications: () => native?.clearAllNotifications(),
};
