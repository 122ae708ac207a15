import type { PageSettings } from './pageSettings';

/** The server that delivers the page writes `data-test-hooks` into it when it runs for tests. */
export const pageSettings: PageSettings = {
  origin: window.location.origin,
  testHooks: document.documentElement.dataset.testHooks === '1',
};
