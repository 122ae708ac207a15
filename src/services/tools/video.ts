import { NativeModules } from 'react-native';

/** The path of the converted video, or the given one when it can't be converted. */
export async function convertMovToMp4(path: string): Promise<string> {
  try {
    const made: string = await NativeModules.Tools.convertMovToMp4(path, String(Date.now()));
    if (!made || made === 'Canceled') return path;
    return made.startsWith('/') ? `file://${made}` : made;
  } catch {
    return path;
  }
}
