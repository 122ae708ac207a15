/*
 * Lets the user choose files through a file input and describes each by an object URL, type and
 * size. Both entry points note the call first and answer null when nothing was chosen.
 */
import { recordCall } from './calls';
import type { PickedMedia, PickOptions } from './mediaPicker';

/** The user hands files over; a phone's browser offers its camera for them. */
function chooseFiles({ mediaType, maxFiles }: PickOptions, camera: boolean): Promise<File[]> {
  const input = document.createElement('input');
  input.type = 'file';
  input.accept = mediaType === 'photo' ? 'image/*' : 'video/*';
  input.multiple = maxFiles > 1;
  if (camera) input.setAttribute('capture', 'environment');
  return new Promise((resolve) => {
    // The input can't limit the number itself: of five files chosen with a maximum of three, the
    // first three are kept.
    input.onchange = () => resolve([...(input.files ?? [])].slice(0, maxFiles));
    input.oncancel = () => resolve([]);
    input.click();
  });
}

/**
 * The URL holds on to the file until it is revoked or the page is left.
 */
const describe = (file: File): PickedMedia => ({
  path: URL.createObjectURL(file),
  mime: file.type || undefined,
  size: file.size,
});

export async function takePhoto(wanted: PickOptions): Promise<PickedMedia[] | null> {
  recordCall('ImagePicker', 'takePhoto', wanted);
  const files = await chooseFiles({ ...wanted, maxFiles: 1 }, true);
  return files.length ? files.map(describe) : null;
}

export async function pickFromAlbum(wanted: PickOptions): Promise<PickedMedia[] | null> {
  recordCall('ImagePicker', 'pickFromAlbum', wanted);
  const files = await chooseFiles(wanted, false);
  return files.length ? files.map(describe) : null;
}
