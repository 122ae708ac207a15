/** Saves a picture of the network to the phone's album; rejects when that fails. */
export async function savePictureToAlbum(address: string, referer: string): Promise<void> {
  const { File, Paths } = await import('expo-file-system');
  const { Asset } = await import('expo-media-library');
  const ending = /\.(png|gif|webp|heic)$/i.exec(address.split('?')[0])?.[0] ?? '.jpg';
  const copy = new File(Paths.cache, `saved-${Date.now()}${ending}`);
  const headers = { Referer: referer };
  await File.downloadFileAsync(address, copy, { headers, idempotent: true });
  try {
    await Asset.create(copy.uri);
  } finally {
    copy.delete();
  }
}
