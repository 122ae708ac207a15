/*
 * Runs the gallery's pieces with a real browser and real gestures: carousels, banners, photos,
 * quote cards, menu icons, company cards and bar charts. Many pieces write what was tapped onto
 * the page, and the tests read that text back. `frontPage` finds the page a carousel has in front,
 * and `expectPage` adds that it has come to rest, which matters before the next swipe. Native
 * calls, the clipboard and the drawn SVG paths are read where the page itself has no text to show.
 */
import type { Locator } from '@playwright/test';

import { expect, test } from '../app';
import type { View } from '../controls';
import { hold, swipe, touchscreen } from '../touch';

/**
 * The whole text has to match, so 关注 doesn't also find longer labels that contain it.
 */
const shown = (view: View, text: string) => view.getByText(text, { exact: true });

/** The page in front, once it has come to rest. */
async function expectPage(carousel: Locator, text: string): Promise<void> {
  const front = frontPage(carousel);
  await expect(front).toHaveText(text);
  // The text alone could match while the page is still sliding; a ratio of 1 waits until all of it
  // is in the viewport.
  await expect(front).toBeInViewport({ ratio: 1 });
}

/**
 * Pages that are not in front are told by aria-hidden, so the carousel has to keep that attribute
 * right for these tests to work.
 */
const frontPage = (carousel: Locator) =>
  carousel.locator(':scope > div > div > div:not([aria-hidden="true"])');

test.describe('the carousel', () => {
  test('turns with finger and mouse, in a circle or not', async ({ app, page }) => {
    await app.openGallery('轮播');
    const circle = page.getByTestId('循环').getByTestId('carousel');

    // A swipe to the right goes back, so from the first of three pages the circle leads to the
    // third, and the swipe to the left returns to the first.
    await swipe(circle, 200);
    await expectPage(circle, '第3页');
    await swipe(circle, -200);
    await expectPage(circle, '第1页');
    const box = (await circle.boundingBox())!;
    await page.mouse.move(box.x + 300, box.y + 50);
    await page.mouse.down();
    // The mouse goes 220 px to the left in five moves and drifts 2 px down, as a hand would;
    // releasing it must turn the page without counting as a tap.
    await page.mouse.move(box.x + 80, box.y + 52, { steps: 5 });
    await page.mouse.up();
    await expectPage(circle, '第2页');
    await expect(page.getByText(/^点了/), 'a drag is no tap').toHaveCount(0);
    await circle.getByText('第2页', { exact: true }).click();
    await expect(shown(page, '点了第2页')).toBeVisible();

    const line = page.getByTestId('不循环，计数');
    // Without a circle a swipe back on the first page stays at 1/3, and the last swipe forward
    // stays at 3/3.
    await swipe(line.getByTestId('carousel'), 200);
    await expect(line.getByText('1/3')).toBeVisible();
    for (const count of ['2/3', '3/3', '3/3']) {
      await swipe(line.getByTestId('carousel'), -200);
      await expect(line.getByText(count)).toBeVisible();
    }
  });

  test('two pages circle too, and a shorter list keeps a page in front', async ({ app, page }) => {
    await app.openGallery('轮播');
    const last = page.getByTestId('页数会变');
    const carousel = last.getByTestId('carousel');
    await carousel.scrollIntoViewIfNeeded();
    // With two pages a swipe in the same direction has to alternate between them.
    for (const name of ['第2页', '第1页', '第2页']) {
      await swipe(carousel, 200);
      await expectPage(carousel, name);
    }
    // The button names the present count and a tap moves on to the next: 2, 3, 4, 0. At 0 the
    // carousel is gone, and the last tap must bring it back with its first page in front.
    for (const count of [2, 3, 4, 0]) {
      if (count === 0) await expect(carousel).toHaveCount(0);
      await last.getByText(`共${count}页`).click();
    }
    await expectPage(carousel, '第1页');
  });

  test('turns by itself only while it is in sight', async ({ app, page }) => {
    await app.openGallery('轮播');
    const carousel = page.getByTestId('自动').getByTestId('carousel');
    const first = await frontPage(carousel).innerText();
    await expect(frontPage(carousel)).not.toHaveText(first);

    await app.show('GalleryPage', { title: '标签与线' });
    // Lets a turn that was under way when the screen got covered come to an end, so that the
    // markup taken next is at rest.
    await page.clock.runFor(1000);
    const covered = await carousel.innerHTML();
    await page.clock.runFor(2500);
    expect(await carousel.innerHTML()).toBe(covered);
  });
});

