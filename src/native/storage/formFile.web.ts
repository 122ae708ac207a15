import type { FormFile } from './formFile';

/** A browser's file is an address that holds its bytes. */
export async function appendFile(form: FormData, field: string, file: FormFile): Promise<void> {
  const bytes = await (await fetch(file.uri)).blob();
  const name = file.uri.startsWith('data:') ? 'file' : file.name;
  form.append(field, new File([bytes], name, { type: file.type }));
}
