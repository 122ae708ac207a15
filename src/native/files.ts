import { File } from 'expo-file-system';

/** Deletes a local file; rejects when it cannot. */
export async function deleteFile(path: string): Promise<void> {
  new File(path.startsWith('file:') ? path : `file://${path}`).delete();
}
