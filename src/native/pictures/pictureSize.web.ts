import type { Size } from './pictureSize';

export async function pictureSize(address: string): Promise<Size> {
  const picture = new Image();
  picture.src = address;
  await picture.decode();
  return { width: picture.naturalWidth, height: picture.naturalHeight };
}
