import { NativeModules } from 'react-native';

/**
 * Shares a local file to a WeChat chat, under another name if one is given. Only the Android app can;
 * answers whether it was asked to.
 */
export function shareToWeixin(path: string, name?: string): boolean {
  const { Service } = NativeModules;
  if (name) Service?.shareToWeixinNewName?.(path, name);
  else Service?.shareToWeixin?.(path);
  return Boolean(name ? Service?.shareToWeixinNewName : Service?.shareToWeixin);
}
