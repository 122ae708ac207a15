/*
 * Pages through a viewer of several pictures, saves one and checks what the host hears when the
 * viewer closes. The place where it closed is read from the closed-at element, which stays empty
 * if nothing was told.
 */
import { expect, test } from '../app';
import { doubleTap, hold, swipe } from '../touch';

test('turns pages, shows what is broken and saves what is shown', async ({ app, page }) => {
  await app.openGallery('图片浏览');
  await page.getByText('多张图片').click();
  const mark = page.getByTestId('page-mark');
  await expect(mark).toHaveText('2 / 4');
  await swipe(page.getByTestId('image-pager'), -180);
  await expect(mark).toHaveText('3 / 4');
  await expect(page.getByText('这张图片无法显示...')).toBeVisible();
  await swipe(page.getByTestId('image-pager'), -180);
  // This swipe goes beyond the last picture, and the mark stays at 4 of 4.
  await swipe(page.getByTestId('image-pager'), -180);
  await expect(mark).toHaveText('4 / 4');

  await hold(page.getByTestId('image-pager'));
  // Waiting starts before the tap on save, so the download cannot slip past.
  const download = page.waitForEvent('download');
  await page.getByText('保存图片').click();
  expect((await download).suggestedFilename()).toBe('4.jpg');
  await expect(page.getByText('图片已保存至相册')).toBeVisible();

  await page.getByTestId('image-pager').click();
  await page.getByLabel('关闭').click();
  // The host counts from 0, so picture 4 of 4 is told as 3.
  await expect(page.getByTestId('closed-at')).toHaveText('3');
});

test('without a button a single tap closes it, and the back key tells nothing', async ({ app, page }) => {
  await app.openGallery('图片浏览');
  await page.getByText('单击关闭').click();
  await page.getByTestId('image-pager').waitFor();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('image-pager')).toHaveCount(0);
  await expect(page.getByTestId('closed-at')).toBeEmpty();

  await page.getByText('单击关闭').click();
  await doubleTap(page.getByTestId('image-pager'));
  // A single tap that was merely delayed would close the viewer within this time, so the pause
  // proves that the double tap did not count as one.
  await page.clock.runFor(400);
  await expect(page.getByTestId('closed-at')).toBeEmpty();
  await page.getByTestId('image-pager').click();
  await expect(page.getByTestId('closed-at')).toHaveText('0');
});
