import { NativeModules } from 'react-native';

import { shareLocalFile } from './shareSheet';

/**
 * Shares a local file to a WeChat chat, under another name if one is given. A build without the module
 * offers the phone's share sheet.
 */
export function shareToWeixin(path: string, name?: string): void {
  const { Service } = NativeModules;
  if (!Service) shareLocalFile(path, name).catch(() => undefined);
  else if (name) Service.shareToWeixinNewName(path, name);
  else Service.shareToWeixin(path);
}
