/*
 * Describes the simulated phone: the version comes from `app.json`, the rest is fixed for each
 * system, and no link is ever pending.
 */
import { expo } from '../../../app.json';
import { recordCall } from '../calls';
import { device } from './device';
import type { DeviceRecord } from './deviceFacts';

export type { DeviceRecord } from './deviceFacts';

const PHONES = {
  android: { systemVersion: '14', brand: 'Android', model: 'Browser' },
  ios: { systemVersion: '17.4', brand: 'Apple', model: 'Browser' },
};

/** The facts of the phone that the browser plays. */
export function readDeviceRecord(): DeviceRecord {
  recordCall('ZVDeviceInfo', 'readDeviceRecord');
  // `device.os` picks the entry, so `?os=ios` gives system 17.4 and brand Apple.
  return { version: expo.version, buildNumber: '1', ...PHONES[device.os] };
}

export async function pendingLink(): Promise<string> {
  return '';
}
