import type { CropBox, PickedMedia } from '@/native/pictures/mediaPicker';

/**
 * The middle of a photo in the proportions of the box. Only Android's cropper keeps to them by
 * itself: an iPhone's knows nothing but squares, and a browser has none.
 */
export async function cutToBox(photo: PickedMedia, box: CropBox, quality: number): Promise<PickedMedia> {
  if (!photo.width || !photo.height) return photo;
  const scale = Math.min(photo.width / box.width, photo.height / box.height);
  const width = Math.max(1, Math.round(box.width * scale));
  const height = Math.max(1, Math.round(box.height * scale));
  const originX = Math.floor((photo.width - width) / 2);
  const originY = Math.floor((photo.height - height) / 2);
  if (!originX && !originY) return photo;

  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
  // A JPEG would turn transparent parts black.
  const format = photo.mime === 'image/png' ? SaveFormat.PNG : SaveFormat.JPEG;
  const cut = await ImageManipulator.manipulate(photo.path).crop({ originX, originY, width, height }).renderAsync();
  const { uri } = await cut.saveAsync({ format, compress: quality });
  return { path: uri, mime: `image/${format}`, width, height };
}
