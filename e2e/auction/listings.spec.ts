/*
 * Walks through the detail screens of single lots, first as a member and then as someone on trial.
 * The sample constants select the case, such as a supply with a video or a purchase without a
 * number, and dial is shared because both kinds of user end in the same phone call. Whatever
 * leaves the page, such as calls, exports and outside addresses, is checked in the calls that app
 * records.
 */
import type { Locator } from '@playwright/test';

import { type App, expect, test } from '../app';
import { button, confirm, frame } from '../controls';

/** Samples of the data server. */
const SUPPLY_WITH_VIDEO = { id: 670126, type: 'sell' };
const OPEN_SUPPLY = { id: 670010, type: 'sell' };
const PURCHASE_WITHOUT_PHONE = { id: 670016, type: 'buy' };
const AUCTION = { id: 670017, type: 'auction' };


/**
 * Three presses lead to the call: the contact button, 拨打 within the lot, and 拨打 in the alert that
 * warns about deposits. The whole openURL log must equal this single call, so dial only fits where
 * nothing else has been opened before.
 */
async function dial(app: App, lot: Locator): Promise<void> {
  await button(lot, '拨打联系电话').click();
  await button(lot, '拨打').last().click();
  const alert = app.page.getByRole('alertdialog');
  await expect(alert).toContainText('是否拨打电话 (若对方要求支付定金，请谨慎支付!)');
  await button(alert, '拨打').click();
  await expect.poll(() => app.callsOf('openURL')).toEqual([[expect.stringMatching(/^tel:1370000\d{4}$/)]]);
}

test.describe('a member', () => {
  test.use({ as: 'member' });

  test('looks at a supply with its video and pictures, saves it, calls and reports it', async ({ app, page }) => {
    await app.open();
    let lot = await app.show('AuctionDetailPages', SUPPLY_WITH_VIDEO);
    await expect(lot.getByText('供应详情')).toBeVisible();
    await expect(lot.getByText('1/3')).toBeVisible();

    await button(lot, '全屏').click();
    await expect(page.getByTestId('video-layer')).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(page.getByTestId('video-layer')).toHaveCount(0);
    await app.screen('AuctionDetailPages');

    await button(lot, '收藏').click();
    await confirm(page);
    await app.back();
    // The lot is shown afresh, so the saved state has to survive leaving the screen. The same
    // button now asks whether to remove the favourite, and declining leaves it saved.
    lot = await app.show('AuctionDetailPages', SUPPLY_WITH_VIDEO);
    await button(lot, '收藏').click();
    const alert = page.getByRole('alertdialog');
    await expect(alert).toContainText('是否取消收藏?');
    await button(alert, '取消').click();

    await button(lot, '举报').click();
    await lot.getByRole('radio', { name: '货源已售' }).click();
    await lot.getByPlaceholder('请输入描述').fill('电话打不通');
    // Waiting starts before the click, because a request sent in between would be missed.
    const request = page.waitForRequest(/disposalNew\/report\.do/);
    await button(lot, '提交举报').click();
    // Reason and description travel as one text joined by a colon: 货源已售 and 电话打不通 become
    // 货源已售:电话打不通. The label and topicId repeat the type and id of the sample.
    expect((await request).postDataJSON()).toMatchObject({ label: 'sell', content: '货源已售:电话打不通', topicId: 670126 });
    await confirm(page);

    await dial(app, lot);
  });

  test('opens the pictures, reads the text and registers for an auction', async ({ app, page }) => {
    await app.open();
    const lot = await app.show('AuctionDetailPages2', AUCTION);
    await expect(lot.getByText('1/5')).toBeVisible();
    await lot.getByTestId('carousel').click();
    await app.screen('ImageGalleryPage', { index: 0, showdownloadBtn: false });
    await app.back();

    await expect(frame(lot).getByText('交易须知')).toBeVisible();
    await button(lot, '监控').last().click();
    await confirm(page);
    await expect(button(lot, '已监控')).toBeVisible();

    await button(lot, '导出').click();
    await expect.poll(async () => JSON.stringify(await app.nativeCalls())).toContain('.pdf');

    const text = lot.getByTestId('html-block');
    await text.evaluate((block) => block.scrollIntoView());
    // Measured after scrolling and relative to the viewport. The equal box at the end shows that
    // the lot is still scrolled to the same place after the registration screen has been opened
    // and closed.
    const place = await text.boundingBox();
    await button(lot, '前往报名').click();
    await button(await app.screen('ApplyPage'), '进入报名').click();
    await expect.poll(() => app.callsOf('openURL')).toEqual([[expect.stringContaining('/bidding/apply?id=670017')]]);
    await app.back();
    await app.screen('AuctionDetailPages2');
    expect(await text.boundingBox()).toEqual(place);
  });
});

test.describe('someone on trial', () => {
  test.use({ as: 'newcomer' });

  test('calls about open lots; the others lead to the membership', async ({ app, page }) => {
    await app.open();
    await dial(app, await app.show('AuctionDetailPages', OPEN_SUPPLY));

    const purchase = await app.show('AuctionDetailPages', PURCHASE_WITHOUT_PHONE);
    await button(purchase, '拨打联系电话').click();
    await confirm(page, '暂无联系方式!');

    const lot = await app.show('AuctionDetailPages2', AUCTION);
    await expect(lot.getByText('项目内容与联系方式仅供正式会员查看')).toBeVisible();
    // For a member this button opens ApplyPage; here it only brings up a panel about registration.
    // Escape closes that panel before the contact button is tried, which asks about an upgrade and
    // leads to AuctionVipPage.
    await button(lot, '前往报名').click();
    await expect(lot.getByText('拍卖招标报名')).toBeVisible();
    await page.keyboard.press('Escape');
    await button(lot, '查看联系方式').click();
    const alert = page.getByRole('alertdialog');
    await expect(alert).toContainText('本功能仅供正式会员使用！是否升级正式会员？');
    await button(alert, '是的').click();
    await app.screen('AuctionVipPage');
  });
});
