import { NativeModules } from 'react-native';

/** Starts the platform's services that have to wait for the user's consent. */
export function startSdks(): void {
  NativeModules.Tools?.initSDK();
}
