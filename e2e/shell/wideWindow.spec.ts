/*
 * Checks which part of the window the app takes, and drives it with a real mouse in a
 * desktop-sized one. One journey goes from the consent to a paid membership and compares the
 * article and the payment dialog with the same centred rectangle; a second resizes the window
 * under an open ad and reads the size that the app has stored. The last test stands outside the
 * group, so the desk options do not apply to it.
 */
import type { Locator } from '@playwright/test';

import { expect, test } from '../app';
import { button, frame } from '../controls';

const PHONE_WIDTH = 430;

/** A `click` of these tests would be a tap. */
async function mouseClick(target: Locator): Promise<void> {
  const { clock, mouse } = target.page();
  // fastForward fires a due timer at most once, so this skips time cheaply before a press; for the
  // moving ad below, runFor steps through all of them.
  await clock.fastForward(600);
  // Hovering waits until the target is visible, still and not covered, and leaves the pointer on
  // it; down and up then press wherever the pointer is.
  await target.hover();
  await mouse.down();
  await mouse.up();
}

test.describe('at a desk', () => {
  test.use({ home: 'new', viewport: { width: 1440, height: 900 }, isMobile: false, hasTouch: false });

  // (1440 - 430) / 2 puts the left edge at 505, which leaves 505 pixels on the right as well.
  const PHONE = { x: (1440 - PHONE_WIDTH) / 2, y: 0, width: PHONE_WIDTH, height: 900 };

  test('a mouse gets through consent, ad, an article, the tabs, a login and a purchase', async ({ app, page }) => {
    await app.open();
    await mouseClick(page.getByText('同意', { exact: true }));
    const ad = page.getByTestId('pop-ad');
    await expect(ad).toBeVisible();
    // While it springs, the button moves away from under the mouse.
    await page.clock.runFor(5000);
    await mouseClick(ad.getByLabel('关闭'));
    const home = await app.screen('HomePage');
    await mouseClick(home.getByTestId('feed-row').getByText('再生铜原料供应偏紧'));
    const article = await app.screen('NewsContentPage2');
    await expect(frame(article).locator('.title')).toContainText('再生铜原料供应偏紧');
    await expect.poll(() => article.boundingBox()).toEqual(PHONE);
    await page.keyboard.press('Escape');

    await mouseClick(page.getByRole('tab', { name: '我的' }));
    await mouseClick((await app.screen('MyPage')).getByText('登录/注册'));
    const login = await app.screen('UserLoginPage');
    const { sms, password } = await app.openAccount('trial');
    await login.getByPlaceholder('请输入您的账号').fill(sms);
    await login.getByPlaceholder('请输入您的密码').fill(password);
    await mouseClick(login.getByRole('checkbox'));
    await mouseClick(button(login, '登录'));
    await expect(login).toHaveCount(0);

    await mouseClick(button(page, '去续费'));
    const shop = await app.screen('PurchasePage');
    await mouseClick(shop.getByRole('checkbox', { name: '废钢', exact: true }));
    await mouseClick(shop.getByRole('checkbox', { name: /^我已阅读并同意/ }));
    await mouseClick(button(shop, '结算'));
    const weChat = page.getByRole('dialog', { name: '微信支付' });
    expect(await weChat.boundingBox()).toEqual(PHONE);
    await mouseClick(button(weChat, '立即支付'));
    await expect((await app.screen('MyPage')).getByLabel('会员', { exact: true })).toBeVisible();
  });

  test('the app stays a phone while the window changes, and its ad can be closed in a low one', async ({ app, page }) => {
    const measures = () =>
      page.evaluate(() => {
        const { __ScreenWidth__, __ScreenHeight__ } = (window as any).__app.globals;
        return [__ScreenWidth__, __ScreenHeight__];
      });
    await app.open();
    await mouseClick(page.getByText('同意', { exact: true }));
    const close = page.getByTestId('pop-ad').getByLabel('关闭');
    await close.hover();

    await page.setViewportSize({ width: 360, height: 900 });
    await expect.poll(measures).toEqual([360, 900]);
    await page.setViewportSize({ width: 1100, height: 380 });
    // 360 is under the phone's 430 and was taken whole, while 1100 is cut to 430; the height of
    // 380 is passed through.
    await expect.poll(measures).toEqual([PHONE_WIDTH, 380]);
    await expect(close).toBeInViewport({ ratio: 0.99 });
    await mouseClick(close);
    await expect(close).toHaveCount(0);
  });
});

test('a phone that is held sideways is filled', async ({ app, page }) => {
  await page.setViewportSize({ width: 844, height: 390 });
  await app.open();
  // 844 is above 430 and is still filled. Only x and width are compared, so the height may differ.
  expect(await (await app.screen('HomePage')).boundingBox()).toMatchObject({ x: 0, width: 844 });
});
