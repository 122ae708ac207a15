import { NativeModules } from 'react-native';

/** Shares a local file to a WeChat chat. Only the Android app can; answers whether it was asked to. */
export function shareToWeixin(path: string): boolean {
  NativeModules.Service?.shareToWeixin?.(path);
  return Boolean(NativeModules.Service?.shareToWeixin);
}
