import type { Page } from '@playwright/test';

/** The page that the screen on top shows in its frame. */
export const frame = (page: Page) => page.frameLocator('iframe').last();

export const tapLink = (page: Page, name: string) => frame(page).getByRole('link', { name, exact: true }).click();

export const tapButton = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).last().click();
