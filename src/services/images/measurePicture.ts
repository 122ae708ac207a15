import { pictureSize, type Size } from '@/native/pictures/pictureSize';

import { referer } from './referer';

/** The size of a picture on the network in pixels; rejects when it cannot be had. */
export function measurePicture(url: string): Promise<Size> {
  return pictureSize(url, referer());
}
