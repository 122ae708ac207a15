import { NativeModules } from 'react-native';

/** Forgets what servers have stored on the phone, their sessions among it. */
export function clearCookies(): Promise<void> {
  return new Promise((done) => {
    const network = NativeModules.Networking;
    if (network) network.clearCookies(() => done());
    else done();
  });
}
