import { appendFile } from '@/native/formFile';
import { globals } from '@/shell/globals';

import { convertMovToMp4 } from './handOffs';

/** A photo or video that the user picked; without a type its ending counts. */
export type PickedMedia = { path?: string; mime?: string | null; size?: number };

/** The form of an upload, with one part for each file. */
export async function toFormData(
  files?: PickedMedia | (PickedMedia | PickedMedia[])[] | null,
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
