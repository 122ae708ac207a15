/*
 * Tests two screens of market indicators, one with news below them and one that masks values for
 * non-members. Lost answers are prepared before a screen opens, to see which parts survive.
 */
import type { Page } from '@playwright/test';

import { expect, test } from '../app';

const indicators = (page: Page) => page.getByTestId('indicator').filter({ visible: true });

test('the futures of a section stand over its news', async ({ app, page }) => {
  await app.open();
  const news = page.waitForRequest((request) => request.url().endsWith('index/news.do'));
  await app.show('IronFuturesPage', { id: 191, pid: 36, pName: '期货掉期' });
  expect((await news).postDataJSON()).toEqual({ page: 1, pageSize: 20, id: 191 });
  await expect(indicators(page).first()).toContainText('铁矿主力');
  await page.getByText('进口矿市场价格').first().click();
  await app.screen('NewsContentPage2');
  await app.back();
  await page.getByText('铁矿指标').click();
  await app.screen('FuturePage1');
  await app.back();
  await app.back();

  // Only the futures are lost. The news must still appear, and the strip of indicators is left out
  // altogether.
  await app.nextAnswer('futures/getTksFuturesData.do', { drop: true });
  await app.show('IronFuturesPage', { id: 5000, pName: '煤焦期货' });
  await expect(page.getByText('浏览').first()).toBeVisible();
  await expect(page.getByTestId('indicators')).toHaveCount(0);

  // With both answers lost, the screen offers to reload, and one tap has to bring back news and
  // indicators alike.
  await app.nextAnswer('futures/getTksFuturesData.do', { drop: true });
  await app.nextAnswer('index/news.do', { drop: true });
  const screen = await app.show('IronFuturesPage', { id: 191, pName: '期货掉期' });
  await screen.getByText(/点击重新加载/).click();
  await expect(screen.getByText('浏览').first()).toBeVisible();
  await expect(indicators(page).first()).toBeVisible();
});

test('members follow what is in demand, others are offered its channel', async ({ app, page }) => {
  await app.open();
  await app.show('MeiJiaoDataPage', { pid: 38, pName: '煤焦数据' });
  await expect(page.getByText('铁矿需求')).toBeVisible();
  // Masked values are shown as ****. The locator is looked up anew at each use, so the later count
  // of 0 means that the masks are gone.
  const closed = indicators(page).filter({ hasText: '****' });
  await closed.first().click();
  const shop = await app.screen('PurchasePage');
  // Exactly one channel may be ticked in advance, the one that the masked indicator belongs to.
  await expect(shop.getByRole('checkbox', { checked: true })).toHaveText(['煤焦']);
  await app.back();
  // Nobody has to open the screen again after he has become a member.
  await app.logIn('member');
  await app.emit('__SYS_NOTIFICATION_USER_UPDATE__');
  await expect(closed).toHaveCount(0);
  await indicators(page).first().click();
  await app.screen('SpotHistoryTrendPage');
});
