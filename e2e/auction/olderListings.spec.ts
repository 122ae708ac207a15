/*
 * Opens the older detail screen as a member and as someone without a membership. The member's test
 * carries one notice through saving, export and a call, then reaches it again from the favourites.
 * The other test meets the refusal of the export, pays, and finds the contact button changed on
 * the resource it started from.
 */
import { expect, test } from '../app';
import { button, confirm, frame } from '../controls';
import { answerPayment } from '../phone';

/** Samples of the data server. */
const COPPER = { id: 650_001, type: 'fyszy' };
const NOTICE = { id: 670_017 };

test.describe('a member', () => {
  test.use({ as: 'member' });

  test('saves a notice, finds it among the favourites, exports it and calls', async ({ app, page }) => {
    const alert = page.getByRole('alertdialog');
    await app.open();
    const notice = await app.show('AuctionDetailPage', NOTICE);
    await button(notice, '收藏').click();
    await confirm(page);

    await button(notice, '导出至微信').click();
    await expect.poll(async () => JSON.stringify(await app.nativeCalls())).toContain('.pdf');

    await button(notice, '拨打联系电话').click();
    await button(alert, '拨打').click();
    // The log must hold exactly this one call, so nothing before it in the test may open an
    // address.
    await expect.poll(() => app.callsOf('openURL')).toEqual([[expect.stringMatching(/^tel:1370000\d{4}$/)]]);

    await app.back();
    const favourites = await app.show('QuanFavoritePage');
    await favourites.getByText('[资产处置]', { exact: true }).first().click();
    // The notice was first shown by its id alone; the favourites add the type new. The question
    // about removal then confirms that it counts as saved.
    const saved = await app.screen('AuctionDetailPage', { id: NOTICE.id, type: 'new' });
    await button(saved, '收藏').click();
    await expect(alert).toContainText('是否取消收藏?');
  });
});

test.describe('someone without a membership', () => {
  test.use({ as: 'trial' });

  test('reads a resource without its number and calls once the right is paid', async ({ app, page }) => {
    await app.open();
    const resource = await app.show('AuctionDetailPage', COPPER);
    await expect(frame(resource).getByText('品名：光亮铜')).toBeVisible();
    await button(resource, '导出至微信').click();
    const alert = page.getByRole('alertdialog');
    await expect(alert).toContainText('本功能仅供正式客户使用！是否升级正式用户？');
    await button(alert, '取消').click();
    await button(resource, '查看联系方式').click();
    await button(await app.screen('FyszyPurchasePage'), '结算').click();
    await answerPayment(page, '立即支付', '会员');
    await app.screen('AuctionDetailPage');
    // The resource is not shown again after the payment. The screen left open has to replace
    // 查看联系方式 with 拨打联系电话 by itself.
    await expect(button(resource, '拨打联系电话')).toBeVisible();
  });
});
