import { appendFile } from '@/native/storage/formFile';
import type { PickedMedia } from '@/native/pictures/mediaPicker';
import { globals } from '@/base/globals';

import { convertMovToMp4 } from '@/services/sharing/handOffs';

type File = Partial<PickedMedia>;

/** The form of an upload, with one part for each file. */
export async function toFormData(
  files?: File | (File | File[])[] | null,
): Promise<FormData> {
  const form = new FormData();
  for (const entry of Array.isArray(files) ? files : [files]) {
    const file = Array.isArray(entry) ? entry[0] : entry;
    if (file?.path) await appendFile(form, 'filedata', await describe(file.path, file.mime));
  }
  return form;
}

async function describe(path: string, mime?: string | null) {
  const type = mime || path.slice(path.lastIndexOf('.') + 1);
  const isMov = type.toLowerCase() === 'mov';
  const uri = isMov && !globals.__IS_ANDROID__ ? await convertMovToMp4(path) : path;
  return {
    uri,
    type: type === 'mp4' ? 'video/mp4' : type,
    name: encodeURI(uri.slice(uri.lastIndexOf('/') + 1)),
  };
}
