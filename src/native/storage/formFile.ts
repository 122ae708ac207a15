export type FormFile = { uri: string; type: string; name: string };

/** Adds a file on the phone's disk to a form; it is read when the form is sent. */
export async function appendFile(form: FormData, field: string, file: FormFile): Promise<void> {
  form.append(field, file as unknown as Blob);
}
