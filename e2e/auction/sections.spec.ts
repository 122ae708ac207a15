import type { Page } from '@playwright/test';

import { expect, test } from '../app';
import { knownPlace } from '../phoneOptions';

const listings = (page: Page) => page.getByTestId('listing').filter({ visible: true });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();
const text = (page: Page, words: string) => page.getByText(words, { exact: true }).last();
const GREY = 'rgb(167, 167, 167)';

test.use({ ...knownPlace, as: 'member' });

test('an icon of the tab opens its section, which menus narrow down', async ({ app, page }) => {
  await app.open();
  await page.getByTestId('tab-AuctionIndexPage').click();
  await button(page, '拍卖招标').click();
  await expect(listings(page).first()).toContainText(/公告|邀请/);

  await button(page, '全国').click();
  await text(page, '江苏').click();
  await text(page, '全部').click();
  await expect(button(page, '江苏')).toBeVisible();
  await expect(listings(page).first()).toContainText('江苏');
  await button(page, '江苏').click();
  await text(page, '全国').click();
  await expect(listings(page).filter({ hasNotText: '江苏' }).first()).toBeVisible();
  await button(page, '项目状态').click();
  await text(page, '已结束').click();
  await expect(listings(page).first()).toContainText('已结束');

  const title = listings(page).first().getByText(/(公告|邀请)$/).first();
  await title.click();
  await expect(button(page, '收藏')).toBeVisible();
  await app.back();
  await expect(title).toHaveCSS('color', GREY);

  await text(page, '搜索').click();
  await app.screen('AssetSearchPages', { type: '拍卖招标' });
});

test('favourites are opened, selected and deleted, and those of later pages follow', async ({ app, page }) => {
  await app.open();
  await page.getByTestId('tab-AuctionIndexPage').click();
  await button(page, '我的收藏').click();
  // Until then the tab's own rows are in sight.
  await expect(text(page, '编辑')).toBeVisible();
  await listings(page).first().click();
  await expect.poll(async () => (await app.top())?.name).toMatch(/^AuctionDetailPages/);
  await app.back();

  await text(page, '编辑').click();
  await listings(page).first().click();
  await expect(page.getByRole('checkbox').first()).toBeChecked();
  await text(page, '全选').click();
  await text(page, '删除').click();
  await expect(page.getByText('确定要删除这『20条』收藏记录吗？')).toBeVisible();
  await text(page, '删除').click();
  await expect(listings(page)).toHaveCount(7);
  await text(page, '全选').click();
  await text(page, '删除').click();
  await text(page, '删除').click();
  await expect(listings(page)).toHaveCount(0);
  await expect(page.getByText('完成', { exact: true })).toHaveCount(0);
});
