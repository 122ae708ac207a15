import { NativeModules } from 'react-native';

import { openAppSettings } from '../device/appSettings';

/** Whether the system lets the app show notifications; false where the phone cannot tell. */
export async function checkNotifyEnabled(): Promise<boolean> {
  return Boolean(await NativeModules.RNTools?.checkNotifyEnabled());
}

export function openNotifySetting(): void {
  if (NativeModules.RNTools) NativeModules.RNTools.openNotifySetting();
  else openAppSettings();
}
