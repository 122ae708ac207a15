/*
 * Checks the delivery statements of a driver: binding a phone by a code, reading the list and one
 * delivery, and the fit of the dates in their fields. The first test goes through the binding form
 * with a clock it controls. The second binds the phone by direct requests, since it is about
 * layout alone, and holds back the typeface until the dates are already drawn.
 */
import type { Route } from '@playwright/test';

import { expect, test } from '../app';
import { button, confirm } from '../controls';
import { sentCode } from '../phone';
import { requestsOf } from '../requests';

test.describe('a driver', () => {
  test.use({ as: 'member' });

  test('binds the phone and reads what a delivery came to', async ({ app, page }) => {
    // Must come before the app is opened, so that its countdown runs on this clock.
    await page.clock.install();
    await app.open();
    const asked = requestsOf(page, 'corp/queryOrder.do');
    const list = await app.show('ScrapTradingListPage');
    const phone = list.getByPlaceholder('请输入交易时的手机号');
    const { sms } = app.account!;
    await expect(phone).toHaveValue(sms);

    // Ten digits, one short of a full number, are refused before a code is sent.
    await phone.fill(sms.slice(0, 10));
    await button(list, '获取验证码').click();
    await confirm(page, '请输入手机号码');
    await phone.fill(sms);
    await button(list, '获取验证码').click();
    await confirm(page, '验证码已发送到您的手机,请注意查收');
    await expect(button(list, /请稍后\( \d \)/)).toBeVisible();
    // The countdown shows a single digit, and six seconds of page time end it without any real
    // waiting.
    await page.clock.runFor(6000);
    await expect(button(list, '获取验证码')).toBeVisible();

    await app.nextAnswer('corp/saveOrUpdateCorpConfig.do', { code: 500, message: '验证码错误' });
    await list.getByPlaceholder('请输入6位验证码').fill(await sentCode(page.request, sms));
    await button(list, '绑 定').click();
    await confirm(page, '验证码错误');
    // The refused code stays in its field, so a second tap is enough.
    await button(list, '绑 定').click();

    const rows = list.getByTestId('table-row');
    await expect(rows.first()).toContainText(/^\d\d-\d\d苏B\d{5}/);
    // Binding leads straight to the first load, with the dates already filled in.
    expect(asked).toEqual([{ begin: expect.stringMatching(/^\d{4}-\d\d-\d\d$/), end: expect.any(String), page: 1 }]);
    await button(list, '查询').click();
    await expect.poll(() => asked).toHaveLength(2);

    await rows.first().click();
    const detail = await app.screen('ScrapTradingDetailPage');
    await expect(detail.getByText(/^[拾壹贰叁肆伍陆柒捌玖].*万.*[元整角分]$/)).toBeVisible();
    await detail.getByLabel('过磅单1').click();
    await app.screen('ImageGalleryPage', { index: 0, showPageMark: true });
  });

  test('sees the days whole in their narrow fields, although their typeface loads later', async ({ app, page }) => {
    await page.setViewportSize({ width: 320, height: 844 });
    // The narrowest case: a small window together with an enlarged font setting, stored before the
    // app's scripts run.
    await page.addInitScript(() => localStorage.setItem('fontSize', JSON.stringify({ size: 6 })));
    let figures = '';
    await page.route('/', async (route) => {
      const response = await route.fetch();
      // Moves the first typeface embedded in the page to an address of its own, keeping its data.
      // Embedded, it would arrive with the page and could not be late.
      const body = (await response.text()).replace(/data:font\/woff2;base64,([^)]+)/, (_, data: string) => {
        figures = data;
        return '/figures.woff2';
      });
      await route.fulfill({ response, body });
    });
    // Resolves with the route once the page asks for the typeface. The request then hangs until
    // the test fulfils it.
    const font = new Promise<Route>((asked) => page.route('/figures.woff2', asked));
    await app.open();
    const { sms } = app.account!;
    await app.post('corp/sendValidateCode.do', { sms });
    await app.post('corp/saveOrUpdateCorpConfig.do', { sms, code: await sentCode(page.request, sms) });
    const list = await app.show('ScrapTradingListPage');
    const day = button(list, /^开始日期/).getByText(/^\d{4}-\d\d-\d\d$/);
    await expect(day).toBeVisible();
    await (await font).fulfill({ body: Buffer.from(figures, 'base64'), contentType: 'font/woff2' });
    await page.waitForFunction(() => [...document.fonts].every(({ status }) => status === 'loaded'));
    // The text is wider than its box by this many pixels. Zero means that no part of the day is
    // cut off, now that the final typeface is in use.
    await expect.poll(() => day.evaluate((text) => text.scrollWidth - text.clientWidth)).toBe(0);
  });
});
