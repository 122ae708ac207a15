let isUnasked = false;

/**
 * Loads that nobody waits for, since they bring anew what is on show because time has passed: they neither cover it
 * nor bring an alert after a failure.
 */
export const unasked = {
  /** Whether what is asked for at this moment is such a load. */
  isNow: () => isUnasked,

  during(isSo: boolean, load: () => void): void {
    const before = isUnasked;
    isUnasked = isSo;
    try {
      load();
    } finally {
      isUnasked = before;
    }
  },
};
