import { downloadPicture } from './downloadPicture';

/** Saves a picture of the network to the phone's album; rejects when that fails. */
export async function savePictureToAlbum(address: string, referer: string): Promise<void> {
  const { Asset } = await import('expo-media-library');
  const copy = await downloadPicture(address, `saved-${Date.now()}`, { Referer: referer });
  try {
    await Asset.create(copy.uri);
  } finally {
    copy.delete();
  }
}
