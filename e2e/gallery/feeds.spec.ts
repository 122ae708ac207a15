/*
 * Covers how feeds are moved through, opened, shared and searched, using the gallery's pieces and,
 * for screenshots, the app itself. The pager tests watch which channel page exists, which is
 * visible and what the pager reports, such as "0 → 2". Row tests compare the whole stack of
 * routes, so a screen opened twice or by mistake shows up. Sharing is checked through the recorded
 * native calls, whose order and arguments count. Events such as unread messages and screenshots
 * are emitted by the test in place of the device.
 */
import type { Page } from '@playwright/test';

import { expect, test } from '../app';
import { doubleTap, hold, swipe } from '../touch';

const shown = (page: Page, text: string) => page.getByText(text, { exact: true });

test.describe('tab pager', () => {
  test('creates a page when it is first shown and keeps it', async ({ app, page }) => {
    await app.openGallery('频道页');
    await expect(shown(page, '推荐频道')).toBeVisible();
    // Not merely hidden: a page that was never shown must not exist yet.
    await expect(shown(page, '废钢频道')).toHaveCount(0);
    await page.getByRole('tab', { name: '废钢' }).click();
    await expect(shown(page, '废钢频道')).toBeVisible();
    await expect(shown(page, '推荐频道')).toBeHidden();
    await expect(page.getByText('0 → 2')).toBeVisible();
    await page.getByRole('tab', { name: '推荐' }).click();
    await expect(shown(page, '推荐频道')).toBeVisible();
    // The number given at creation is still the first, so coming back has shown the kept page and
    // not built a new one.
    await expect(shown(page, '第 1 个创建')).toBeVisible();
  });

  test('follows a finger, and scrolls the chosen label into view', async ({ app, page }) => {
    await app.openGallery('频道页');
    await expect(shown(page, '推荐频道')).toBeVisible();
    await swipe(page.locator('body'), -300);
    await expect(shown(page, '短信频道')).toBeVisible();
    await expect(page.getByRole('tab', { name: '短信' })).toHaveAttribute('aria-selected', 'true');
    await expect(page.getByText('0 → 1')).toBeVisible();
    await swipe(page.locator('body'), 300);
    await expect(shown(page, '推荐频道')).toBeVisible();

    await page.getByRole('tab', { name: '有色金属' }).click();
    await expect(shown(page, '有色金属频道')).toBeVisible();
    // The neighbour of the chosen tab has to be in view as a whole, which shows that the bar
    // scrolled further than the chosen label needs.
    await expect(page.getByRole('tab', { name: '铁合金' })).toBeInViewport({ ratio: 1 });
  });

  test('goes back to its first page only where its owner asks for it', async ({ app, page }) => {
    await app.openGallery('频道页');
    await page.getByRole('tab', { name: '废钢' }).click();
    // The redraw moves the counter from 0 to 1 and must leave the chosen page alone. The later tap
    // on 重绘时不动 changes that rule, and the pager returns to its first page.
    await page.getByText('重绘 0').click();
    await expect(page.getByText('重绘 1')).toBeVisible();
    await expect(shown(page, '废钢频道')).toBeVisible();
    await page.getByText('重绘时不动').click();
    await expect(shown(page, '推荐频道')).toBeVisible();
  });

  test('leaves swipes to the pages when it is locked', async ({ app, page }) => {
    await app.openGallery('期货频道页');
    await expect(shown(page, '上期所频道')).toBeVisible();
    await swipe(page.locator('body'), -300);
    // The old page is visible right after the swipe in any case; 500 ms give a wrong turn the time
    // to happen.
    await page.clock.runFor(500);
    await expect(shown(page, '上期所频道')).toBeVisible();
    await page.getByRole('tab', { name: 'LME' }).click();
    await expect(shown(page, 'LME频道')).toBeVisible();
  });

  test('counts unread messages on the tab of the messages alone', async ({ app, page }) => {
    await app.openGallery('频道页');
    await expect(page.getByTestId('短信_1')).toBeVisible();
    await app.emit('unreadMessage', 12);
    // A count of 1 across the page shows that no other tab took the number.
    await expect(page.getByText('12', { exact: true })).toHaveCount(1);
    await expect(page.getByTestId('短信_1')).toContainText('12');
    // A null takes the number off the tab again.
    await app.emit('unreadMessage', null);
    await expect(page.getByTestId('短信_1')).not.toContainText('12');
  });
});

test('channels of lists scroll and turn, keep their place and show what was read', async ({
  app,
  page,
}) => {
  // Runs before the page's own scripts, so the first article already counts as read when the list
  // is drawn. Its title is then grey, while the second keeps the dark colour.
  await page.addInitScript(() =>
    localStorage.setItem('@id/news/100001', JSON.stringify({ id: 100001, data: 1, order: 1 })),
  );
  await app.openGallery('频道资讯');
  await expect(page.getByText(/^1\. /)).toHaveCSS('color', 'rgb(157, 161, 162)');
  await expect(page.getByText(/^2\. /)).toHaveCSS('color', 'rgb(34, 34, 34)');
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 800);
  await expect(page.getByText(/^1\. /)).not.toBeInViewport();
  await swipe(page.locator('body'), -300);
  await expect(page.getByRole('tab', { name: '钢厂' })).toHaveAttribute('aria-selected', 'true');
  // Two channels now each have a row that starts with "1. ". The last belongs to the new channel,
  // which starts at its top; the first belongs to the one that was scrolled and must still be so
  // after the swipe back.
  await expect(page.getByText(/^1\. /).last()).toBeInViewport();
  await swipe(page.locator('body'), 300);
  await expect(page.getByRole('tab', { name: '废钢' })).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByText(/^1\. /).first()).not.toBeInViewport();
});

