/** A browser keeps no files of the app. */
export async function deleteFile(_path: string): Promise<void> {}
