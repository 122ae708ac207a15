/*
 * Takes a seller from an offer to a settled delivery in one session. The offer is filled in, held
 * up until the real name is verified, published and then found in the market and among the own
 * offers. After that a phone number is bound with a code to open the statements. `form`, `market`
 * and `mine` are used again after other screens have covered them, so those screens must keep
 * their state.
 */
import { expect, test } from '../app';
import { button, confirm } from '../controls';
import { pickPhotos } from '../media';
import { sentCode } from '../phone';
import { knownPlace } from '../phoneOptions';

test.use({ ...knownPlace, home: 'usual', as: 'member' });

test('a seller offers goods, which buyers find at once, and reads what a delivery came to', async ({ app, page }) => {
  await app.open();
  const home = await app.screen('HomePage');
  await home.getByTestId('source-videos').getByText('更多').click();
  const market = await app.screen('ResourcePage');
  await expect(market.getByTestId('goods-source').first()).toBeVisible();
  await button(market, '发布货源').filter({ visible: true }).click();
  const form = await app.screen('QuanNewPublishPage');
  // The last four characters of `sms` tell this offer apart: an account ending in 1234 offers
  // 破碎料现货 1234.
  const goods = `破碎料现货 ${app.account!.sms.slice(-4)}`;
  await form.getByPlaceholder(/^尽可能详细/).fill(goods);
  await form.getByPlaceholder('请填写真实数据').fill('30');
  await button(form, /选择货物所在地/).click();
  const places = await app.screen('AreaPickerPage');
  // The order matters: province, city, then district, each chosen from the level that the click
  // before it opened.
  for (const name of ['江苏', '无锡', '江阴市']) await button(places, name).click();
  await form.getByRole('radio', { name: '废钢', exact: true }).click();
  await pickPhotos(page, button(form, '上传图片'), 3);
  await button(form, '发布').click();
  await button(page, '前往认证').click();
  const names = await app.screen('RealNamePage');
  await names.getByPlaceholder('请填写真实姓名').fill('陈国强');
  // The last character fits the rest: the weighted sum of the first 17 digits is 244, which leaves
  // 2 when divided by 11, and 2 is written as X.
  await names.getByPlaceholder('请填写正确二代身份证号').fill('32028119750314001X');
  await button(names, '提交').click();
  await app.screen('QuanNewPublishPage');
  // Nothing is filled in again, so the form must have kept its entries during the verification.
  await button(form, '发布').click();
  await confirm(page, '发布成功');

  // The market stays as the seller has left it until he asks for the newest.
  await app.screen('ResourcePage');
  await button(market, '最新发布').filter({ visible: true }).click();
  await market.getByTestId('filter-panel').getByText('最新发布').click();
  await expect(market.getByTestId('goods-source').first()).toContainText(goods);
  await page.keyboard.press('Escape');

  const mine = await app.showTab('MyPage');
  await button(mine, '我的发布').click();
  await expect((await app.screen('QuanMyPublishPage')).getByTestId('own-source')).toContainText(goods);
  await page.keyboard.press('Escape');
  await app.screen('MyPage');
  await button(mine, '我的结算单').click();
  const statements = await app.screen('ScrapTradingListPage');
  await button(statements, '获取验证码').click();
  await confirm(page, '验证码已发送到您的手机,请注意查收');
  // The code is read after the message has confirmed the sending, as there may be none before.
  await statements.getByPlaceholder('请输入6位验证码').fill(await sentCode(page.request, app.account!.sms));
  await button(statements, '绑 定').click();
  await statements.getByTestId('table-row').first().click();
  // An amount in words ends in 元整 when it is round and in 角 or 分 when it is not.
  await expect((await app.screen('ScrapTradingDetailPage')).getByText(/元整$|[角分]$/).first()).toBeVisible();
});
