/*
 * Answers the same permission questions in a browser, by query where one exists and by a brief use
 * of the device where the user has yet to decide. A request checks first and goes on to the device
 * only when that check leaves the matter open.
 */
import { recordCall } from '../calls';
import { currentFix } from './location.web';
import type { PermissionKind, PermissionStatus } from './permissions';

const BROWSER_NAMES: Partial<Record<PermissionKind, string>> = {
  camera: 'camera',
  microphone: 'microphone',
  location: 'geolocation',
};

/** Files need no permission in a browser: the user hands them over one by one. */
export async function checkPermission(kind: PermissionKind): Promise<PermissionStatus> {
  const name = BROWSER_NAMES[kind];
  if (!name) return 'authorized';
  const { state } = await navigator.permissions.query({ name: name as PermissionName });
  if (state === 'granted') return 'authorized';
  return state === 'denied' ? 'denied' : 'undetermined';
}

/** A browser asks when the device is first used, so this uses it for a moment. */
export async function requestPermission(kind: PermissionKind): Promise<PermissionStatus> {
  recordCall('Permissions', 'request', kind);
  // A query that the browser rejects counts as undecided, so the device itself gives the answer.
  const status = await checkPermission(kind).catch(() => 'undetermined' as const);
  if (status !== 'undetermined') return status;
  return kind === 'location' ? tryLocation() : tryDevice(kind);
}

async function tryLocation(): Promise<PermissionStatus> {
  try {
    await currentFix(false);
    return 'authorized';
  } catch (error) {
    const refused = (error as GeolocationPositionError).code === 1;
    // Only code 1 means refusal. A failure for another reason, such as code 3 for a timeout, still
    // counts as 'authorized'.
    return refused ? 'denied' : 'authorized';
  }
}

async function tryDevice(kind: PermissionKind): Promise<PermissionStatus> {
  try {
    const stream = await navigator.mediaDevices.getUserMedia(
      kind === 'camera' ? { video: true } : { audio: true },
    );
    // Without this the camera or microphone would stay in use after the question is settled.
    for (const track of stream.getTracks()) track.stop();
    return 'authorized';
  } catch {
    return 'denied';
  }
}
