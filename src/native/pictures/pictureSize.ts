import { Image } from 'react-native';

export type Size = { width: number; height: number };

/** The size in pixels of a picture on the network; rejects when there is no picture. */
export function pictureSize(address: string, referer: string): Promise<Size> {
  return Image.getSizeWithHeaders(address, { Referer: referer });
}
