/*
 * Drives the futures screens in a browser and checks how quotes are polled, highlighted, dropped
 * and filtered. The first two tests answer the quote requests themselves and count them in
 * `asked`, while the page's clock is moved by hand, mostly in multiples of 3000 ms. The last test
 * leaves the data to the app fixture and has single answers dropped or held back. Routes are set
 * before the app opens, so that no early request slips past them.
 */
import { expect, test } from '../app';

const QUOTES = '**/futures/getData.do';

test('quotes are asked for while they are in sight, and what has changed stands out', async ({ app, page }) => {
  let asked = 0;
  const quote = { code: 'rb', name: '螺纹钢', symbol: 'rb', prevsettlement: 3100, open: 3100, volume: 15000, position: 20001 };
  await page.route(QUOTES, (route) => {
    asked++;
    // The first two replies carry 3069 and later ones 3131, so the second poll brings nothing new
    // and the third does. Against the settlement of 3100 that makes -31, then 31 or 1%. The second
    // product has no trade and must show dashes.
    const returnValue = [{ ...quote, trade: asked > 2 ? 3131 : 3069 }, { ...quote, symbol: 'wr', name: '线材', trade: 0, open: 0 }];
    return asked === 4 ? route.abort() : route.fulfill({ json: { ok: true, returnValue } });
  });
  await app.open();
  const screen = await app.show('FuturePage1');
  const [rebar, wire] = [screen.getByTestId('quote-row').first(), screen.getByTestId('quote-row').last()];
  await expect(rebar).toHaveText('螺纹钢3069-311.5万');
  await expect(wire).toHaveText('线材----1.5万');
  await page.clock.runFor(3000);
  await expect(rebar.getByTestId('new-figure')).toHaveCount(0);
  await page.clock.runFor(3000);
  await expect(rebar.getByTestId('new-figure')).toHaveText(['3131', '31']);

  await screen.getByText('涨跌').click();
  await screen.getByText('成交量').click();
  await expect(rebar).toHaveText('螺纹钢31311%2万');
  await page.clock.runFor(3000);
  // The fourth request is aborted, and the row has to outlive that single miss.
  await expect.poll(() => asked, 'an answer that is missed').toBe(4);
  await expect(rebar).toBeVisible();

  await app.show('FutureMorePage');
  const before = asked;
  // Three polls would fit into 9000 ms, so an unchanged count shows that polling rests while
  // another screen covers the quotes.
  await page.clock.runFor(9000);
  expect(asked, 'covered quotes').toBe(before);
  await app.back();
  await expect.poll(() => asked).toBeGreaterThan(before);
});

test('quotes go with the third poll that is missed, and come back with the next reply', async ({ app, page }) => {
  let asked = 0;
  let line: 'up' | 'down' | 'stalled' = 'up';
  await page.route(QUOTES, async (route) => {
    // The price rises with each request, so a reply that gets through has a figure to highlight.
    // On 'stalled' neither branch below answers, and the request stays open.
    const returnValue = [{ code: 'rb', name: '螺纹钢', trade: 3100 + ++asked }];
    if (line === 'up') await route.fulfill({ json: { ok: true, returnValue } });
    if (line === 'down') await route.abort();
  });
  await app.open();
  const screen = await app.show('FuturePage1');
  const row = screen.getByTestId('quote-row');
  await expect(row).toBeVisible();

  for (const outage of ['down', 'stalled'] as const) {
    await page.clock.runFor(3000);
    await expect(row.getByTestId('new-figure')).not.toHaveCount(0);
    line = outage;
    // Two missed polls take away the highlight but leave the row; the third miss falls into the
    // next 6000 ms and removes it.
    await page.clock.runFor(6000);
    await expect(row.getByTestId('new-figure')).toHaveCount(0);
    await expect(row).toBeVisible();
    await page.clock.runFor(6000);
    await expect(row).toHaveCount(0);
    line = 'up';
    await page.clock.runFor(outage === 'down' ? 3000 : 21000);
    await expect(row).toBeVisible();
  }
});

test('exchanges are chosen by tabs, groups by chips, and both in the grid', async ({ app }) => {
  await app.open();
  await app.nextAnswer('futures/getCategory.do', { drop: true });
  const screen = await app.show('FuturePage1');
  await screen.getByText('点击重新加载').click();
  await expect(screen.getByTestId('quote-row').first()).toBeVisible();
  const answer = await app.holdBack('futures/getData.do');
  await screen.getByRole('tab', { name: '黑色' }).click();
  await expect(screen.getByTestId('loading-view')).toBeVisible();
  await screen.getByRole('tab', { name: '有色' }).click();
  // The answer held since 黑色 was chosen is let go after the move to 有色, and must not fill the
  // list.
  answer();
  await expect(screen.getByTestId('quote-row').first()).toContainText('沪铜');
  await screen.getByRole('tab', { name: '大商所' }).click();
  await expect(screen.getByTestId('quote-row').filter({ visible: true }).first()).toContainText('铁矿石');

  await screen.getByRole('button', { name: '频道管理' }).click();
  const grid = await app.screen('FutureMorePage');
  await grid.getByRole('button', { name: '自选' }).click();
  await screen.getByText('怎样添加？').click();
  await app.screen('QuanPage', { url: '/futures.html' });
});
