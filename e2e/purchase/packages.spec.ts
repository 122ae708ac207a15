import { expect, test } from '../app';
import { button, frame } from '../controls';
import { answerPayment } from '../phone';

const FULL_MEMBER = 1;

test.use({ as: 'trial' });

test('a package is paid with WeChat after a payment that was cancelled', async ({ app, page }) => {
  await app.open();
  const offer = await app.show('OnlinePayPage');
  await expect(offer.getByRole('radio', { name: '6个月需2680元' })).toBeChecked();
  await offer.getByRole('radio', { name: '12个月需4980元' }).click();
  await button(offer, '提交支付').click();
  await answerPayment(page, '取消支付', '¥4980');
  await expect(offer.getByRole('radio', { name: '12个月需4980元' })).toBeChecked();
  await button(offer, '提交支付').click();
  await answerPayment(page, '立即支付', '会员12个月');
  await expect(page.getByText('支付成功！')).toBeVisible();
  await app.screen('HomePage');
  await expect.poll(() => page.evaluate(() => (window as any).__app.globals.userInfo.roleID)).toBe(FULL_MEMBER);
});

test('a phone without WeChat pays with Alipay; an offer that fails to come can be had again', async ({ app, page }) => {
  await app.open('/?wechat=none');
  await app.nextAnswer('mobile/getPayInfo2.do', { drop: true });
  const offer = await app.show('OnlinePayPage', { type: 'onlinepay2' });
  await offer.getByText('点击重新加载').click();
  await offer.getByRole('radio', { name: '36个月需11980元' }).click();
  await expect(offer.getByText('微信支付')).toHaveCount(0);
  await button(offer, '提交支付').click();
  const alipay = page.getByRole('dialog', { name: '支付宝' });
  await expect(alipay).toContainText('¥11980');
  await button(alipay, '立即支付').click();
  await app.screen('HomePage');
});

test('a user without an offer finds nothing to pay', async ({ app }) => {
  await app.open();
  await app.nextAnswer('mobile/getPayInfo.do', { body: { ok: true, returnValue: { id: 1, corpID: 2, iterm: '' } } });
  const offer = await app.show('OnlinePayPage');
  await expect(offer.getByRole('img', { name: '暂无支付订单' })).toBeVisible();
  await expect(button(offer, '提交支付')).toHaveCount(0);
});

test('a campaign page sells a turn of its wheel and shows it once it is paid', async ({ app, page }) => {
  await app.open();
  const campaign = await app.show('QuanPage', { url: '/common/appMessages.do', showWebViewTitleBar: true });
  await frame(campaign).getByRole('button', { name: '抽奖一次' }).dblclick();
  const goods = await app.screen('RoulettePayPage');
  await expect(goods.getByText('幸运大转盘（9.9元）')).toBeVisible();
  await button(goods, '提交支付').click();
  await answerPayment(page, '立即支付', '¥9.9');
  await app.screen('QuanPage');
  await expect(frame(campaign).getByText('您有一次抽奖机会')).toBeVisible();
});
