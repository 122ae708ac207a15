import { isEmbeddedLaunch, updateId } from 'expo-updates';

/** The label of the update that runs; empty for the code that came with the app. */
export async function installedUpdateLabel(): Promise<string> {
  return isEmbeddedLaunch ? '' : (updateId ?? '');
}
