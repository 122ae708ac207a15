import type { Locator, Page } from '@playwright/test';

import { expect, test } from '../app';
import { confirm } from '../controls';
import { middleOf, touchscreen } from '../touch';

test.use({ as: 'member', home: 'usual' });

const own = (page: Page) => page.getByTestId('own-channels').getByRole('button');
const tabs = (page: Page) => page.getByRole('tab').filter({ visible: true });
const names = (rows: Locator) => rows.evaluateAll((nodes) => nodes.map((node) => node.textContent));

/** The cards from the top down; they keep their places in the page while they are dragged. */
const cards = (page: Page) =>
  page
    .getByTestId('sorted-channel')
    .evaluateAll((nodes) =>
      nodes
        .map((node) => ({ text: node.textContent, y: node.getBoundingClientRect().y }))
        .sort((one, other) => one.y - other.y)
        .map(({ text }) => text),
    );

async function dragWithFinger(page: Page, name: string, distance: number): Promise<void> {
  const touch = await touchscreen(page);
  const { x, y } = await middleOf(page.getByTestId('sorted-channel').filter({ hasText: name }));
  await touch('touchStart', { x, y });
  await page.clock.runFor(400);
  for (let step = 1; step <= 8; step++) await touch('touchMove', { x, y: y + (distance * step) / 8 });
  await touch('touchEnd');
}

async function dragWithMouse(page: Page, name: string, distance: number): Promise<void> {
  const { x, y } = await middleOf(page.getByTestId('sorted-channel').filter({ hasText: name }));
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x, y + distance, { steps: 8 });
  await page.mouse.up();
}

test('channels are dragged into order, and the tabs follow', async ({ app, page }) => {
  await app.open();
  await page.getByLabel('频道管理').click();
  const manager = await app.screen('NavMorePage');
  await expect(own(page).first()).toHaveText('废钢');
  await expect(page.getByRole('button', { name: '点击续费' })).toBeVisible();
  await manager.getByRole('button', { name: '排序' }).click();
  const sorter = await app.screen('NavSubscribePage');
  await expect(sorter.getByTestId('sorted-channel').first()).toBeVisible();
  const [first, second, third] = await cards(page);
  await dragWithFinger(page, first!, 130);
  await expect.poll(() => cards(page)).toEqual(expect.arrayContaining([first]));
  await expect.poll(async () => (await cards(page)).slice(0, 3)).toEqual([second, third, first]);
  await dragWithMouse(page, third!, -70);
  await expect.poll(async () => (await cards(page)).slice(0, 3)).toEqual([third, second, first]);

  const saved = page.waitForResponse((response) => response.url().endsWith('corp/updateMobile.do'));
  await sorter.getByTestId('navigator-back').click();
  await saved;
  await expect.poll(async () => (await names(own(page))).slice(0, 3)).toEqual([third, second, first]);
  await manager.getByTestId('navigator-back').click();
  await app.screen('HomePage');
  await expect.poll(async () => (await names(tabs(page))).slice(2, 3)).toEqual([third]);
});

test('an order that the server refuses stays in sight, to be saved again', async ({ app, page }) => {
  await app.open();
  const markets = await app.showTab('SpotPage');
  await markets.getByRole('button', { name: '频道管理' }).click();
  const manager = await app.screen('NavMorePage');
  await manager.getByRole('button', { name: '排序' }).click();
  const sorter = await app.screen('NavSubscribePage');
  await expect(sorter.getByTestId('sorted-channel').first()).toBeVisible();
  const [first, ...others] = await cards(page);
  const order = [...others.slice(0, 3), first];
  await dragWithFinger(page, first!, 190);
  await app.nextAnswer('corp/updateMobile.do', { code: 0, message: '系统繁忙' });
  await sorter.getByTestId('navigator-back').click();
  await confirm(page, '系统繁忙');
  await expect.poll(async () => (await names(own(page))).slice(0, 4)).toEqual(order);
  await page.getByRole('button', { name: /没有保存成功/ }).click();
  await expect(page.getByText(/没有保存成功/)).toHaveCount(0);

  // A tap goes to the channel on the tab that opened the manager, which shows the new order.
  await own(page).filter({ hasText: '废纸' }).click();
  await app.screen('SpotPage');
  await expect(page.getByRole('tab', { name: '废纸' }).filter({ visible: true })).toHaveAttribute('aria-selected', 'true');
  await expect.poll(async () => (await names(tabs(page)))[0]).toBe(order[0]);
});

test('channels that come damaged are offered again', async ({ app, page }) => {
  await app.open();
  await app.nextAnswer('index/navigation.do', { body: { ok: true, returnValue: {} } });
  await app.show('NavMorePage', { type: 'home' });
  await page.getByText('点击重新加载').click();
  await expect(own(page).first()).toHaveText('废钢');
});

test('the home tab keeps the channel that a link led to, though another screen opens at once', async ({ app, page }) => {
  await app.open();
  const home = await app.screen('HomePage');
  await app.emit('__VERARODA_MODULES_RELOAD_NOTIFICATION__', 100);
  await app.show('SettingPage');
  // By now the browser has told that the pages have come to rest.
  await page.clock.runFor(500);
  await app.back();
  await app.screen('HomePage');
  await expect(home.getByRole('tab', { selected: true }).first()).toHaveText('泽沃号');
});
