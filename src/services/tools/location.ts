/**
 * Answers a permission request with an immediate grant; a refusal surfaces later, through the
 * failure callback of the position request.
 */
export function hasLocationPermission(granted?: () => void, _denied?: (status?: string) => void): void {
  granted?.();
}

/**
 * Success receives longitude before latitude.
 */
export function getCurrentPosition(
  highAccuracy = true,
  success?: (longitude: number, latitude: number) => void,
  failure?: (error: unknown) => void,
): void {
  navigator.geolocation.getCurrentPosition(
    ({ coords }) => success?.(coords.longitude, coords.latitude),
    failure,
    { enableHighAccuracy: highAccuracy },
  );
}
