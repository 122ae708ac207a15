import { expect, type Locator, type Page } from '@playwright/test';

/** One screen or a part of it; or the page, for alerts and other layers over all screens. */
export type View = Locator | Page;

export const button = (view: View, name: string | RegExp) => view.getByRole('button', { name, exact: true });

/** The web page that a screen shows. */
export const frame = (view: View) => view.frameLocator('iframe');

/** A link of that web page. */
export const link = (view: View, name: string) => frame(view).getByRole('link', { name, exact: true });

/** Waits for an alert, with this text if any is given, and agrees to it. */
export async function confirm(page: Page, text = ''): Promise<void> {
  const alert = page.getByRole('alertdialog').filter({ hasText: text });
  await button(alert, '确定').click();
  await expect(alert).toHaveCount(0);
}
