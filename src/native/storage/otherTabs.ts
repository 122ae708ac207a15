/** The app's other tabs in the same browser, with which it shares its session; a phone has none. */
export const otherTabs = {
  tellAccountChange(): void {},
  /** Returns what ends the listening. */
  onAccountChange(_listener: () => void): () => void {
    return () => {};
  },
  /** Starts this tab anew, so that nothing stays in it of whoever used it. */
  startAnew(): void {},
};
