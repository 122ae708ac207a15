import { recordCall } from '../calls';

let enabled = true;

export async function checkNotifyEnabled(): Promise<boolean> {
  return enabled;
}

/** Plays a user who turns the switch over. */
export function openNotifySetting(): void {
  recordCall('RNTools', 'openNotifySetting');
  enabled = !enabled;
}
