/*
 * Records a clip with the browser's fake camera, confirms it and sees it handed over, then closes
 * the recorder without a clip.
 */
import { findChromium } from '../../scripts/lib/chromium';
import { expect, test } from '../app';

// The permissions are granted beforehand and the flag supplies a made-up camera and microphone, so
// no prompt or real device is needed.
test.use({
  permissions: ['camera', 'microphone'],
  // The lean browser has no camera.
  launchOptions: {
    executablePath: findChromium(),
    args: ['--use-fake-device-for-media-stream'],
  },
});

test('records a clip that can be played; closing without one gives null', async ({ app, page }) => {
  await app.openGallery('选择视频');
  const open = async () => {
    await page.getByText('添加').click();
    await page.getByText('拍摄').click();
    const live = page.getByTestId('video-recorder').locator('video');
    // The width stays 0 until the camera's picture reaches the element.
    await expect
      .poll(() => live.evaluate((view: HTMLVideoElement) => view.videoWidth), { timeout: 15_000 })
      .toBeGreaterThan(0);
  };
  await open();
  await page.getByLabel('拍摄', { exact: true }).click();
  await expect(page.getByText('00:01')).toBeVisible();
  await page.getByLabel('关闭').click();
  await page.getByText('正在拍摄视频中,是否需要中断并结束拍摄?').waitFor();
  // Declining to break off keeps the recording going, so it can still be stopped and confirmed.
  await page.getByText('取消').click();
  await page.getByLabel('停止').click();
  await page.getByLabel('完成').click();
  await expect(page.getByTestId('picked')).toContainText('"mime":"mp4"},"key":"cell-1"');
  await expect(page.getByTestId('video-time')).toHaveText(/^-00:0[1-9]$/);

  await open();
  await page.keyboard.press('Escape');
  // Closing still answers, with null for the files and the same key.
  await expect(page.getByTestId('picked')).toHaveText('{"files":null,"key":"cell-1"}');
  expect(await app.routeNames()).toEqual(['Tab', 'GalleryPage']);
});
