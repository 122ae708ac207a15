import { Image } from 'react-native';

/** The size of a picture on the network in pixels; rejects when it cannot be had. */
export function measurePicture(url: string): Promise<{ width: number; height: number }> {
  return new Promise((resolve, reject) => {
    Image.getSize(url, (width, height) => resolve({ width, height }), reject);
  });
}
