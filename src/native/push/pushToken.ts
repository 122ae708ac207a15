import { NativeModules } from 'react-native';

/** The token under which Apple's push service knows this phone; rejects where there is none. */
export async function getDeviceToken(): Promise<string> {
  return NativeModules.Tools.getToken();
}
