import { applicationId } from 'expo-application';
import { Linking, NativeModules } from 'react-native';

import { openAppSettings } from '../device/appSettings';

const ALLOWED = 1;

/** Whether the system lets the app show notifications; false without the push service, which could show some. */
export async function checkNotifyEnabled(): Promise<boolean> {
  const { JPushModule: service } = NativeModules;
  if (!service) return false;
  return new Promise((resolve) => service.isNotificationEnabled((state: number) => resolve(state === ALLOWED)));
}

/** Android's page of the app's notifications; phones without one show all settings of the app. */
export function openNotifySetting(): void {
  const app = { key: 'android.provider.extra.APP_PACKAGE', value: applicationId ?? '' };
  Linking.sendIntent('android.settings.APP_NOTIFICATION_SETTINGS', [app]).catch(openAppSettings);
}
