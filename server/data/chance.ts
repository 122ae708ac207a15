/** The same numbers for the same seed, between 0 and 1. */
export function chance(seed: number): () => number {
  let state = Math.imul(seed ^ (seed >>> 7), 2246822519) ^ 0x5bd1e995;
  state = (state ^ (state >>> 13)) >>> 0;
  return () => {
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0;
    return state / 2 ** 32;
  };
}