test('ads open their links, photos tell which was tapped', async ({ app, page }) => {
  await app.openGallery('广告横幅');
  await expect(page.getByText('390 × 97.5')).toBeVisible();
  for (const banner of ['资讯', '处置']) {
    // Both banners lead to the login, as nobody is logged in here. Going back is checked each time
    // because the next banner is tapped on the gallery.
    await frontPage(page.getByTestId(banner).getByTestId('carousel')).locator('img').click();
    await app.screen('UserLoginPage');
    await app.back();
    await app.screen('GalleryPage');
  }
});

test('the photos of a lot are counted, and its video plays while it is shown', async ({ app, page }) => {
  await app.openGallery('图片轮播');
  const photos = page.getByTestId('照片').getByTestId('carousel');
  await expect(photos.getByText('1/3')).toBeVisible();
  await frontPage(photos).locator('img').click();
  await expect(shown(page, '点了第1张')).toBeVisible();
  // Backwards from 1/3 the circle leads to 3/3, the page with the video.
  await swipe(photos, 200);
  await expect(photos.getByText('3/3')).toBeVisible();
  const isPaused = () => photos.locator('video').evaluate((video: HTMLVideoElement) => video.paused);
  await expect.poll(isPaused).toBe(false);
  await photos.getByLabel('暂停').click();
  await expect.poll(isPaused).toBe(true);
  // Playing is resumed first, so that the pause found at the end comes from leaving the page and
  // not from the button.
  await photos.getByLabel('播放').click();
  await swipe(photos, 200);
  await expect(photos.getByText('2/3')).toBeVisible();
  await expect.poll(isPaused).toBe(true);
});

test('quote cards, menu entries and title rows report their taps', async ({ app, page }) => {
  await app.openGallery('行情卡片');
  const quotes = page.getByTestId('满页').getByTestId('carousel');
  await quotes.getByText('钢坯').click();
  await expect(shown(page, '1：钢坯')).toBeVisible();
  await swipe(quotes, -200);
  await expect(frontPage(quotes)).toHaveText('更多数据');
  await quotes.getByText('更多数据').click();
  await expect(shown(page, '0：更多数据')).toBeVisible();

  const titles = await app.show('GalleryPage', { title: '栏目标题' });
  await shown(titles, '没有更多').click();
  await expect(shown(titles, '更多').last()).toBeVisible();
});

test('an iPhone invites friends where others list them', async ({ app, page }) => {
  await app.open('/?os=ios');
  await app.show('GalleryPage', { title: '分类图标' });
  await shown(page, '好友邀请').first().click();
  await expect(shown(page, '好友邀请')).toHaveCount(3);
  await expect(shown(page, '好友列表')).toHaveCount(0);
});