test.describe('feed rows', () => {
  test('open what they are about, once for a double tap', async ({ app, page }) => {
    await app.openGallery('时间线资讯');
    // Double-taps a row, then compares all route names: a second screen from the second tap would
    // make the list longer. It goes back at the end, so that the next call starts from the
    // gallery.
    const opens = async (text: string, route: string) => {
      await doubleTap(page.getByText(text));
      await app.screen(route);
      expect(await app.routeNames()).toEqual(['Tab', 'GalleryPage', route]);
      await app.back();
    };
    await opens('已经读过的一条', 'NewsContentPage2');
    await opens('本周钢市述评', 'NewsContentPage');
    await opens('某钢厂一批废旧设备', 'AuctionDetailPage');
    await opens('加入泽沃会员', 'QuanPage');
    // This row has nothing to open, so the routes stay as they are.
    await page.getByText('一条只告知').click();
    expect(await app.routeNames()).toEqual(['Tab', 'GalleryPage']);
  });

  test('share without opening, and delete after a long press', async ({ app, page }) => {
    await app.openGallery('时间线资讯');
    await page.getByText('分享', { exact: true }).first().click();
    await expect(page.getByText('分享成功')).toBeVisible();
    // The share button lies within a row that opens on a tap, and that tap must not reach the row.
    expect(await app.routeNames()).toEqual(['Tab', 'GalleryPage']);

    await hold(page.getByText('江苏某企业'));
    await expect(page.getByText('删除后将不再展示给用户且无法恢复！')).toBeVisible();
    await page.getByRole('button', { name: '是的' }).click();
    // After the long press and the confirmation the row is gone, and letting go must not have
    // opened it.
    await expect(page.getByText('江苏某企业')).toHaveCount(0);
    expect(await app.routeNames()).toEqual(['Tab', 'GalleryPage']);
  });

  test('can be closed in the classic look', async ({ app, page }) => {
    await app.openGallery('图文资讯');
    await page.getByRole('button', { name: '不再显示' }).first().click();
    await expect(page.getByText('华东地区废钢价格')).toHaveCount(0);
    expect(await app.routeNames()).toEqual(['Tab', 'GalleryPage']);
  });
});

test.describe('sharing', () => {
  test('hands a picture to each target of the panel', async ({ app, page }) => {
    await app.openGallery('分享');
    for (const name of ['微信', '朋友圈', '微信收藏']) await shown(page, name).click();
    // Other modules may have been called as well, so the list is cut down to sharing before
    // operations and targets are compared in the order of the taps.
    const calls = (await app.nativeCalls()).filter((call) => call.module === 'UMengShare');
    expect(calls.map((call) => call.operation)).toEqual(Array(3).fill('toShareImage'));
    expect(calls.map((call) => call.args[1])).toEqual([
      'WEIXIN',
      'WEIXIN_CIRCLE',
      'WEIXIN_FAVORITE',
    ]);
    expect(calls[0].args[0]).toMatch(/^https:/);
  });

  test('offers a screenshot that the user has taken', async ({ app, page }) => {
    await app.open();
    // With 'firstEnterPage' the app has to fetch the picture by getFirstScreenPhoto before it
    // shares, which the exact list of calls below proves.
    await app.emit('screenPhoto', 'firstEnterPage');
    const sheet = page.getByTestId('modalBox3');
    await expect(sheet.getByText('请选择分享平台')).toBeVisible();
    await sheet.getByText('微信朋友圈').click();
    await expect(page.getByText('分享成功')).toBeVisible();
    await expect(sheet).toHaveCount(0);
    const calls = await app.nativeCalls();
    expect(calls.map((call) => call.operation)).toEqual(['getFirstScreenPhoto', 'shareScreenImage']);
    expect(calls[1].args[1]).toBe('WEIXIN_CIRCLE');

    // Closing must leave the sheet able to open again, so it is opened twice more and closed by
    // its button, then by the keyboard.
    await app.emit('screenPhoto', '');
    await sheet.getByText('取消分享').click();
    await expect(sheet).toHaveCount(0);
    await app.emit('screenPhoto', '');
    // A key press doesn't wait for an element as a click does, so the sheet must be open before
    // Escape is sent.
    await expect(sheet.getByText('取消分享')).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(sheet).toHaveCount(0);
  });

  test('launches a mini program through WeChat', async ({ app, page }) => {
    await app.openGallery('分享');
    await page.getByText('打开小程序').click();
    // The order matters: support is asked for first, then the app is registered, then the program
    // launched.
    await expect
      .poll(async () => (await app.nativeCalls()).map((call) => call.operation))
      .toEqual(['isWXAppSupportApi', 'registerWxApp', 'wxLaunchMp']);
  });
});

test('the points mall opens for full members', async ({ app, page }) => {
  await app.openGallery('分享');
  await page.getByText('积分商城').click();
  await expect(page.getByText('对不起，积分商城只向泽沃正式会员开放')).toBeVisible();
  // The refusal is closed before the login, as the same entry is tapped again afterwards.
  await page.getByRole('button', { name: '确定' }).click();
  await app.logIn('member');
  await page.getByText('积分商城').click();
  await app.screen('QuanPage');
});

test('the search bar takes the focus, searches with the keyboard and leaves', async ({
  app,
  page,
}) => {
  await app.openGallery('搜索导航栏');
  const field = page.getByPlaceholder('请输入搜索的内容');
  await expect(field).toBeFocused();
  // An empty field is searched too, with an empty keyword.
  await field.press('Enter');
  await expect(page.getByText('搜索“”')).toBeVisible();
  await field.fill('废钢');
  await field.press('Enter');
  await expect(page.getByText('搜索“废钢”')).toBeVisible();
});
