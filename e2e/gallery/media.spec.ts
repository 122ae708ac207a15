import { writeFileSync } from 'node:fs';

import type { Page } from '@playwright/test';

import { type App, expect, test } from '../app';

const PLAYER_CODE = /\/PlayerView-/;
const PHOTO = { name: 'a.png', mimeType: 'image/png', buffer: Buffer.from('photo') };

// Videos take their real time.
test.describe.configure({ timeout: 60_000 });
test.beforeEach(({ app }) => app.open());

const show = (app: App, title: string) => app.push('GalleryPage', { title });

/** Drags with the mouse from the middle of an element. */
async function drag(page: Page, testId: string, travel: number): Promise<void> {
  const box = (await page.getByTestId(testId).boundingBox())!;
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x + travel / 2, y);
  await page.mouse.move(x + travel, y);
  await page.mouse.up();
}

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
    page.on('request', (request) => scripts.push(request.url()));
    await show(app, '导航栏');
    await page.waitForTimeout(300);
    expect(scripts.filter((url) => PLAYER_CODE.test(url))).toEqual([]);
    await app.back();

    await show(app, '视频播放');
    await expect.poll(async () => (await video(page)).time, { timeout: 20_000 }).toBeGreaterThan(0.2);
    expect(scripts.filter((url) => PLAYER_CODE.test(url))).toHaveLength(1);
    await page.getByRole('button', { name: '暂停' }).click();
    expect((await video(page)).paused).toBe(true);
    await drag(page, 'volume-handle', -200);
    expect(await video(page)).toMatchObject({ volume: 0, muted: true });

    const width = (await page.getByTestId('seek-bar').boundingBox())!.width;
    await drag(page, 'seek-handle', width / 2);
    const { time } = await video(page);
    expect(time).toBeGreaterThan(5);
    await expect(page.getByTestId('video-time')).toHaveText(/^-00:0[1-5]$/);
    await drag(page, 'seek-handle', width / 2);
    await expect(page.getByTestId('media-events')).toHaveText('播放结束');
    expect((await video(page)).time).toBe(time);
  });

  test('two quick taps fill the screen and leave the controls as they were', async ({ app, page }) => {
    await show(app, '视频播放');
    const screen = page.getByTestId('video-screen');
    await screen.click();
    await page.waitForTimeout(350);
    await screen.click();
    await page.waitForTimeout(350);
    await expect(page.getByTestId('media-events')).toBeEmpty();
    await screen.dblclick();
    await expect(page.getByTestId('media-events')).toHaveText('全屏');
    await expect(page.locator('video')).toHaveCSS('object-fit', 'cover');
    await expect(page.getByRole('button', { name: '退出全屏' })).toBeVisible();
  });

  test('a video that cannot be played says so; a host starts one that it paused', async ({ app, page }) => {
    await show(app, '视频状态');
    await expect(page.getByText('此视频无法播放')).toBeVisible();
    await expect(page.getByTestId('video-bottom-bar').first()).toHaveCSS('opacity', '1');
    await expect(page.getByTestId('video-bottom-bar').last()).toHaveCSS('opacity', '0');
    const still = page.locator('video').last();
    const isPaused = () => still.evaluate((element: HTMLVideoElement) => element.paused);
    expect(await isPaused()).toBe(true);
    await page.getByText('播放', { exact: true }).click();
    await expect.poll(isPaused).toBe(false);
  });
});

