import type { Page } from '@playwright/test';

import type { App } from '../app';

/** The page that the screen on top shows in its frame. */
export const frame = (page: Page) => page.frameLocator('iframe').last();

export const tapLink = (page: Page, name: string) => frame(page).getByRole('link', { name, exact: true }).click();

export const tapButton = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).last().click();

export const callsOf = async (app: App, operation: string) =>
  (await app.nativeCalls()).filter((call) => call.operation === operation).map(({ args }) => args);

/** The last screen, with the data that it was opened with. */
export const top = (page: Page) =>
  page.evaluate(() => {
    const { name, params } = (window as any).__app.routes().at(-1);
    return { name, data: JSON.parse(JSON.stringify(params?.data ?? null)) };
  });
