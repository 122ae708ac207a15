/** A browser sends none; tests emit them on the event bus. */
export function forwardNativeEvents(_emit: (name: string, payload: unknown) => void): () => void {
  return () => {};
}
