import { expect, test } from '../app';
import { button } from '../controls';
import { passLogin } from '../phone';
import { lastRequestOf } from '../requests';

test('the hot lists lead to what is read most', async ({ app, page }) => {
  await app.open();
  await app.show('HotRankPage');
  await page.getByTestId('货源_4').click();
  await page.getByText(/江阴基地现货/).click();
  await app.screen('ResourceDetailPage', { id: expect.any(Number) });
  await app.back();
  await page.getByTestId('资讯_1').click();
  await page.getByText('江苏沿江某钢厂废钢采购价格').last().click();
  await app.screen('NewsContentPage2');
});

test('what is picked for a reader follows a login', async ({ app, page }) => {
  await app.open();
  const picked = lastRequestOf(page, 'index/mustReadList.do');
  await app.show('DailyReadPage');
  await expect.poll(picked).toMatchObject({ page: 1 });
  expect(picked()).not.toHaveProperty('corpID');
  await app.show('UserLoginPage');
  await passLogin(app);
  const corpID = await page.evaluate(() => (window as any).__app.globals.userInfo.corpID);
  await expect.poll(picked).toMatchObject({ corpID, page: 1 });
});

test('the home apps of an account take the place of those that a visitor saw and moved', async ({ app, page, playwright, baseURL }) => {
  const account = await app.openAccount();
  const phone = await playwright.request.newContext({ baseURL });
  await phone.post('/data2/mobile/login.do', { data: account });
  await phone.post('/data2/business/savePSubscribe.do', { data: '"701"', headers: { 'Content-Type': 'application/json' } });

  await app.open();
  const saved: string[] = [];
  page.on('request', (request) => request.url().endsWith('savePSubscribe.do') && saved.push(request.url()));
  const manager = await app.show('HomeAppManagerPage');
  await manager.getByText('编辑', { exact: true }).click();
  await manager.getByTestId('apps-minus').getByText('废钢基地').click();
  await manager.getByText('完成', { exact: true }).click();
  await passLogin(app, account);
  await expect(manager.getByTestId('apps-minus').getByRole('button')).toHaveCount(1);
  await manager.getByText('编辑', { exact: true }).click();
  await manager.getByText('完成', { exact: true }).click();
  await expect(manager.getByText('编辑', { exact: true })).toBeVisible();
  expect(saved).toEqual([]);
});

test.describe('the home apps', () => {
  test.use({ as: 'trial' });

  test('are moved, saved when they changed, and open their links', async ({ app, page }) => {
    await app.open();
    const saved: (string | null)[] = [];
    page.on('request', (request) => {
      if (request.url().endsWith('business/savePSubscribe.do')) saved.push(request.postData());
    });
    await app.show('HomeAppManagerPage');
    const mine = page.getByTestId('apps-minus');
    const others = page.getByTestId('apps-plus');
    await mine.getByText('废钢基地').waitFor();

    await page.getByText('编辑', { exact: true }).click();
    await page.getByText('完成', { exact: true }).click();
    expect(saved).toEqual([]);

    await page.getByText('编辑', { exact: true }).click();
    await mine.getByText('废钢基地').click();
    await expect(others.getByText('废钢基地')).toBeVisible();
    await page.getByText('完成', { exact: true }).click();
    await expect(page.getByText('保存成功')).toBeVisible();
    expect(saved).toEqual(['"21,701,702,703,705,706,707"']);

    // A reply that is no text must not take the screen away.
    await app.nextAnswer('business/savePSubscribe.do', { body: { ok: true, returnValue: {} } });
    await page.getByText('编辑', { exact: true }).click();
    await mine.getByRole('button').first().click();
    await page.getByText('完成', { exact: true }).click();

    await page.getByText('编辑', { exact: true }).click();
    while (await mine.count()) await mine.getByRole('button').first().click();
    await page.getByText('完成', { exact: true }).click();
    await expect.poll(() => saved.at(-1)).toBeNull();

    await app.back();
    await app.show('HomeAppManagerPage');
    await others.getByText('废钢基地').click();
    await app.screen('SteelScrapBaseIndexPage');
    await expect(mine).toHaveCount(0);
  });
});

test.describe("the season's offer", () => {
  test.use({ as: 'trial' });

  test('is paid after a look at the larger one, and thanks the buyer', async ({ app, page }) => {
    await app.open();
    const offer = await app.show('IndexOnSalePage', { isRole: false });
    await button(offer, '199元立即抢购').evaluate((area: HTMLElement) => {
      area.click();
      area.click();
    });
    await app.screen('BottlePayPage');
    await app.back();
    await app.screen('IndexOnSalePage');
    await button(offer, '99元立即抢购').click();
    await button(page, '取消支付').click();
    await button(offer, '99元立即抢购').click();
    await expect(page.getByText('¥99')).toBeVisible();
    await button(page, '立即支付').click();
    await expect(page.getByText(/您已购买成功/)).toBeVisible();
    await page.getByText('好的', { exact: true }).click();
    await app.screen('HomePage');
  });
});
