/*
 * Covers the channel of waste paper, which each test enters by emitting the reload event with 98.
 * The first test follows its parts to their screens and closes a news row although the server
 * refuses. The others guard the list itself: closing rows must not make the next page skip any,
 * and a reply without news must not keep the channel empty.
 */
import { expect, test } from '../app';
import { knownPlace } from '../phoneOptions';
import { scrollToEnd } from '../touch';

test.use({ home: 'usual', ...knownPlace });

test('the channel of waste paper leads to mill prices and menus, and lets news be closed', async ({ app, page }) => {
  await app.open();
  await app.emit('__VERARODA_MODULES_RELOAD_NOTIFICATION__', 98);
  await page.getByTestId('paper-flash').click();
  await app.screen('ZhiAdjustPricePage', { pid: 98, id: 450, pName: '成品快讯' });
  await app.back();
  await page.getByText('纸厂补贴').click();
  await app.screen('PaperSubsidyPage', { pid: 98, pName: '纸厂补贴' });
  await app.back();

  const close = page.getByRole('button', { name: '不再显示' }).filter({ visible: true }).first();
  // Counted outwards from the button, the first ancestor that can take the focus is the row around
  // it.
  const row = close.locator('xpath=ancestor::*[@tabindex="0"][1]');
  // `row` is resolved anew at each use. Once the first row is closed it means the next one, so the
  // old text has to be kept for the comparison.
  const text = (await row.textContent())!;
  await app.nextAnswer('index/deletePushMessageIOS.do', { code: 500, message: '服务器繁忙' });
  const closed = page.waitForResponse(/deletePushMessageIOS/);
  await close.click();
  // The refusal must have arrived before the check that no dialog is shown, or that check would
  // pass too early.
  await closed;
  await expect(row).not.toHaveText(text);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('closed news let none of the next page get lost', async ({ app, page }) => {
  await app.open();
  const data = { pid: 98, page: 2, pageSize: 20 };
  const next = await (await page.request.post('/data2/index/indexByProduct_v2.do', { data })).json();
  // These are the first three titles of page 2, read before anything is closed. With 20 rows a
  // page they stand at 21, 22 and 23. Once two rows are gone they move up to 19, 20 and 21, so a
  // plain request for page 2 would begin with the third and miss the first two.
  const titles: string[] = next.returnValue.news.slice(0, 3).map(({ text }: { text: string }) => text);

  await app.emit('__VERARODA_MODULES_RELOAD_NOTIFICATION__', 98);
  const close = page.getByRole('button', { name: '不再显示' }).filter({ visible: true });
  await close.first().click();
  await close.first().click();
  // The short timeout makes a try fail quickly, so that the list is scrolled again until the third
  // title is loaded.
  await expect(async () => {
    await scrollToEnd(close.last());
    await expect(page.getByText(titles[2], { exact: true })).toBeAttached({ timeout: 300 });
  }).toPass();
  // A count of one rules out both a lost title and one that was added twice.
  for (const title of titles) await expect(page.getByText(title, { exact: true })).toHaveCount(1);
});

test('the channel asks again when it is entered after a reply without news', async ({ app, page }) => {
  await app.open();
  await page.getByTestId('推荐_1').waitFor();
  const feed = '**/index/indexByProduct_v2.do';
  await page.route(feed, (route) => route.fulfill({ json: { ok: true, returnValue: {} } }));
  const answered = page.waitForResponse(feed);
  await app.emit('__VERARODA_MODULES_RELOAD_NOTIFICATION__', 98);
  // The empty reply has to be in before the route is removed, or the request could still reach the
  // server.
  await answered;
  await page.unroute(feed);
  // Leaves the channel so that it can be entered again. The first reply had no content, so the
  // flash can come from a second request alone.
  await page.getByTestId('推荐_1').click();
  await app.emit('__VERARODA_MODULES_RELOAD_NOTIFICATION__', 98);
  await expect(page.getByTestId('paper-flash')).toBeVisible();
});
