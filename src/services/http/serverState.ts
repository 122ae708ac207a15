import type { ScreenNavigation } from '@/base/navigationTypes';

/** What `HttpUtils` remembers between requests, kept apart so that its parts need not import it. */
export const serverState = {
  /** The navigation object of the screen constructed last. */
  navigation: null as ScreenNavigation | null,
  /** Whether the last request to the data server got a reply that could be read. */
  isConnected: true,
  /**
   * Whether the server takes the app for its user. "doubtful": it may have forgotten him, and is asked.
   * "outdated": it takes the app for someone else, or has granted rights that only a login tells of; he is
   * logged in anew. Who comes to doubt it sets it, and `session.ts` settles it.
   */
  session: 'sound' as 'sound' | 'doubtful' | 'outdated',
};
