import type { ImagePickerOptions, ImagePickerResult } from 'expo-image-picker';

type Picker = typeof import('expo-image-picker');

/** A photo or video of the user; without `mime` the path's ending tells what it is. */
export type PickedMedia = {
  path: string;
  mime?: string;
  /** In bytes. */
  size?: number;
  width?: number;
  height?: number;
};

/** In whole points; its proportions are what counts. */
export type CropBox = { width: number; height: number };

export type PickOptions = {
  mediaType: 'photo' | 'video';
  /** The most items that can be chosen. */
  maxFiles: number;
  /** Lets the user crop a single photo. */
  cropping: boolean;
  /** What Android's cropper keeps to. */
  box?: CropBox;
  /** From 0 to 1. */
  quality: number;
};

function options(picker: Picker, { mediaType, maxFiles, cropping, box, quality }: PickOptions): ImagePickerOptions {
  return {
    mediaTypes: mediaType === 'photo' ? ['images'] : ['videos'],
    allowsEditing: cropping,
    aspect: box && [box.width, box.height],
    allowsMultipleSelection: !cropping && maxFiles > 1,
    selectionLimit: maxFiles,
    orderedSelection: true,
    quality,
    // An iPhone then hands over JPEG and MP4 files, which other phones and browsers can show.
    preferredAssetRepresentationMode: picker.UIImagePickerPreferredAssetRepresentationMode.Compatible,
    videoExportPreset: picker.VideoExportPreset.MediumQuality,
  };
}

function picked({ assets }: ImagePickerResult): PickedMedia[] | null {
  if (!assets?.length) return null;
  return assets.map(({ uri, mimeType, fileSize, width, height }) => ({
    path: uri,
    mime: mimeType,
    size: fileSize,
    width,
    height,
  }));
}

/** Opens the system's camera; null when the user took nothing. */
export async function takePhoto(wanted: PickOptions): Promise<PickedMedia[] | null> {
  const picker = await import('expo-image-picker');
  return picked(await picker.launchCameraAsync(options(picker, wanted)));
}

/** Opens the system's album; null when the user chose nothing. */
export async function pickFromAlbum(wanted: PickOptions): Promise<PickedMedia[] | null> {
  const picker = await import('expo-image-picker');
  return picked(await picker.launchImageLibraryAsync(options(picker, wanted)));
}
