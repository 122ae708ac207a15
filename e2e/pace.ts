import type { Locator, Page } from '@playwright/test';

/** People need this long between two taps. */
const BETWEEN_TAPS_MS = 280;
/** A control ignores a second tap within half a second. */
const ON_ONE_CONTROL_MS = 520;

type Taps = { last: number; byControl: Map<string, number> };
const taps = new WeakMap<Page, Taps>();
let paced = false;

/** Spaces the taps of all tests from now on, so that the app takes each of them. */
export function tapLikePeople(page: Page): void {
  if (paced) return;
  paced = true;
  const locators = Object.getPrototypeOf(page.locator('body')) as Locator;
  const { click } = locators;
  locators.click = async function (this: Locator, ...options) {
    const control = String(this);
    const { last, byControl } = taps.get(this.page()) ?? { last: 0, byControl: new Map() };
    const ready = Math.max(
      last + BETWEEN_TAPS_MS,
      (byControl.get(control) ?? 0) + ON_ONE_CONTROL_MS,
    );
    if (Date.now() < ready) await this.page().waitForTimeout(ready - Date.now());
    await click.apply(this, options);
    const now = Date.now();
    taps.set(this.page(), { last: now, byControl: byControl.set(control, now) });
  };
}
