import type { Locator, Page } from '@playwright/test';

import { button } from './controls';

export const PHOTO = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
);

type File = { name: string; mimeType: string; buffer: Buffer };

/** Takes files from the album for the part of a form that a tap on `opener` fills. */
export async function pickFiles(page: Page, opener: Locator, files: File[]): Promise<void> {
  await opener.click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, '从照片相册选择').filter({ visible: true }).click();
  await (await chooser).setFiles(files);
}

export const pickPhotos = (page: Page, opener: Locator, count = 1): Promise<void> =>
  pickFiles(
    page,
    opener,
    Array.from({ length: count }, (_, index) => ({ name: `${index}.png`, mimeType: 'image/png', buffer: PHOTO })),
  );
