export async function getDeviceToken(): Promise<string> {
  return '';
}
