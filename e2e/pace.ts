import type { Locator, Page } from '@playwright/test';

/** People pause between two taps: the app ignores a second one on a control within half a second. */
const PAUSE_MS = 600;

let paced = false;

/**
 * From now on every click is the tap of a finger, and comes after such a pause, for which the
 * page's clock jumps ahead.
 */
export function tapLikePeople(page: Page): void {
  if (paced) return;
  paced = true;
  const locators = Object.getPrototypeOf(page.locator('body')) as Locator;
  const { tap } = locators;
  locators.click = async function (this: Locator, ...options) {
    await this.page().clock.fastForward(PAUSE_MS);
    await tap.apply(this, options);
  };
}
