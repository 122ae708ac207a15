import { Directory, File, Paths } from 'expo-file-system';

import { device } from '../device/device';

const local = (path: string) => new File(path.startsWith('file:') ? path : `file://${path}`);

/** Deletes a local file; rejects when it cannot. */
export async function deleteFile(path: string): Promise<void> {
  local(path).delete();
}

export async function fileExists(path: string): Promise<boolean> {
  return local(path).exists;
}

/** Downloads into the folder of the start-page ads, over a file of that name; gives its path. */
export async function downloadStartAd(url: string, name: string): Promise<string> {
  const folder =
    device.os === 'ios'
      ? new Directory(Paths.document, 'images')
      : new Directory(Paths.cache, 'zelvo', 'images');
  folder.create({ intermediates: true, idempotent: true });
  const file = await File.downloadFileAsync(url, new File(folder, name), { idempotent: true });
  return file.uri;
}
