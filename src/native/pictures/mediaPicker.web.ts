/*
 * Plays the phone's camera and album with a browser's file input. Both calls are recorded, wait
 * for the user's files and describe each by an object URL, its type and its size; without files
 * they give null.
 */
import { recordCall } from '../calls';
import type { PickedMedia, PickOptions } from './mediaPicker';

/** The user hands files over; a phone's browser offers its camera for them. */
function chooseFiles({ mediaType, maxFiles }: PickOptions, camera: boolean): Promise<File[]> {
  const input = document.createElement('input');
  input.type = 'file';
  input.accept = mediaType === 'photo' ? 'image/*' : 'video/*';
  input.multiple = maxFiles > 1;
  if (camera) input.setAttribute('capture', 'environment');
  return new Promise((resolve) => {
    // `multiple` sets no upper limit: of five files chosen with `maxFiles` 3, the first three are
    // kept.
    input.onchange = () => resolve([...(input.files ?? [])].slice(0, maxFiles));
    // Closing the dialog fires no `change`, and the caller would wait forever.
    input.oncancel = () => resolve([]);
    input.click();
  });
}

/** The size in which a browser shows a picture; nothing for what it can't show. */
async function sizeOf(path: string): Promise<Pick<PickedMedia, 'width' | 'height'>> {
  const picture = new Image();
  picture.src = path;
  try {
    await picture.decode();
    return { width: picture.naturalWidth, height: picture.naturalHeight };
  } catch {
    return {};
  }
}

async function describe(file: File): Promise<PickedMedia> {
  const path = URL.createObjectURL(file);
  // Only pictures are measured; spreading null adds nothing, so a video comes without width and
  // height.
  const size = file.type.startsWith('image/') ? await sizeOf(path) : null;
  return { path, mime: file.type || undefined, size: file.size, ...size };
}

export async function takePhoto(wanted: PickOptions): Promise<PickedMedia[] | null> {
  recordCall('ImagePicker', 'takePhoto', wanted);
  // The camera gives one photo, whatever number the caller allows.
  const files = await chooseFiles({ ...wanted, maxFiles: 1 }, true);
  return files.length ? Promise.all(files.map(describe)) : null;
}

export async function pickFromAlbum(wanted: PickOptions): Promise<PickedMedia[] | null> {
  recordCall('ImagePicker', 'pickFromAlbum', wanted);
  const files = await chooseFiles(wanted, false);
  return files.length ? Promise.all(files.map(describe)) : null;
}
