import { requireOptionalNativeModule } from 'expo';

type Library = typeof import('expo-notifications');

/** Expo's library for Apple's push messages; null in a build without it, where reading its scripts would fail. */
export async function applePush(): Promise<Library | null> {
  return requireOptionalNativeModule('ExpoPushTokenManager') && import('expo-notifications');
}

/** Hears what the server sent with each push message that the user opens, also with the one that started the app. */
export function onOpenedMessage(listener: (message: unknown) => void): () => void {
  let end = () => {};
  let ended = false;
  const listen = (push: Library | null) => {
    if (!push || ended) return;
    // The message that started the app may be told of once more, so each is taken from where the last one lies.
    const takeLast = () => {
      const trigger = push.getLastNotificationResponse()?.notification.request.trigger;
      push.clearLastNotificationResponse();
      if (trigger && 'payload' in trigger) listener(trigger.payload);
    };
    const subscription = push.addNotificationResponseReceivedListener(takeLast);
    end = () => subscription.remove();
    takeLast();
  };
  applePush().then(listen, () => undefined);
  return () => {
    ended = true;
    end();
  };
}
