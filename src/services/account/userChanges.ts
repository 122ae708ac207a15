const listeners = new Set<() => void>();

/**
 * Counts how often someone logged in or out, or rights were bought. Whoever brings such a change about
 * calls `tell`; screens learn of it by their `userDidChange`.
 */
export const userChanges = {
  count: 0,

  tell(): void {
    userChanges.count++;
    for (const listener of [...listeners]) listener();
  },

  listen(listener: () => void): () => void {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
