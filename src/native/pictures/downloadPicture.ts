import type { File } from 'expo-file-system';

/** Puts a picture of the network into the cache, under this name and the ending of its kind. */
export async function downloadPicture(
  address: string,
  name: string,
  headers?: Record<string, string>,
): Promise<File> {
  const { File, Paths } = await import('expo-file-system');
  const ending = /\.(png|gif|webp|heic)$/i.exec(address.split('?')[0])?.[0] ?? '.jpg';
  return File.downloadFileAsync(address, new File(Paths.cache, name + ending), { headers, idempotent: true });
}
