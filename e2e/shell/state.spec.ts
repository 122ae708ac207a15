import type { Page } from '@playwright/test';

import { expect, test } from '../app';

// The database's engine takes its time on a busy machine.
test.describe.configure({ timeout: 60_000 });

const user = { corpID: 42, username: '13800000001', name: '小王', roleID: 3, password: 'secret-1' };

const login = (page: Page) => page.evaluate((row) => (window as any).__app.database.saveUsers(row), user);

/** Waits for whatever was written before. */
const storedUser = (page: Page) =>
  page.evaluate(() => (window as any).__app.database.queryUserInfo());

const shownUser = (page: Page) => page.evaluate(() => (window as any).__app?.globals.userInfo);

test('font size, device id and user survive a reload, the password unseen', async ({ app, page }) => {
  await app.open();
  const uuid = await page.evaluate(() => (window as any).__app.globals.uuid);
  expect(uuid).toMatch(/^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$/);
  expect(await shownUser(page)).toBeNull();
  const title = page.getByText('空白页');
  const size = () => title.evaluate((text) => parseFloat(getComputedStyle(text).fontSize));
  await app.show('BlankPage');
  const before = await size();

  await page.evaluate(() =>
    (window as any).__app.storage.save({ key: 'fontSize', data: { size: 6 } }),
  );
  await login(page);
  expect(await storedUser(page)).toMatchObject(user);
  await app.open();

  await expect.poll(() => shownUser(page)).toMatchObject({ corpID: 42, name: '小王', roleID: 3 });
  expect(await storedUser(page)).toMatchObject(user);
  expect(await page.evaluate(() => (window as any).__app.globals.uuid)).toBe(uuid);
  await app.show('BlankPage');
  expect(await size()).toBe(before + 6);
  const kept = await page.evaluate(() => JSON.stringify({ ...localStorage }));
  expect(kept).not.toContain(user.password);
});

test('all tabs show the user who logged in last, in whichever of them', async ({ app, page }) => {
  await app.open();
  await login(page);
  const second = await page.context().newPage();
  await second.goto('/');
  await expect.poll(() => shownUser(second)).toMatchObject({ corpID: 42 });
  const isSame = () => second.evaluate(() => 'mark' in window);
  await second.evaluate(() => Object.assign(window, { mark: true }));

  // The same user with other rights disturbs nobody.
  await page.evaluate((row) => (window as any).__app.database.saveUsers(row), { ...user, roleID: 1 });
  await expect.poll(() => shownUser(second)).toMatchObject({ roleID: 1 });
  expect(await isSame()).toBe(true);
  await page.evaluate((row) => (window as any).__app.database.saveUsers(row), { ...user, corpID: 43 });
  await second.waitForFunction(() => !('mark' in window) && (window as any).__app?.globals.userInfo?.corpID === 43);

  // The tab that is left goes on with the database.
  await page.close();
  await second.evaluate((row) => (window as any).__app.database.saveUsers(row), user);
  expect(await storedUser(second)).toMatchObject(user);
});

test('a damaged database ends in a working app with nobody logged in', async ({ app, page }) => {
  await app.open();
  await login(page);
  expect(await storedUser(page)).toMatchObject(user);
  // The browser keeps the database in files of its own, behind a header of one block.
  await page.goto('/favicon.ico');
  const damage = () =>
    page.evaluate(async () => {
      const root = await navigator.storage.getDirectory();
      const folder: any = await root.getDirectoryHandle('expo-sqlite');
      let damaged = 0;
      for await (const file of folder.values()) {
        if ((await file.getFile()).size <= 4096) continue;
        const writer = await file.createWritable({ keepExistingData: true });
        await writer.write({ type: 'write', position: 4096, data: 'no database '.repeat(500) });
        await writer.close();
        damaged++;
      }
      return damaged;
    });
  await expect(async () => expect(await damage()).toBeGreaterThan(0)).toPass();

  await app.open();
  expect(await storedUser(page)).toBeNull();
  await login(page);
  expect(await storedUser(page)).toMatchObject(user);
  await app.open();
  await expect.poll(() => shownUser(page)).toMatchObject({ corpID: 42 });
});
