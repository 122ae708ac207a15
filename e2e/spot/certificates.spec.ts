/*
 * Checks the price certificate from the history screen's export button to the finished PDF. Each
 * test starts with the same helper and differs in the account: a member lands on the form, a trial
 * account on an offer that must be paid first, and a visitor is asked to log in when tapping the
 * offer.
 */
import { type App, expect, test } from '../app';

const HEAVY_SCRAP = 1716000;

/** Opens a price's history and taps its way to a certificate. */
async function exportAs(app: App, like?: 'member' | 'trial'): Promise<void> {
  await app.open();
  if (like) await app.logIn(like);
  await app.show('SpotHistoryTrendPage', { data: { id: HEAVY_SCRAP, item: '重废' }, pid: 21 });
  await app.page.getByRole('button', { name: '导出价格' }).click();
}

test('a member exports the prices of the chosen days', async ({ app, page }) => {
  await exportAs(app, 'member');
  const certificate = await app.screen('OutPricePage');
  await certificate.getByPlaceholder('请输入备注').fill('五月结算 <第1批> & 其他');
  const submit = certificate.getByRole('button', { name: '导出价格' });

  // One refusal is queued, so the first submit fails; the form must stay on the route stack for
  // the second submit to work.
  await app.nextAnswer('quote/getPdfData.do', { code: 1, message: '稍后再试' });
  await submit.click();
  await page.getByRole('button', { name: '确定' }).click();
  expect(await app.routeNames()).toEqual(['Tab', 'SpotHistoryTrendPage', 'OutPricePage']);

  // The wait starts before the tap, or a quick reply could be missed.
  const reply = page.waitForResponse('**/quote/getPdfData.do');
  await submit.click();
  const { returnValue: url } = await (await reply).json();
  await expect(page.getByText(/重废.*市场价\(不含税\)价格单/)).toBeVisible();
  const file = await page.request.get(url);
  expect(file.headers()['content-type']).toBe('application/pdf');
  // latin1 turns each byte into one character, so binary content cannot upset the match on the
  // file's opening bytes.
  expect((await file.body()).toString('latin1')).toMatch(/^%PDF-/);
});

test('whoever lacks the right buys it and then exports', async ({ app, page }) => {
  await exportAs(app, 'trial');
  const offer = page.getByRole('button', { name: /限时体验价/ });
  const weChat = page.getByRole('dialog', { name: '微信支付' });
  await offer.click();
  await weChat.getByRole('button', { name: '取消支付' }).click();
  await app.screen('OutPriceNoAuthPage');
  const again = page.waitForResponse('**/quote/queryQuoteData.do');
  await offer.click();
  await expect(weChat).toContainText('¥99');
  await weChat.getByRole('button', { name: '立即支付' }).click();
  const history = await app.screen('SpotHistoryTrendPage');
  // The history asks again after the purchase, and the new answer carries the right that the next
  // tap needs.
  expect((await (await again).json()).returnValue.exportRole).toBe(true);
  await history.getByRole('button', { name: '导出价格' }).click();
  await expect(page.getByPlaceholder('请输入备注')).toBeVisible();
});

test('visitors are asked to log in before they buy', async ({ app, page }) => {
  await exportAs(app);
  await page.getByRole('button', { name: /限时体验价/ }).click();
  await expect(page.getByText('请先登录后再进行此操作！')).toBeVisible();
});
