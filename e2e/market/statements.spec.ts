import { expect, test } from '../app';
import { button, confirm } from '../controls';
import { sentCode } from '../phone';
import { requestsOf } from '../requests';

test.describe('a driver', () => {
  test.use({ as: 'member' });

  test('binds the phone and reads what a delivery came to', async ({ app, page }) => {
    await page.clock.install();
    await app.open();
    const asked = requestsOf(page, 'corp/queryOrder.do');
    const list = await app.show('ScrapTradingListPage');
    const phone = list.getByPlaceholder('请输入交易时的手机号');
    const { sms } = app.account!;
    await expect(phone).toHaveValue(sms);

    await phone.fill(sms.slice(0, 10));
    await button(list, '获取验证码').click();
    await confirm(page, '请输入手机号码');
    await phone.fill(sms);
    await button(list, '获取验证码').click();
    await confirm(page, '验证码已发送到您的手机,请注意查收');
    await expect(button(list, /请稍后\( \d \)/)).toBeVisible();
    await page.clock.runFor(6000);
    await expect(button(list, '获取验证码')).toBeVisible();

    await app.nextAnswer('corp/saveOrUpdateCorpConfig.do', { code: 500, message: '验证码错误' });
    await list.getByPlaceholder('请输入6位验证码').fill(await sentCode(page.request, sms));
    await button(list, '绑 定').click();
    await confirm(page, '验证码错误');
    await button(list, '绑 定').click();

    const rows = list.getByTestId('table-row');
    await expect(rows.first()).toContainText(/^\d\d-\d\d苏B\d{5}/);
    expect(asked).toEqual([{ begin: expect.stringMatching(/^\d{4}-\d\d-\d\d$/), end: expect.any(String), page: 1 }]);
    await button(list, '查询').click();
    await expect.poll(() => asked).toHaveLength(2);

    await rows.first().click();
    const detail = await app.screen('ScrapTradingDetailPage');
    await expect(detail.getByText(/^[拾壹贰叁肆伍陆柒捌玖].*万.*[元整角分]$/)).toBeVisible();
    await detail.getByLabel('过磅单1').click();
    await app.screen('ImageGalleryPage', { index: 0, showPageMark: true });
  });
});
