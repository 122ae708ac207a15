import { NativeModules } from 'react-native';

import { applePush } from './applePush';

/** Login waits for the token, and an iPhone without a connection to Apple never answers. */
const PATIENCE_MS = 3000;

async function askForToken(): Promise<string> {
  const push = await applePush();
  if (!push) return NativeModules.Tools.getToken();
  // The token doesn't depend on the user's answer, which an iPhone asks for only once.
  push.requestPermissionsAsync().catch(() => undefined);
  return (await push.getDevicePushTokenAsync()).data;
}

/** The token under which Apple's push service knows this phone; rejects where there is none. */
export function getDeviceToken(): Promise<string> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('No token has come.')), PATIENCE_MS);
    askForToken().then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
