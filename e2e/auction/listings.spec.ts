import type { Page } from '@playwright/test';

import { type App, expect, test } from '../app';

/** Samples of the data server. */
const SUPPLY_WITH_VIDEO = { id: 670006, type: 'sell' };
const OPEN_SUPPLY = { id: 670010, type: 'sell' };
const PURCHASE_WITHOUT_PHONE = { id: 670016, type: 'buy' };
const AUCTION = { id: 670017, type: 'auction' };
const MEMBERS_ONLY = '本功能仅供正式会员使用！是否升级正式会员？';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();
const alert = (page: Page, text: string) => page.getByText(text, { exact: true });

async function dial(page: Page, app: App): Promise<void> {
  await button(page, '拨打').click();
  await expect(alert(page, '是否拨打电话 (若对方要求支付定金，请谨慎支付!)')).toBeVisible();
  await page.getByText('拨打', { exact: true }).last().click();
  await expect.poll(() => app.callsOf('openURL')).toEqual([[expect.stringMatching(/^tel:1370000\d{4}$/)]]);
}

test.describe('a member', () => {
  test.use({ as: 'member' });

  test('looks at a supply with its video and pictures, saves it, calls and reports it', async ({ app, page }) => {
    await app.open();
    await app.show('AuctionDetailPages', SUPPLY_WITH_VIDEO);
    await expect(page.getByText('供应详情')).toBeVisible();
    await expect(page.getByText('1/3')).toBeVisible();

    await button(page, '全屏').click();
    await expect(page.getByTestId('video-layer')).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(page.getByTestId('video-layer')).toHaveCount(0);
    expect((await app.top())?.name).toBe('AuctionDetailPages');

    await button(page, '收藏').click();
    await page.getByText('确定', { exact: true }).click();
    await app.back();
    await app.show('AuctionDetailPages', SUPPLY_WITH_VIDEO);
    await button(page, '收藏').click();
    await expect(alert(page, '是否取消收藏?')).toBeVisible();
    await page.getByText('取消', { exact: true }).click();

    await button(page, '举报').click();
    await page.getByRole('radio', { name: '货源已售' }).click();
    await page.getByPlaceholder('请输入描述').fill('电话打不通');
    const request = page.waitForRequest(/disposalNew\/report\.do/);
    await button(page, '提交举报').click();
    expect((await request).postDataJSON()).toMatchObject({ label: 'sell', content: '货源已售:电话打不通', topicId: 670006 });
    await page.getByText('确定', { exact: true }).click();

    await button(page, '拨打联系电话').click();
    await dial(page, app);
  });

  test('opens the pictures, reads the text and registers for an auction', async ({ app, page }) => {
    await app.open();
    await app.show('AuctionDetailPages2', AUCTION);
    await expect(page.getByText('1/5')).toBeVisible();
    await page.getByTestId('carousel').last().click();
    await expect.poll(async () => (await app.top())?.data).toMatchObject({ index: 0, showdownloadBtn: false });
    await app.back();

    await expect(page.frameLocator('iframe').last().getByText('交易须知')).toBeVisible();
    await button(page, '监控').click();
    await page.getByText('确定', { exact: true }).click();
    await expect(button(page, '已监控')).toBeVisible();

    await button(page, '导出').click();
    await expect.poll(async () => JSON.stringify(await app.nativeCalls())).toContain('.pdf');

    await button(page, '前往报名').click();
    await expect(page.getByText('在线报名')).toBeVisible();
    await button(page, '进入报名').click();
    await expect.poll(() => app.callsOf('openURL')).toEqual([[expect.stringContaining('/bidding/apply?id=670017')]]);
  });
});

test.describe('someone on trial', () => {
  test.use({ as: 'newcomer' });

  test('calls about open lots; the others lead to the membership', async ({ app, page }) => {
    await app.open();
    await app.show('AuctionDetailPages', OPEN_SUPPLY);
    await button(page, '拨打联系电话').click();
    await dial(page, app);

    await app.show('AuctionDetailPages', PURCHASE_WITHOUT_PHONE);
    await button(page, '拨打联系电话').click();
    await expect(alert(page, '暂无联系方式!')).toBeVisible();
    await page.getByText('确定', { exact: true }).click();

    await app.show('AuctionDetailPages2', AUCTION);
    await expect(page.getByText('项目内容与联系方式仅供正式会员查看')).toBeVisible();
    await button(page, '前往报名').click();
    await expect(page.getByText('拍卖招标报名')).toBeVisible();
    await page.keyboard.press('Escape');
    await button(page, '查看联系方式').click();
    await expect(alert(page, MEMBERS_ONLY)).toBeVisible();
    await page.getByText('是的', { exact: true }).click();
    expect((await app.top())?.name).toBe('AuctionVipPage');
  });
});
