/** A browser tells that it is online again, not over which kind of network. */
export function onNetworkChange(listener: () => void): () => void {
  window.addEventListener('online', listener);
  return () => window.removeEventListener('online', listener);
}
