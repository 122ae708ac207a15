import { events } from '@/base/events';

import type { AppUrl } from './appUrl';
import { pageSettings } from '../start/pageSettings';

/** A test plays the launch with `?launch=` in the page's address, and later openings with an event. */
export const appUrl: AppUrl = {
  launch: async () =>
    pageSettings.testHooks ? new URLSearchParams(window.location.search).get('launch') : null,
  onOpen: (listener) => events.on('openedURL', listener),
};
