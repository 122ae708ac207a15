/*
 * Takes a visitor and a member through opening a futures account: choice of a broker, login on the
 * way, and the questions about past trades. Alerts are agreed to through confirm, which waits
 * until each is gone before the next step.
 */
import { expect, test } from '../app';
import { confirm } from '../controls';
import { passLogin } from '../phone';

test('a visitor chooses a broker, logs in and is called back', async ({ app, page }) => {
  await app.open();
  const quotes = await app.show('FuturePage1');
  await quotes.getByTestId('open-account').filter({ visible: true }).click();
  const screen = await app.screen('OpenAccountPage1');
  await screen.getByRole('button', { name: '立即咨询开通期货账户' }).click();
  // Asking without a broker must stop at this alert, before any login.
  await confirm(page, '请选择期货公司');

  const brokers = screen.getByTestId('futures-company');
  await brokers.nth(3).getByText('期货咨询').click();
  await app.screen('QuanPage', { showWebViewTitleBar: true });
  await app.back();

  // The wait is set up early and awaited only after the login, because the booking goes out by
  // itself once the visitor is known.
  const booking = page.waitForRequest('**/futures/futuresAccount2.do');
  await brokers.first().click();
  await screen.getByRole('button', { name: '立即咨询开通期货账户' }).click();
  await passLogin(app);
  // The number must be a 1 followed by ten digits, eleven in all.
  expect((await booking).postDataJSON()).toMatchObject({ sms: expect.stringMatching(/^1\d{10}$/) });
  await expect(page.getByText('预约成功')).toBeVisible();
});

test('who must log in for the questions finds their own name there', async ({ app }) => {
  await app.open();
  await app.push('OpenAccountPage');
  await passLogin(app);
  const screen = await app.screen('OpenAccountPage');
  // The dot asks for at least one character after the colon, so an empty name fails.
  await expect(screen.getByText(/姓名：./)).toBeVisible();
});

test.describe('members', () => {
  test.use({ as: 'member' });

  test('a broker learns what a member has traded, once all is answered', async ({ app, page }) => {
    await app.open();
    const screen = await app.show('OpenAccountPage');
    await screen.getByRole('radio', { name: '螺纹钢' }).click();
    // Only one of the two questions is answered so far, so nothing may be submitted yet.
    await screen.getByRole('button', { name: '提交' }).click();
    await confirm(page, '请将信息填写完整后提交！');
    await screen.getByRole('radio', { name: '没有' }).click();
    await screen.getByRole('button', { name: '提交' }).click();
    await confirm(page, '请确认是否提交期货信息？');
    await confirm(page, '提交成功');
    await app.screen('HomePage');
  });
});
