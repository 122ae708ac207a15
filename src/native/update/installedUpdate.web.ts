/**
 * Resolves to an empty label, as a phone does on its built-in code.
 */
export async function installedUpdateLabel(): Promise<string> {
  return '';
}
