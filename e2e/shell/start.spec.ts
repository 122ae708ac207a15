import type { Page } from '@playwright/test';

import { expect, furnish, test } from '../app';
import { storeAd } from './startAd';

test('a first start shows the tabs at once, also without a data server', async ({ app, page }) => {
  await page.route('**/data2/**', (route) => route.abort());
  await app.open();
  await expect(page.getByRole('tab', { name: '首页' })).toBeVisible();
  await expect(page.getByTestId('start-page')).toHaveCount(0);
});

test('a damaged record of an ad does not keep the app from starting', async ({ app, page }) => {
  await page.addInitScript(() => {
    localStorage.setItem('@id/adKey/a', JSON.stringify({ id: 'a', data: 'null', order: 1 }));
  });
  await app.open();
  await expect(page.getByTestId('start-page')).toHaveCount(0);
});

for (const [moment, script] of [
  ['any script has run', 'index'],
  ['the app has loaded', 'MainView'],
]) {
  async function tapEarly(page: Page, name: string): Promise<void> {
    let load = () => {};
    const tapped = new Promise<void>((resolve) => (load = resolve));
    await page.route(`**/${script}-*.js`, async (route) => {
      await tapped;
      await route.continue();
    });
    await page.goto('/', { waitUntil: 'commit' });
    await page.getByRole('tab', { name }).click();
    load();
  }

  test(`a tab chosen before ${moment} is the first to open`, async ({ app, page, context }) => {
    await furnish(context, 'empty', { userPrivacyConfirmCache: true });
    await tapEarly(page, '行情');
    await app.screen('SpotPage');
    await expect(page.getByRole('tab', { name: '行情' })).toHaveAttribute('aria-selected', 'true');
  });

  test(`a tab chosen before ${moment} does not skip the question for consent`, async ({ app, page }) => {
    await tapEarly(page, '处置');
    await expect(page.getByTestId('privacy-notice')).toBeVisible();
    await app.screen('HomePage');
    expect(await app.nativeCalls()).toEqual([]);
  });
}

for (const script of ['index', '__start']) {
  test(`code of ${script} that could not be loaded comes with another try`, async ({ page }) => {
    await page.route(`**/${script}-*.js`, (route) => route.abort(), { times: 1 });
    await page.goto('/');
    await page.getByText('加载失败,点击重新加载').click();
    await expect(page.getByTestId('home-search')).toBeVisible();
  });
}

test('a screen that a newer build has taken from an open page comes with another try', async ({ app, page }) => {
  await app.open();
  await page.route('**/VipPage-*.js', (route) => route.fulfill({ status: 404 }));
  await page.getByRole('tab', { name: '报告' }).click();
  const again = page.getByText('加载失败,点击重新加载');
  await expect(again).toBeVisible();
  const newPage = page.waitForEvent('load');
  await again.click();
  await newPage;
});

test('a screen whose script is cut off twice comes with the third try, in the same page', async ({ app, page }) => {
  await app.open();
  let renewals = 0;
  page.on('request', (request) => request.isNavigationRequest() && request.frame() === page.mainFrame() && renewals++);
  await page.route('**/VipPage-*.js', (route) => route.abort());
  await page.getByRole('tab', { name: '报告' }).click();
  const again = page.getByText('加载失败,点击重新加载');
  await again.click();
  await expect(again).toBeVisible();
  await page.unroute('**/VipPage-*.js');
  await again.click();
  await app.screen('VipPage');
  expect(renewals).toBe(0);
});

test('the script of a tapped screen comes before pictures that still load', async ({ app, page }) => {
  await app.open();
  const session = await page.context().newCDPSession(page);
  await session.send('Network.enable');
  const priority = new Promise((resolve) =>
    session.on('Network.requestWillBeSent', ({ request }) => {
      if (request.url.includes('/VipPage-')) resolve(request.initialPriority);
    }),
  );
  await page.getByRole('tab', { name: '报告' }).click();
  expect(await priority).toBe('High');
});

test('a page that has come by half shows no tabs yet: an ad may be first', async ({ page }) => {
  await page.route('/', async (route) => {
    const response = await route.fetch();
    const [half] = (await response.text()).split(/<div[^>]*data-testid="tab-VipPage"/);
    await route.fulfill({ response, body: half });
  });
  await page.goto('/');
  await expect(page.getByTestId('tab-SpotPage')).toBeAttached();
  await expect(page.getByTestId('tab-SpotPage')).toBeHidden();
});

test('a stored ad with a link stays until it is skipped', async ({ app, page }) => {
  await storeAd(app, 'https://ads.example/offer');
  await page.reload();
  await page.getByText('跳过广告').click();
  await expect(page.getByTestId('start-page')).toHaveCount(0);
  await expect(page.getByRole('tab', { name: '首页' })).toBeVisible();
});

test('an ad without a link closes by itself', async ({ app, page }) => {
  await storeAd(app, '');
  await page.reload();
  await expect(page.getByTestId('start-page')).toBeVisible();
  await expect(page.getByText('跳过广告')).toHaveCount(0);
  await page.waitForFunction(() => (window as any).__app);
  await app.push('UserLoginPage');
  await expect(page.getByTestId('start-page')).toHaveCount(0, { timeout: 4000 });
  await app.screen('UserLoginPage');
});

test('the link of a tapped ad opens over the home tab', async ({ app, page }) => {
  await storeAd(app, '/data2/mall/index.do');
  await page.reload();
  // The ad stays for a moment only, less than a busy machine may take for a click.
  await page.waitForFunction(() => {
    const ad = document.querySelector<HTMLElement>('[data-testid="start-page"] > *');
    ad?.click();
    return ad;
  });
  await app.screen('QuanPage');
});

test('a second start finds its scripts stored', async ({ page }) => {
  // This page has no hooks, as that of users.
  await page.goto('/index.html');
  await page.evaluate(() => navigator.serviceWorker.ready);
  await page.route('**/_expo/static/js/**', (route) => route.abort());
  await page.reload();
  await expect(page.getByTestId('home-search')).toBeVisible();
});
