import type { Page } from '@playwright/test';

import { type App, expect, test } from '../app';
import { button, frame } from '../controls';
import { answerPayment } from '../phone';

const WEEKLY_REPORTS = '废钢市场周报';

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

  test('is offered none of the prices that he owns', async ({ app, page }) => {
    await app.open();
    await beForgotten(app, page);
    const prices = await app.show('PriceSummaryDetailPage', { name: '光亮铜', cid: 20, vid: 201 });
    await prices.getByText('****').first().click();
    await expect(prices.getByText('****')).toHaveCount(0);
    await expectNoOffer(page);
  });
});

test.describe('a forgotten reader', () => {
  test.use({ as: 'trial' });

  test('orders no article again', async ({ app, page }) => {
    await app.open();
    const buy = async () => {
      const article = await app.show('VipNewsContentPage', { data: { id: 380001 } });
      await frame(article).getByRole('link', { name: '购买本文' }).click();
      return article;
    };
    const bought = await buy();
    await answerPayment(page, '立即支付');
    await button(bought, '我知道了').click();
    await app.back();
    await beForgotten(app, page);
    await expect(frame(await buy()).getByText('第一家企业把合同量')).toBeVisible();
    await expectNoOffer(page);
  });

  test('finds his reports in the list, and reads them', async ({ app, page }) => {
    const weekly = () => page.getByRole('tab', { name: '周报', exact: true }).click();
    const report = page.getByTestId('report-row').filter({ visible: true, hasText: WEEKLY_REPORTS }).first();
    await app.open();
    await app.showTab('VipPage');
    await weekly();
    await report.click();
    await button(page, '订阅').click();
    await answerPayment(page, '立即支付');
    await app.screen('VipPage');

    await beForgotten(app, page);
    const duringList = async (act: () => Promise<void>) => {
      const listed = page.waitForResponse('**/report/index.do');
      await act();
      await (await listed).finished();
    };
    await duringList(weekly);
    await duringList(() => report.click());
    await report.click();
    await app.screen('VipNewsContentPage2');
    await expect(page.locator('iframe[title=PDF]')).toBeVisible();
  });
});
