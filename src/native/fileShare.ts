import { NativeModules } from 'react-native';

/** Shares a file on the phone to a WeChat chat, where the app's native side offers that. */
export function shareToWeixin(path: string): void {
  NativeModules.Service?.shareToWeixin?.(path);
}
