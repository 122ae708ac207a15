import type { ScreenNavigation } from '@/base/navigationTypes';

/** What `HttpUtils` remembers between requests, kept apart so that its parts need not import it. */
export const serverState = {
  /** The navigation object of the screen constructed last. */
  navigation: null as ScreenNavigation | null,
  /** Whether the last request to the data server got a reply that could be read. */
  isConnected: true,
  /**
   * Whether the server takes the app for its user: it may have forgotten this user, or it took the app
   * last for another one or has granted new rights, which the app learns with a login.
   */
  session: 'sound' as 'sound' | 'doubtful' | 'outdated',
};
