import type { Page } from '@playwright/test';

import { type App, expect, test } from '../app';
import { button, frame } from '../controls';
import { answerPayment, comeBack } from '../phone';

/** The server forgets the session, as after a login with a code on another phone. */
async function beForgotten(app: App, page: Page): Promise<void> {
  await page.evaluate(() => (window as any).__app.database.queryUserInfo());
  await page.context().clearCookies();
}

const expectNoOffer = async (page: Page) => {
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  await expect(page.getByRole('dialog', { name: '微信支付' })).toHaveCount(0);
};

test.describe('a forgotten member', () => {
  test.use({ as: 'member' });

  test('is offered none of the prices that he owns, however often that happens', async ({ app, page }) => {
    await app.open();
    for (const isBack of [false, true]) {
      await beForgotten(app, page);
      const prices = await app.show('PriceSummaryDetailPage', { name: '光亮铜', cid: 20, vid: 201 });
      await expect(prices.getByText('****').first()).toBeVisible();
      // Something else has logged him in again by then.
      if (isBack) await app.post('index/giveService.do');
      await prices.getByText('****').first().click();
      await expect(prices.getByText('****')).toHaveCount(0);
      await expectNoOffer(page);
      await app.back();
    }
  });

  test('is offered nothing either while a slow login is under way', async ({ app, page }) => {
    await app.open();
    await beForgotten(app, page);
    const letGoOn = await app.holdBack('mobile/login.do');
    const prices = await app.show('PriceSummaryDetailPage', { name: '光亮铜', cid: 20, vid: 201 });
    const sent = page.waitForRequest('**/mobile/login.do');
    await prices.getByText('****').first().click();
    await sent;
    // By then requests wait for it no longer.
    await page.clock.runFor(3000);
    await prices.getByText('****').first().click();
    await page.clock.runFor(1000);
    letGoOn();
    await expect(prices.getByText('****')).toHaveCount(0);
    await expectNoOffer(page);
  });

  test('is offered nothing either when the server could not be asked', async ({ app, page }) => {
    await app.open();
    await beForgotten(app, page);
    const prices = await app.show('PriceSummaryDetailPage', { name: '光亮铜', cid: 20, vid: 201 });
    await page.route('**/index/giveService.do', (route) => route.abort(), { times: 1 });
    await prices.getByText('****').first().click();
    await expect(page.getByRole('alertdialog')).toContainText('操作失败，请检查网络后重试');
    await button(page, '确定').click();
    await page.clock.runFor(3000);
    await expect(prices.getByText('****')).toHaveCount(0);
    await expectNoOffer(page);
  });

  for (const hasCancelled of [false, true]) {
    test(`finds the shop of a member once a slow login has ended${hasCancelled ? ', after an order that he cancelled' : ''}`, async ({ app, page }) => {
      await app.open();
      if (hasCancelled) {
        await button(await app.show('NewPurchasePage'), '立即购买').click();
        await answerPayment(page, '取消支付');
        await app.back();
      }
      await beForgotten(app, page);
      const letGoOn = await app.holdBack('mobile/login.do');
      const sent = page.waitForRequest('**/mobile/login.do');
      const shop = await app.show('PurchasePage');
      await sent;
      await page.clock.runFor(3000);
      await expect(shop.getByText('购买页面')).toBeVisible();
      letGoOn();
      await expect(shop.getByText('续费页面')).toBeVisible();
    });
  }

  test('reads a report that was listed before', async ({ app, page }) => {
    await app.open();
    await app.showTab('VipPage');
    const report = page.getByTestId('report-row').filter({ visible: true }).first();
    await expect(report).toBeVisible();
    await beForgotten(app, page);
    await report.click();
    await app.screen('VipNewsContentPage2');
    await expect(page.locator('iframe[title=PDF]')).toBeVisible();
  });
});

test.describe('a buyer on a slow line', () => {
  test.use({ as: 'trial' });

  test('keeps his choice once the server has said that it knows him', async ({ app, page }) => {
    await app.open();
    const letGoOn = await app.holdBack('index/giveService.do');
    // All that is on show loads anew once the server has answered.
    await comeBack(page, 360_000);
    const shop = await app.show('PurchasePage', { guessVid: { id: 21 } });
    await page.clock.runFor(3000);
    const chosen = shop.getByRole('checkbox', { checked: true, name: /^(废钢|煤焦)$/ });
    await expect(chosen).toHaveCount(1);
    await shop.getByRole('checkbox', { name: '煤焦', exact: true }).click();
    const answered = page.waitForResponse('**/index/giveService.do');
    letGoOn();
    await answered;
    await app.post('index/giveService.do');
    await expect(chosen).toHaveCount(2);
  });
});

test.describe('a forgotten reader', () => {
  test.use({ as: 'trial' });

  test('finds his article open', async ({ app, page }) => {
    await app.open();
    const open = () => app.show('VipNewsContentPage', { data: { id: 380001 } });
    const article = await open();
    await frame(article).getByRole('link', { name: '购买本文' }).click();
    await answerPayment(page, '立即支付');
    await button(article, '我知道了').click();
    await app.back();
    await beForgotten(app, page);
    await expect(frame(await open()).getByText('第一家企业把合同量')).toBeVisible();
    await expectNoOffer(page);
  });
});