test.describe('picker', () => {
  const choose = async (page: Page, files: (typeof PHOTO)[] | string) => {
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
    await expect(page.getByTestId('picked')).toBeEmpty();
    expect(await app.routeNames()).toEqual(['Tab', 'GalleryPage']);

    await choose(page, [PHOTO, { ...PHOTO, name: 'b.png' }]);
    await expect(page.getByTestId('picked')).toHaveText('{"files":2,"key":"cell-1"}');
  });

  test('refuses a video of more than ten megabytes', async ({ app, page }, info) => {
    const clip = (size: number) => {
      const path = info.outputPath(`${size}.mp4`);
      writeFileSync(path, Buffer.alloc(size));
      return path;
    };
    await show(app, '选择视频');
    await choose(page, clip(10485761));
    await page.getByText('上传的视频过大,不得超过10M').waitFor();
    await page.getByText('确定').click();
    await expect(page.getByTestId('picked')).toBeEmpty();
    await choose(page, clip(10485760));
    await expect(page.getByTestId('picked')).toContainText('"files":1');
  });

  test('a refused camera ends in the advice to grant it', async ({ app, page }) => {
    await show(app, '选择视频');
    await page.getByText('添加').click();
    await page.getByText('拍摄').click();
    await page.getByText('需要申请摄像头权限和麦克风权限拍摄或录制货源信息').waitFor();
    await page.getByText('确定').click();
    await page.getByText('获取相机权限失败,请到设置里打开相应权限').waitFor();
  });
});

test.describe('recorder', () => {
  test.use({ permissions: ['camera', 'microphone'] });

  test('records a clip that can be played; closing without one gives null', async ({ app, page }) => {
    await show(app, '选择视频');
    const open = async () => {
      await page.getByText('添加').click();
      await page.getByText('拍摄').click();
      const live = page.getByTestId('video-recorder').locator('video');
      await expect
        .poll(() => live.evaluate((view: HTMLVideoElement) => view.videoWidth), { timeout: 15_000 })
        .toBeGreaterThan(0);
    };
    await open();
    await page.getByLabel('拍摄', { exact: true }).click();
    await expect(page.getByText('00:01')).toBeVisible();
    await page.getByLabel('关闭').click();
    await page.getByText('正在拍摄视频中,是否需要中断并结束拍摄?').waitFor();
    await page.getByText('取消').click();
    await page.getByLabel('停止').click();
    await page.getByLabel('完成').click();
    await expect(page.getByTestId('picked')).toContainText('"mime":"mp4"},"key":"cell-1"');
    await expect(page.getByTestId('video-time')).toHaveText(/^-00:0[1-9]$/);

    await open();
    await page.keyboard.press('Escape');
    await expect(page.getByTestId('picked')).toHaveText('{"files":null,"key":"cell-1"}');
    expect(await app.routeNames()).toEqual(['Tab', 'GalleryPage']);
  });
});

test.describe('image gallery', () => {
  test('turns pages, shows what is broken and saves what is shown', async ({ app, page }) => {
    await show(app, '图片浏览');
    await page.getByText('多张图片').click();
    const mark = page.getByTestId('page-mark');
    await expect(mark).toHaveText('2 / 4');
    await drag(page, 'image-pager', -180);
    await expect(mark).toHaveText('3 / 4');
    await expect(page.getByText('这张图片无法显示...')).toBeVisible();
    await drag(page, 'image-pager', -180);
    await drag(page, 'image-pager', -180);
    await expect(mark).toHaveText('4 / 4');

    await page.getByTestId('image-pager').click({ delay: 700 });
    const download = page.waitForEvent('download');
    await page.getByText('保存图片').click();
    expect((await download).suggestedFilename()).toBe('4.jpg');
    await expect(page.getByText('图片已保存至相册')).toBeVisible();

    await page.getByTestId('image-pager').click();
    await page.waitForTimeout(400);
    await page.getByLabel('关闭').click();
    await expect(page.getByTestId('closed-at')).toHaveText('3');
  });

  test('without a button a single tap closes it, and the back key tells nothing', async ({ app, page }) => {
    await show(app, '图片浏览');
    await page.getByText('单击关闭').click();
    await page.getByTestId('image-pager').waitFor();
    await page.keyboard.press('Escape');
    await expect(page.getByTestId('image-pager')).toHaveCount(0);
    await expect(page.getByTestId('closed-at')).toBeEmpty();

    await page.getByText('单击关闭').click();
    await page.getByTestId('image-pager').dblclick();
    await page.waitForTimeout(400);
    await expect(page.getByTestId('closed-at')).toBeEmpty();
    await page.getByTestId('image-pager').click();
    await expect(page.getByTestId('closed-at')).toHaveText('0');
  });
});
