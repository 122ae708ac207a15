import type { Page } from '@playwright/test';

import { expect, test } from '../app';
import { button, confirm, frame } from '../controls';
import { answerPayment } from '../phone';

const MEMBERS_AUCTION = { id: 670017, type: 'auction' };

const orderOf = async (page: Page) => {
  const { searchParams } = new URL((await page.waitForRequest(/weixin\/apppay/)).url());
  return Object.fromEntries(searchParams);
};

test.use({ as: 'newcomer' });

test('a lot that is for members opens once the membership is paid', async ({ app, page }) => {
  await app.open();
  const lot = await app.show('AuctionDetailPages2', MEMBERS_AUCTION);
  await button(lot, '查看联系方式').click();
  await button(page, '是的').click();
  const levels = await app.screen('AuctionVipPage');
  await expect(levels.getByText('未开通会员')).toBeVisible();

  await levels.getByRole('radio', { name: /3年/ }).click();
  await button(levels, '普通会员').click();
  await levels.getByTestId('filter-panel').getByText('钻石会员').click();
  await expect(levels.getByText('全部29项权益 》')).toBeVisible();
  await levels.getByRole('radio', { name: /2年/ }).click();
  await expect(levels.getByTestId('vip-sum')).toHaveText('￥12564原价13960');

  await button(levels, '立即开通').click();
  await button(levels, '取消').click();
  await button(levels, '立即开通').click();
  const order = orderOf(page);
  await button(levels, '同意并继续').click();
  expect(await order).toMatchObject({ id: '0', money: '12564', longTime: '2', rightID: '7104' });
  await answerPayment(page, '立即支付', '钻石会员');

  await app.screen('AuctionDetailPages2');
  await expect(frame(lot).getByText('交易须知')).toBeVisible();
  await button(lot, '拨打联系电话').click();
  await expect(button(lot, '拨打').first()).toBeVisible();
  const bought = await app.show('AuctionVipPage');
  await expect(bought.getByText('钻石会员', { exact: true })).toBeVisible();
});

test('levels that fail to come can be had again', async ({ app, page }) => {
  await app.open();
  await app.nextAnswer('corp/queryZelvoDisPayMoney2.do', { drop: true });
  await app.show('AuctionVipPage');
  await confirm(page, '获取数据失败，请检查您的网络环境!');
  await expect(button(page, '立即开通')).toHaveCount(0);
  await page.getByText('点击重新加载').click();
  await expect(button(page, '立即开通')).toBeVisible();
});

for (const [route, level, years, money, rightID] of [
  ['AuctionPurchasePage', '旗舰会员', '3', '9552', '7103'],
  ['FyszyPurchasePage', '有色废料高级会员', '3', '6432', '7202'],
]) {
  test(`${route} sells one price of one level`, async ({ app, page }) => {
    await app.open();
    await app.show(route);
    await expect(page.getByRole('radio', { name: /1年/, checked: true })).toHaveCount(1);
    await page.getByRole('radio', { name: new RegExp(`¥${money}`) }).click();
    await expect(page.getByRole('radio', { name: /年/, checked: true })).toHaveCount(1);
    const order = orderOf(page);
    await button(page, '结算').click();
    expect(await order).toMatchObject({ money, longTime: years, rightID });
    await answerPayment(page, '立即支付', level);
    await app.screen('HomePage');
  });
}
