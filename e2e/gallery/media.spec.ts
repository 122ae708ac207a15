/*
 * Checks the video player and the picker of photos and videos on their gallery screens. The player
 * tests work the controls and then read the video element itself, so that what is shown and what
 * is played are compared. The picker tests pass files through the browser's file chooser and read
 * what the host screen got from the text of its picked element. Each test begins with the app
 * already open, and show then brings up one screen by its title.
 */
import { writeFileSync } from 'node:fs';

import type { Page } from '@playwright/test';

import { type App, expect, test } from '../app';
import { doubleTap, drag } from '../touch';

const PLAYER_CODE = /\/PlayerView-/;
const PHOTO = { name: 'a.png', mimeType: 'image/png', buffer: Buffer.from('photo') };

// Videos take their real time.
test.describe.configure({ timeout: 60_000 });
test.beforeEach(({ app }) => app.open());

const show = (app: App, title: string) => app.show('GalleryPage', { title });

test.describe('player', () => {
  const video = (page: Page) =>
    page.locator('video').evaluate((element: HTMLVideoElement) => ({
      paused: element.paused,
      time: element.currentTime,
      volume: element.volume,
      muted: element.muted,
    }));

  test('is loaded with the first video, and its controls pause, seek and end it', async ({ app, page }) => {
    const scripts: string[] = [];
    // Takes down the address of each request; the pattern for the player's code is applied later.
    page.on('request', (request) => scripts.push(request.url()));
    // A screen without a video comes first, to prove that the player's code is not fetched until
    // one is shown.
    await show(app, '导航栏');
    await expect(page.getByText('导航栏').first()).toBeInViewport();
    expect(scripts.filter((url) => PLAYER_CODE.test(url))).toEqual([]);
    await app.back();

    await show(app, '视频播放');
    // A position past 0.2 seconds shows that the video really plays, beyond being loaded.
    await expect.poll(async () => (await video(page)).time, { timeout: 20_000 }).toBeGreaterThan(0.2);
    expect(scripts.filter((url) => PLAYER_CODE.test(url))).toHaveLength(1);
    await page.getByRole('button', { name: '暂停' }).click();
    expect((await video(page)).paused).toBe(true);
    await drag(page.getByTestId('volume-handle'), -200);
    // Volume dragged down to nothing also sets the muted flag.
    expect(await video(page)).toMatchObject({ volume: 0, muted: true });

    const width = (await page.getByTestId('seek-bar').boundingBox())!.width;
    // Half the bar takes the paused video past 5 seconds and leaves 1 to 5 on the display.
    await drag(page.getByTestId('seek-handle'), width / 2);
    const { time } = await video(page);
    expect(time).toBeGreaterThan(5);
    await expect(page.getByTestId('video-time')).toHaveText(/^-00:0[1-5]$/);
    // The second half reaches the end of the bar. The end is told to the host, yet the element
    // keeps the time that the first drag gave it.
    await drag(page.getByTestId('seek-handle'), width / 2);
    await expect(page.getByTestId('media-events')).toHaveText('播放结束');
    expect((await video(page)).time).toBe(time);
  });

  test('two quick taps fill the screen and leave the controls as they were', async ({ app, page }) => {
    await show(app, '视频播放');
    const screen = page.getByTestId('video-screen');
    // Two separate clicks tell the host nothing; the quick pair further down is what fills the
    // screen.
    await screen.click();
    await screen.click();
    await expect(page.getByTestId('media-events')).toBeEmpty();
    await doubleTap(screen);
    await expect(page.getByTestId('media-events')).toHaveText('全屏');
    await expect(page.locator('video')).toHaveCSS('object-fit', 'cover');
    await expect(page.getByRole('button', { name: '退出全屏' })).toBeVisible();
  });

  test('a video that cannot be played says so; a host starts one that it paused', async ({ app, page }) => {
    await show(app, '视频状态');
    await expect(page.getByText('此视频无法播放')).toBeVisible();
    // The first video is the broken one and keeps its bar in sight, while the bar of the paused
    // last one is hidden.
    await expect(page.getByTestId('video-bottom-bar').first()).toHaveCSS('opacity', '1');
    await expect(page.getByTestId('video-bottom-bar').last()).toHaveCSS('opacity', '0');
    const still = page.locator('video').last();
    const isPaused = () => still.evaluate((element: HTMLVideoElement) => element.paused);
    expect(await isPaused()).toBe(true);
    // Has to be exact, because the message about the unplayable video contains the same word.
    await page.getByText('播放', { exact: true }).click();
    await expect.poll(isPaused).toBe(false);
  });
});

test.describe('picker', () => {
  const choose = async (page: Page, files: (typeof PHOTO)[] | string) => {
    // The wait must begin before the click that opens the chooser, or the event could be missed.
    const chooser = page.waitForEvent('filechooser');
    await page.getByText('添加').click();
    await page.getByText('从照片相册选择').click();
    await (await chooser).setFiles(files);
  };

  test('hands photos over with the key; closing the sheet tells nothing', async ({ app, page }) => {
    await show(app, '选择图片');
    await page.getByText('添加').click();
    await page.getByRole('button', { name: '取消' }).click();
    await expect(page.getByText('拍照')).toHaveCount(0);
    await page.getByText('添加').click();
    await page.keyboard.press('Escape');
    await expect(page.getByText('拍照')).toHaveCount(0);
    // Neither the cancel button nor the back key may report a choice or leave the screen.
    await expect(page.getByTestId('picked')).toBeEmpty();
    expect(await app.routeNames()).toEqual(['Tab', 'GalleryPage']);

    await choose(page, [PHOTO, { ...PHOTO, name: 'b.png' }]);
    await expect(page.getByTestId('picked')).toHaveText('{"files":2,"key":"cell-1"}');
  });

  test('refuses a video of more than ten megabytes', async ({ app, page }, info) => {
    // Writes a file of zeros with exactly the given number of bytes and gives back its path.
    const clip = (size: number) => {
      const path = info.outputPath(`${size}.mp4`);
      writeFileSync(path, Buffer.alloc(size));
      return path;
    };
    await show(app, '选择视频');
    // One byte more than 10 × 1024 × 1024 is refused with a message and nothing is handed over.
    await choose(page, clip(10485761));
    await page.getByText('上传的视频过大,不得超过10M').waitFor();
    await page.getByText('确定').click();
    await expect(page.getByTestId('picked')).toBeEmpty();
    // Exactly 10485760 bytes still pass, so the limit itself is allowed.
    await choose(page, clip(10485760));
    await expect(page.getByTestId('picked')).toContainText('"files":1');
  });

  test('a refused camera ends in the advice to grant it', async ({ app, page }) => {
    await show(app, '选择视频');
    await page.getByText('添加').click();
    await page.getByText('拍摄').click();
    // First the app explains why it asks; the advice about the settings follows once that is
    // confirmed and the camera is refused.
    await page.getByText('需要申请摄像头权限和麦克风权限拍摄或录制货源信息').waitFor();
    await page.getByText('确定').click();
    await page.getByText('获取相机权限失败,请到设置里打开相应权限').waitFor();
  });
});
