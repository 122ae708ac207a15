import { NativeModules } from 'react-native';

/** Converts an iPhone's recording; answers the new file's path, or nothing when there is none. */
export async function convertVideo(path: string, name: string): Promise<string | null> {
  return NativeModules.Tools?.convertMovToMp4?.(path, name) ?? null;
}
