import { convertVideo } from '@/native/videoConversion';

/** The path of the recording as MP4, or the given one when it cannot be converted. */
export async function convertMovToMp4(path: string): Promise<string> {
  const converted = await convertVideo(path, String(Date.now())).catch(() => null);
  if (!converted || converted === 'Canceled') return path;
  return converted.startsWith('/') ? `file://${converted}` : converted;
}
