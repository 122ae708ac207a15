import { expect, test } from '../app';

test('a load that brought nothing to show can be repeated; a later one that works ends that', async ({ app, page }) => {
  await app.openGallery('屏幕：加载与重试');
  await page.getByText('加载失败').click();
  await expect(page.getByText('点击重新加载')).toBeVisible();
  await page.getByText('加载', { exact: true }).click();
  await expect(page.getByText('已加载19条')).toBeVisible();
  await expect(page.getByText('点击重新加载')).toHaveCount(0);
});

test('a part that cannot be drawn leaves the rest alone, and is drawn once it can', async ({ app, page }) => {
  await app.openGallery('屏幕：无法显示的部分');
  const retry = page.getByText('加载失败,点击重新加载');
  await retry.click();
  await expect(retry).toBeVisible();
  await page.getByText('修复数据').click();
  await retry.click();
  await expect(page.getByText('可以显示')).toBeVisible();
});

test('a closed screen or a tab that asks to be replaced opens the other screen above the tab bar', async ({ app }) => {
  await app.open();
  const replace = (name: string) =>
    app.page.evaluate((route) => (window as any).__app.http.navigation.replace(route), name);
  await replace('GalleryPage');
  await app.screen('GalleryPage');
  await app.back();
  await replace('GalleryPage');
  await app.screen('GalleryPage');

  await app.back();
  await app.show('SettingPage');
  await app.show('GalleryPage');
  await app.back();
  await replace('GalleryPage');
  expect(await app.routeNames()).toEqual(['Tab', 'SettingPage', 'GalleryPage']);

  // A double tap replaces once.
  await app.screen('GalleryPage');
  await app.page.evaluate(() => {
    const { navigation } = (window as any).__app.http;
    for (const route of ['InboxPage', 'InboxPage']) navigation.replace(route);
  });
  expect(await app.routeNames()).toEqual(['Tab', 'SettingPage', 'InboxPage']);
});

test('a screen first opened without a connection can be left, and comes with its icon once there is one', async ({ app, page, context }) => {
  await app.open();
  await context.setOffline(true);
  await app.push('InboxPage');
  await expect(page.getByTestId('part-failed')).toBeVisible();
  await page.getByTestId('navigator-back').last().click();
  await page.getByTestId('tab-VipPage').click();
  await expect(page.getByTestId('part-failed')).toBeVisible();
  await context.setOffline(false);
  await expect(page.getByTestId('part-failed')).toHaveCount(0);
  await expect(page.getByTestId('tab-VipPage').locator('img[src*=".gif"]')).toBeVisible();
});
