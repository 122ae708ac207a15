import type { Page } from '@playwright/test';

import { expect, test } from '../app';
import { knownPlace } from '../phoneOptions';

const listings = (page: Page) => page.getByTestId('listing').filter({ visible: true });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).last();
const GREY = 'rgb(167, 167, 167)';

test.use({ ...knownPlace, as: 'member' });

test('the tab shows the lots of a city by kind, and grey what was read', async ({ app, page }) => {
  await app.open();
  await page.getByTestId('tab-AuctionIndexPage').click();
  await expect(page.getByTestId('disposal-city')).toHaveText('无锡');

  await page.getByTestId('disposal-city').click();
  await page.getByText('广东', { exact: true }).click();
  await page.getByText('深圳', { exact: true }).click();
  await expect(page.getByTestId('disposal-city')).toHaveText('深圳');
  await expect(listings(page).first()).toContainText('广东 深圳');

  await tab(page, '企业处置').click();
  await expect(listings(page).first()).toContainText('处置公告');
  const title = listings(page).first().getByText(/处置公告$/);
  await expect(title).not.toHaveCSS('color', GREY);
  await title.click();
  await expect(button(page, '收藏')).toBeVisible();
  await app.back();
  await expect(title).toHaveCSS('color', GREY);

  await button(page, '浏览记录').click();
  await expect(listings(page)).toHaveCount(1);
});

test('a kind that fails to load leaves the tab with its listings', async ({ app, page }) => {
  await app.open();
  await page.getByTestId('tab-AuctionIndexPage').click();
  await expect(page.getByTestId('disposal-city')).toHaveText('无锡');
  await app.nextAnswer('disposalNew/index.do', { code: 0, message: '服务繁忙' });
  await tab(page, '求购').click();
  await page.getByText('确定', { exact: true }).click();
  await expect(tab(page, '全部')).toHaveAttribute('aria-selected', 'true');
});

test('the publish sheet closes by its own buttons only', async ({ app, page }) => {
  await app.open();
  await page.getByTestId('tab-AuctionIndexPage').click();
  await button(page, '发布').click();
  await page.keyboard.press('Escape');
  await expect(button(page, '人工发布')).toBeVisible();
  await button(page, '拍卖招标').click();
  await app.screen('AuctionPublishPages', { type: 'auction' });
  await expect(button(page, '人工发布')).toBeHidden();
});

test('a search marks its hits, narrows them down, and is remembered', async ({ app, page }) => {
  await app.open();
  await app.show('AssetSearchPages', { type: '拍卖招标' });
  await page.getByPlaceholder('请输入搜索的内容').fill('交易须知');
  await button(page, '搜索').click();
  await expect(tab(page, '拍卖招标')).toHaveAttribute('aria-selected', 'true');
  await expect(listings(page).first()).toContainText('（交易须知在正文中）');

  await button(page, '全国').click();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('filter-panel')).toHaveCount(0);
  await button(page, '全国').click();
  await page.getByText('江苏', { exact: true }).click();
  await page.getByText('全部', { exact: true }).click();
  await expect(listings(page).first()).toContainText('江苏');
  await tab(page, '供应').click();
  await expect(button(page, '全国')).toBeVisible();

  await page.getByText('搜索', { exact: true }).last().click();
  await expect(page.getByPlaceholder('请输入搜索的内容')).toHaveValue('交易须知');
  await page.getByTestId('searched-word').click();
  await expect(tab(page, '拍卖招标')).toHaveAttribute('aria-selected', 'true');
  expect(await app.routeNames()).toEqual(['Tab', 'SearchResultePage']);

  await listings(page).first().click();
  await expect(button(page, '前往报名')).toBeVisible();
  await app.back();
  await expect(listings(page).first().getByText(/在正文中/)).toHaveCSS('color', GREY);
});
