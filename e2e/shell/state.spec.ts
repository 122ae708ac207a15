import type { Page } from '@playwright/test';

import { expect, test } from '../app';

// The database's engine takes its time on a busy machine.
test.describe.configure({ timeout: 60_000 });

const user = { corpID: 42, username: '13800000001', name: '小王', roleID: 3, password: 'secret-1' };

const login = (page: Page) => page.evaluate((row) => (window as any).__app.database.saveUsers(row), user);

/** Waits for whatever was written before. */
const storedUser = (page: Page) =>
  page.evaluate(() => (window as any).__app.database.queryUserInfo());

const shownUser = (page: Page) => page.evaluate(() => (window as any).__app.globals.userInfo);

test('font size, device id and user survive a reload, the password does not', async ({ app, page }) => {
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
  expect(await storedUser(page)).toMatchObject({ corpID: 42, password: '' });
  expect(await page.evaluate(() => (window as any).__app.globals.uuid)).toBe(uuid);
  await app.show('BlankPage');
  expect(await size()).toBe(before + 6);
  const kept = await page.evaluate(() => JSON.stringify({ ...localStorage }));
  expect(kept).not.toContain(user.password);
});

test('a second tab works without the database that the first one holds', async ({ app, page }) => {
  await app.open();
  await login(page);
  expect(await storedUser(page)).toMatchObject(user);
  const second = await page.context().newPage();
  await second.goto('/');
  await second.waitForFunction(() => '__app' in window);
  expect(await storedUser(second)).toBeNull();
  await login(second);
  expect(await storedUser(second)).toMatchObject({ corpID: 42 });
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
