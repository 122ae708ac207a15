import type { Page } from '@playwright/test';

import { expect, test } from '../app';
import { answerPayment } from '../phone';

/** Samples of the data server. */
const COPPER = { id: 650_001, type: 'fyszy' };
const NOTICE = { id: 670_017 };

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();
const text = (page: Page, words: string) => page.getByText(words, { exact: true }).last();

test.describe('a member', () => {
  test.use({ as: 'member' });

  test('saves a notice, finds it among the favourites, exports it and calls', async ({ app, page }) => {
    await app.open();
    await app.show('AuctionDetailPage', NOTICE);
    await button(page, '收藏').click();
    await text(page, '确定').click();

    await button(page, '导出至微信').click();
    await expect.poll(async () => JSON.stringify(await app.nativeCalls())).toContain('.pdf');

    await button(page, '拨打联系电话').click();
    await text(page, '拨打').click();
    await expect.poll(() => app.callsOf('openURL')).toEqual([[expect.stringMatching(/^tel:1370000\d{4}$/)]]);

    await app.back();
    await app.show('QuanFavoritePage');
    await text(page, '[资产处置]').first().click();
    await app.screen('AuctionDetailPage', { id: NOTICE.id, type: 'new' });
    await button(page, '收藏').click();
    await expect(text(page, '是否取消收藏?')).toBeVisible();
  });
});

test.describe('someone without a membership', () => {
  test.use({ as: 'trial' });

  test('reads a resource without its number and calls once the right is paid', async ({ app, page }) => {
    await app.open();
    await app.show('AuctionDetailPage', COPPER);
    await expect(page.frameLocator('iframe').last().getByText('品名：光亮铜')).toBeVisible();
    await button(page, '导出至微信').click();
    await expect(text(page, '本功能仅供正式客户使用！是否升级正式用户？')).toBeVisible();
    await text(page, '取消').click();
    await button(page, '查看联系方式').click();
    await button(page, '结算').click();
    await answerPayment(page, '立即支付', '会员');
    await app.screen('AuctionDetailPage');
    await expect(button(page, '拨打联系电话')).toBeVisible();
  });
});
