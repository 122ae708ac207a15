import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { NativeModules } from 'react-native';

export type DeviceRecord = {
  version: string;
  buildNumber: string;
  systemVersion: string;
  brand: string;
  model: string;
};

/** The app's version and the phone's make. Read only with the user's consent. */
export function readDeviceRecord(): DeviceRecord {
  return {
    version: Application.nativeApplicationVersion ?? '',
    buildNumber: Application.nativeBuildVersion ?? '',
    systemVersion: Device.osVersion ?? '',
    brand: Device.brand ?? '',
    model: Device.modelName ?? '',
  };
}

/** The link with which another app started this one; empty when there is none. */
export async function pendingLink(): Promise<string> {
  return (await NativeModules.ZVDeviceInfo?.getJump?.()) ?? '';
}
