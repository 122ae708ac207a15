import { recordCall } from '../calls';

/** Browsers record nothing that needs it. */
export async function convertVideo(path: string, name: string): Promise<string | null> {
  recordCall('Tools', 'convertMovToMp4', path, name);
  return null;
}
