import type { Page } from '@playwright/test';

import { type App, expect, test } from '../app';
import { button, confirm, frame } from '../controls';

const alert = (page: Page) => page.getByRole('alertdialog');
const rows = (page: Page) => page.getByRole('checkbox');

/** The titles of what the account has saved, as the server lists it. */
async function savedTitles(app: App, action: string): Promise<string[]> {
  const pages = await Promise.all([1, 2, 3].map((page) => app.post(action, { page, pageSize: 20 })));
  return pages.flatMap(({ result }) => (Array.isArray(result) ? result : [])).map(({ title }) => title);
}

const scrollDown = (page: Page) =>
  page.evaluate(() => {
    for (const box of document.querySelectorAll('div')) {
      if (box.scrollHeight > box.clientHeight + 100) box.scrollTop = box.scrollHeight;
    }
  });

test('favourites: a deletion amid the pages leaves all others in the list', async ({ app, page }) => {
  await app.open();
  await app.logIn();
  const favourites = await app.show('QuanFavoritePage');
  const before = await savedTitles(app, 'business/queryCorpFavorite.do');
  expect(before.length).toBeGreaterThan(30);
  await favourites.getByText('编辑', { exact: true }).click();
  await button(favourites, '删除').click();
  await expect(alert(page)).toHaveCount(0);
  await rows(page).nth(0).click();
  await rows(page).nth(2).click();
  await button(favourites, '删除').click();
  await expect(alert(page)).toContainText('确定要删除这『2条』收藏记录吗？');
  await app.nextAnswer('business/deleteFavorites.do', { code: 500, message: '服务器繁忙' });
  await alert(page).getByRole('button', { name: '删除' }).click();
  await confirm(page, '服务器繁忙');
  await expect(rows(page).nth(0)).toBeChecked();
  await button(favourites, '删除').click();
  await alert(page).getByRole('button', { name: '删除' }).click();
  await expect(page.getByText('删除成功')).toBeVisible();

  const rest = before.filter((_title, index) => index !== 0 && index !== 2);
  const shown = new Set<string>();
  await expect
    .poll(async () => {
      for (const text of await rows(page).allInnerTexts()) shown.add(text.split('\n')[0]);
      await scrollDown(page);
      return shown.size;
    })
    .toBe(new Set(rest).size);
  expect([...shown].sort()).toEqual([...new Set(rest)].sort());
  await expect(page.getByText('所有数据已加载完毕')).toBeVisible();

  await button(page, '全选').click();
  await button(favourites, '删除').click();
  await expect(alert(page)).toContainText(`『${rest.length}条』`);
  await alert(page).getByRole('button', { name: '删除' }).click();
  await expect(rows(page)).toHaveCount(0);
  await expect(page.getByText('完成', { exact: true })).toHaveCount(0);
});

test('a favourite opens, a paid article with its own screen; one that is gone can only be deleted', async ({
  app,
  page,
}) => {
  const row = (generalID: number, title: string, more = {}) => ({
    favoriteID: generalID,
    generalID,
    favoriteType: 9,
    title,
    updateTime: '2025-05-28 16:05:33',
    ...more,
  });
  const list = [
    row(300501, '指南'),
    row(380001, '付费文章'),
    row(7, '', { title: null }),
    row(66, '下架货源', { favoriteType: 6, status: 0 }),
  ];
  await app.open();
  await app.logIn();
  await app.nextAnswer('business/queryCorpFavorite.do', {
    body: { ok: true, code: 0, message: '', returnValue: list },
  });
  await app.show('QuanFavoritePage');
  for (const [title, name, id] of [
    ['指南', 'NewsContentPage2', 300501],
    ['付费文章', 'VipNewsContentPage', 380001],
  ] as const) {
    await button(page, `${title} [其他] 2025-05-28 16:05`).click();
    await app.screen(name, { data: { title, id } });
    await app.back();
  }
  await button(page, '下架货源 [货源] 2025-05-28 16:05 已下架').click();
  await confirm(page, '该货源已下架,是否删除');
  await expect(page.getByText('下架货源')).toHaveCount(0);
  await expect(page.getByText('指南')).toBeVisible();
});

test('history: an article that was read stands on top and opens again', async ({ app, page }) => {
  await app.open();
  await app.logIn();
  const article = await app.show('NewsContentPage2', { data: { id: 300501 } });
  const title = await frame(article).locator('.title').innerText();
  await app.back();
  const history = await app.show('QuanHistoryPag', {});
  const first = history.getByRole('button', { name: /\d{4}-\d\d-\d\d \d\d:\d\d$/ }).first();
  await expect(first).toContainText(title);
  await first.click();
  await app.screen('NewsContentPage2', { data: { title, id: 300501 } });
});

test('a first page that fails can be asked for again', async ({ app, page }) => {
  await app.open();
  await app.logIn();
  await app.nextAnswer('business/history.do', { drop: true });
  await app.show('QuanHistoryPag', {});
  await page.getByText('点击重新加载').click();
  await expect(page.getByText('编辑', { exact: true })).toBeVisible();
});

test('inbox: rows open by their type, turn grey once read, and can be removed', async ({ app, page }) => {
  await app.open();
  await app.logIn();
  const messages = ['news', 'sms', 'sell'].map((type, index) => ({
    id: 300501 + index,
    type,
    text: `消息${type}`,
    time: '10:00',
  }));
  await app.nextAnswer('index/inboxQueryData.do', { body: { ok: true, code: 0, message: '', returnValue: messages } });
  await app.show('InboxPage');
  await page.getByText('消息news').click();
  await app.screen('NewsContentPage2', { data: { id: 300501 } });
  await app.back();
  await expect(page.getByText('消息news')).toHaveCSS('color', 'rgb(157, 161, 162)');
  await page.getByText('消息sms').click();
  expect(await app.routeNames()).toEqual(['Tab', 'InboxPage']);

  await app.nextAnswer('index/deletePushMessageIOS.do', { code: 500, message: '服务器繁忙' });
  const remove = page.getByRole('button', { name: '不再显示' }).first();
  await remove.click();
  await button(page, '确定').click();
  await expect(page.getByText('消息news')).toBeVisible();
  await remove.click();
  await expect(page.getByText('消息news')).toHaveCount(0);
  await expect(page.getByText('消息sell')).toBeVisible();
});
