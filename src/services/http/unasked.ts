let isUnasked = false;
let isOfToday = true;

/**
 * Loads that nobody waits for, since they bring anew what is on show because time has passed: they neither cover it
 * nor bring an alert after a failure.
 */
export const unasked = {
  /** Whether what is asked for at this moment is such a load. */
  isNow: () => isUnasked,

  /** Whether what is on show stays after a failure. What dates from an earlier day goes, as it would pass for today's. */
  keepsContent: () => isUnasked && isOfToday,

  /** Whether what is on show goes after a failure of such a load. */
  dropsContent: () => isUnasked && !isOfToday,

  /** Runs `load`, whose requests are such loads if `isSo`. */
  during(isSo: boolean, load: () => void, isContentOfToday = true): void {
    const before = [isUnasked, isOfToday] as const;
    [isUnasked, isOfToday] = [isSo, isContentOfToday];
    try {
      load();
    } finally {
      [isUnasked, isOfToday] = before;
    }
  },
};
