import { expect, test } from '../app';
import { button } from '../controls';

test('the hot lists lead to what is read most', async ({ app, page }) => {
  await app.open();
  await app.show('HotRankPage');
  await page.getByTestId('货源_4').click();
  await page.getByText(/江阴基地现货/).click();
  await app.screen('ResourceDetailPage', { id: expect.any(Number) });
  await app.back();
  await page.getByTestId('资讯_1').click();
  await page.getByText('江苏沿江某钢厂废钢采购价格下调30元/吨').last().click();
  await app.screen('NewsContentPage2');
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