test('a company can be followed, its address copied and found', async ({ app, page }) => {
  // Without this the browser could refuse the clipboard that is read back below.
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await app.openGallery('公司卡片');
  await shown(page, '关注').first().click();
  await expect(shown(page, '关注').last()).toBeVisible();

  const address = '江苏省江阴市临港街道滨江路江岭科技大楼';
  await hold(shown(page, address).first());
  await expect(shown(page, '地址复制成功！')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(address);

  await page.getByText('导航').first().click();
  await expect
    .poll(async () => JSON.stringify(await app.nativeCalls()))
    .toMatch(/viewMap[^"]*lat=31\.96&lon=120\.62/);
});

test('large texts stay in their lines, cells and chips', async ({ app, page }) => {
  await app.open();
  // Set before the pieces are shown, so that they are drawn with the large font.
  await page.evaluate(() => ((window as any).__app.globals.font = 6));
  // One line is lower than twice its font size: at 20 px the limit is 40 px, which two lines with
  // normal spacing exceed.
  const isOneLine = (text: Locator) => text.evaluate((node) => node.clientHeight < 2 * parseFloat(getComputedStyle(node).fontSize));
  await app.show('GalleryPage', { title: '公司卡片' });
  expect(await isOneLine(page.getByText(/^距您：/))).toBe(true);

  await app.show('GalleryPage', { title: '栏目标题' });
  const long = page.getByText(/^标题很长/);
  expect(await isOneLine(long.locator('..').getByText('更多'))).toBe(true);

  await app.show('GalleryPage', { title: '价格表' });
  const number = page.getByTestId('默认').getByText(/^12345/);
  await expect(number).toBeVisible();
  expect(await number.evaluate((node) => node.scrollWidth <= node.parentElement!.clientWidth)).toBe(true);

  await app.show('CommentListPage', { generalID: 1 });
  const chip = page.getByText('泽沃号', { exact: true }).first();
  await expect(chip).toBeVisible();
  // A chip with too little height would cut its text; at 20 px it needs at least 26 px.
  expect(await chip.evaluate((node) => node.clientHeight >= 1.3 * parseFloat(getComputedStyle(node).fontSize))).toBe(true);
});

test.describe('the bar chart', () => {
  // A path holds all bars of one series, and each bar ends with Z. Three bars split into four
  // parts, less one makes 3, so [3, 3] is two series of three.
  const bars = (chart: Locator) =>
    chart.locator('path[fill^="#"]').evaluateAll((paths) => paths.map((path) => path.getAttribute('d')!.split('Z').length - 1));

  test('tells the values of the touched category and drops series that are gone', async ({ app, page }) => {
    await app.openGallery('柱状图');
    const chart = page.getByTestId('两组').getByTestId('chart');
    await chart.click({ position: { x: 100, y: 100 } });
    await expect(chart.getByTestId('chart-tooltip')).toHaveText('2026-05-01多单120空单100');
    expect(await bars(chart)).toEqual([3, 3]);
    await shown(page, '一组数据').click();
    // No new tap is made: the open tooltip itself has to drop the series that is gone.
    await expect(chart.getByTestId('chart-tooltip')).toHaveText('2026-05-01多单120');
    expect(await bars(chart)).toEqual([3]);
  });

  test('two fingers enlarge it only where that is allowed, one then moves it', async ({ app, page }) => {
    await app.openGallery('柱状图');
    const touch = await touchscreen(page);
    const drawn = (chart: Locator) => chart.locator('path[fill^="#"]').first().getAttribute('d');

    for (const [name, enlarges] of [['增减', false], ['缩放', true]] as const) {
      const chart = page.getByTestId(name).getByTestId('chart');
      const before = await drawn(chart);
      const { y } = (await chart.boundingBox())!;
      // The fingers start 40 px apart, at 190 and 230, and with `by` at 60 end 160 px apart, at
      // 130 and 290.
      const apart = (by: number) => [190 - by, 230 + by].map((x) => ({ x, y: y + 80 }));
      await touch('touchStart', ...apart(0));
      for (let step = 1; step <= 5; step++) await touch('touchMove', ...apart(step * 12));
      await touch('touchEnd');
      if (!enlarges) {
        await expect(chart.getByTestId('chart-tooltip')).toBeVisible();
        // Where enlarging is not allowed the path must stay the same to the letter, and the touch
        // still brings the tooltip.
        expect(await drawn(chart)).toBe(before);
        continue;
      }
      await expect.poll(() => drawn(chart)).not.toBe(before);
      const enlarged = await drawn(chart);
      await swipe(chart, 150);
      await expect.poll(() => drawn(chart)).not.toBe(enlarged);
    }
  });
});
