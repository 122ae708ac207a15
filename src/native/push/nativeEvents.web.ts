type Emit = (name: string, payload: unknown) => void;

let forward: Emit | null = null;

/** A browser has none of its own; the stand-ins of native modules send theirs, and tests use the event bus. */
export function forwardNativeEvents(emit: Emit): () => void {
  forward = emit;
  return () => {
    if (forward === emit) forward = null;
  };
}

export function sendNativeEvent(name: string, payload: unknown): void {
  forward?.(name, payload);
}
