/*
 * Checks or requests a phone permission and reduces the library's answer to one of three statuses.
 * Both exported functions look up the kind in `services`, wait for its service, call `check` or
 * `request` on it and pass the answer through `statusOf`. The picker and camera libraries are
 * imported when a kind that needs them is first used. A failed import or call rejects to the
 * caller.
 */
import { locationPermission } from './location';

export type PermissionKind = 'storage' | 'photo' | 'camera' | 'microphone' | 'location';
export type PermissionStatus = 'authorized' | 'denied' | 'undetermined';

export type PermissionAnswer = { granted: boolean; status: string };
export type PermissionService = { check(): Promise<PermissionAnswer>; request(): Promise<PermissionAnswer> };

/** The picker counts the album as open to it where the system shows its own chooser. */
async function album(): Promise<PermissionService> {
  const picker = await import('expo-image-picker');
  return {
    check: () => picker.getMediaLibraryPermissionsAsync(),
    request: () => picker.requestMediaLibraryPermissionsAsync(),
  };
}

const services: Record<PermissionKind, () => Promise<PermissionService>> = {
  storage: album,
  photo: album,
  camera: async () => {
    const { Camera } = await import('expo-camera');
    return { check: Camera.getCameraPermissionsAsync, request: Camera.requestCameraPermissionsAsync };
  },
  microphone: async () => {
    const { Camera } = await import('expo-camera');
    return {
      check: Camera.getMicrophonePermissionsAsync,
      request: Camera.requestMicrophonePermissionsAsync,
    };
  },
  location: async () => locationPermission(),
};

/**
 * `granted` outweighs `status`, so a granted answer is 'authorized' whatever its text says.
 * Without it, a status other than 'denied' counts as 'undetermined'.
 */
function statusOf({ granted, status }: PermissionAnswer): PermissionStatus {
  if (granted) return 'authorized';
  return status === 'denied' ? 'denied' : 'undetermined';
}

/** The present status, without a prompt. */
export async function checkPermission(kind: PermissionKind): Promise<PermissionStatus> {
  return statusOf(await (await services[kind]()).check());
}

/** Shows the system's prompt when the user has yet to decide. */
export async function requestPermission(kind: PermissionKind): Promise<PermissionStatus> {
  return statusOf(await (await services[kind]()).request());
}
