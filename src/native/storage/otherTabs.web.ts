/**
 * Carries account changes between tabs of one origin; a message never comes back to the channel
 * object that posted it.
 */
const channel = new BroadcastChannel('account');

export const otherTabs = {
  tellAccountChange(): void {
    channel.postMessage(null);
  },
  onAccountChange(listener: () => void): () => void {
    channel.addEventListener('message', listener);
    return () => channel.removeEventListener('message', listener);
  },
  startAnew(): void {
    location.reload();
  },
};
