import type { Page } from '@playwright/test';

import { type App, expect, furnish, test } from '../app';
import { storeAd, storeNoAd } from './startAd';

const shownUser = (page: Page) => page.evaluate(() => (window as any).__app.globals.userInfo?.username ?? null);

/** Waits for whatever was written before. */
const storedUser = (page: Page) => page.evaluate(() => (window as any).__app.database.queryUserInfo());

for (const hasAd of [true, false]) {
  test.describe(`a restart ${hasAd ? 'with' : 'without'} an ad`, () => {
    test.beforeEach(async ({ app, page, context }) => {
      await furnish(context, 'empty', { userPrivacyConfirmCache: true });
      await (hasAd ? storeAd(app, 'https://ads.example/offer') : storeNoAd(app));
      await app.logIn('member');
      await storedUser(page);
    });

    /** The ad stays for as long as it does by itself. */
    async function restart({ page }: App): Promise<void> {
      await page.reload();
      if (hasAd) await expect(page.getByTestId('start-page')).toBeVisible();
      await page.waitForFunction(() => '__app' in window);
    }

    test('starts the push service, whose messages open', async ({ app }) => {
      await restart(app);
      await expect.poll(() => app.callsOf('init')).toHaveLength(1);
      await app.emit('JPushNotification', { extras: { linkurl: 'news/300501' } });
      await app.screen('NewsContentPage2', { data: { id: '300501' } });
    });

    test('asks for a code when another phone has taken the account', async ({ app, page, context }) => {
      await context.clearCookies();
      await page.route('**/mobile/login.do', (route) => route.fulfill({ json: { ok: false, code: -2 } }));
      await restart(app);
      await app.screen('UserLoginPage', { code: -2 });
      expect(await shownUser(page)).toBeNull();
    });

    test('leads from the notice of a membership that runs out to its renewal', async ({ app, page, context }) => {
      await context.clearCookies();
      await page.route('**/mobile/login.do', async (route) => {
        const response = await route.fetch();
        const json = await response.json();
        json.returnValue.recharge = '您的会员即将到期';
        await route.fulfill({ response, json });
      });
      await restart(app);
      await page.getByText('去续费').click();
      await app.screen('PurchasePage');
    });
  });
}

test.describe('the stored user', () => {
  test.beforeEach(({ app }) => storeNoAd(app));

  test('outlives a reload that comes before the database has opened', async ({ app, page, context }) => {
    await context.route('**/*.wasm', () => {});
    await app.open();
    const { sms } = await app.logIn('member');
    await page.goto('about:blank');
    await context.unrouteAll();
    await app.open();
    expect(await shownUser(page)).toBe(sms);
  });

  test('is there while the file of the database is held, and afterwards', async ({ app, page, context }) => {
    const { sms, key } = await app.logIn('member');
    await storedUser(page);
    await page.goto('about:blank');
    const holder = await context.newPage();
    await holder.route('/blank', (route) => route.fulfill({ contentType: 'text/html', body: '<p>' }));
    await holder.goto('/blank');
    await expect(async () => expect(await holder.evaluate(holdDatabaseFiles)).toBeGreaterThan(0)).toPass();

    await app.open();
    expect(await storedUser(page)).toMatchObject({ username: sms, password: key });
    expect(await shownUser(page)).toBe(sms);
    await holder.close();
    await app.open();
    expect(await shownUser(page)).toBe(sms);
  });

  test('stays away after a logout that the tab with the database never heard of', async ({ app, page, context }) => {
    const { sms } = await app.logIn('member');
    await storedUser(page);
    const second = await context.newPage();
    await second.goto('/');
    await second.waitForFunction((name) => (window as any).__app?.globals.userInfo?.username === name, sms);
    await second.evaluate(() => {
      BroadcastChannel.prototype.postMessage = () => {};
      void (window as any).__app.tools.logout();
    });
    await second.close();

    await app.open();
    expect(await shownUser(page)).toBeNull();
    expect(await storedUser(page)).toBeNull();
  });
});

/** As the worker of a page that is just closing does; resolves to the number of files. */
async function holdDatabaseFiles(): Promise<number> {
  const folder: any = await (await navigator.storage.getDirectory()).getDirectoryHandle('expo-sqlite');
  const files: unknown[] = [];
  for await (const file of folder.values()) files.push(file);
  const script = `onmessage = ({ data }) => Promise.all(data.map((file) => file.createSyncAccessHandle()))
    .then((held) => postMessage((self.held = held).length), () => (postMessage(0), close()))`;
  const worker = new Worker(URL.createObjectURL(new Blob([script])));
  Object.assign(window, { worker });
  worker.postMessage(files);
  return new Promise((resolve) => (worker.onmessage = ({ data }) => resolve(data)));
}
