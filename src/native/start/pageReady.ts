/** Resolves when code beyond the first picture can load; on a phone it is all there from the start. */
export function pageReady(): Promise<void> {
  return Promise.resolve();
}

