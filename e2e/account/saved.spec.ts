import type { Page } from '@playwright/test';

import { type App, expect, test } from '../app';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();
const alert = (page: Page) => page.getByRole('alertdialog');
const rows = (page: Page) => page.getByRole('checkbox');

const top = (page: Page) =>
  page.evaluate(() => {
    const { name, params } = (window as any).__app.routes().at(-1);
    return { name, data: JSON.parse(JSON.stringify(params?.data ?? null)) };
  });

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

async function open(app: App, route: string): Promise<void> {
  await app.open();
  await app.logIn();
  await app.push(route);
  await expect(button(app.page, '编辑').or(app.page.getByText('编辑', { exact: true }))).toBeVisible();
}

const edit = (page: Page) => page.getByText('编辑', { exact: true }).click();

test('favourites: a deletion amid the pages leaves all others in the list', async ({ app, page }) => {
  await open(app, 'QuanFavoritePage');
  const before = await savedTitles(app, 'business/queryCorpFavorite.do');
  expect(before.length).toBeGreaterThan(30);
  await edit(page);
  await button(page, '删除').click();
  await expect(alert(page)).toHaveCount(0);
  await rows(page).nth(0).click();
  await rows(page).nth(2).click();
  await button(page, '删除').click();
  await expect(alert(page)).toContainText('确定要删除这『2条』收藏记录吗？');
  await app.nextAnswer('business/deleteFavorites.do', { code: 500, message: '服务器繁忙' });
  await alert(page).getByRole('button', { name: '删除' }).click();
  await expect(alert(page)).toContainText('服务器繁忙');
  await button(page, '确定').click();
  await expect(rows(page).nth(0)).toBeChecked();
  await button(page, '删除').click();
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
  await button(page, '删除').click();
  await expect(alert(page)).toContainText(`『${rest.length}条』`);
  await alert(page).getByRole('button', { name: '删除' }).click();
  await expect(rows(page)).toHaveCount(0);
  await expect(page.getByText('完成', { exact: true })).toHaveCount(0);
});

test('favourites open by their kind; one that is gone can only be deleted', async ({ app, page }) => {
  const row = (favoriteType: number, title: string, more = {}) => ({
    favoriteID: favoriteType,
    generalID: 100 + favoriteType,
    favoriteType,
    title,
    updateTime: '2025-05-28 16:05:33',
    ...more,
  });
  await app.open();
  await app.logIn();
  const list = [row(1, '供应'), row(2, '求购'), row(3, '资产'), row(4, '有色'), row(6, '货源'), row(9, '文章', { generalID: 300501 }), row(7, '付费'),
    row(8, '无题', { title: null })];
  const gone = row(6, '下架货源', { favoriteID: 66, status: 0 });
  await app.nextAnswer('business/queryCorpFavorite.do', {
    body: { ok: true, code: 0, message: '', returnValue: [...list, gone] },
  });
  await app.push('QuanFavoritePage');
  const screens: [title: string, name: string, data: object][] = [
    ['供应 [供应]', 'QuanDetailPage', { id: 101, type: 'sell' }],
    ['求购 [求购]', 'QuanDetailPage', { id: 102, type: 'buy' }],
    ['资产 [资产处置]', 'AuctionDetailPage', { id: 103, type: 'new' }],
    ['有色 [废有色资源]', 'AuctionDetailPage', { id: 104, type: 'fyszy' }],
    ['货源 [货源]', 'ResourceDetailPage', { id: 106, type: 'other' }],
    ['文章 [其他]', 'NewsContentPage2', { data: { title: '文章', id: 300501 } }],
  ];
  for (const [title, name, data] of screens) {
    await button(page, new RegExp(`^${title.replace(/[[\]]/g, '\\$&')} 2025-05-28 16:05$`)).click();
    await expect.poll(() => top(page)).toEqual({ name, data });
    await app.back();
  }
  await app.nextAnswer('articlePayment/articleIsPay.do', {
    body: { ok: true, code: 0, message: '', returnValue: { isVIP: true } },
  });
  await button(page, /^付费/).click();
  await expect.poll(() => top(page)).toEqual({ name: 'VipNewsContentPage', data: { data: { title: '付费', id: 107 } } });
  await app.back();

  await button(page, /^下架货源.*已下架$/).click();
  await expect(alert(page)).toContainText('该货源已下架,是否删除');
  await button(page, '确定').click();
  await expect(page.getByText('下架货源')).toHaveCount(0);
  await expect(page.getByText('资产', { exact: true })).toBeVisible();
});

test('history: an article that was read stands on top and opens again', async ({ app, page }) => {
  await app.open();
  await app.logIn();
  await app.push('NewsContentPage2', { data: { id: 300501 } });
  const frame = page.frameLocator('iframe').last();
  const title = await frame.locator('.title').innerText();
  await app.back();
  await app.push('QuanHistoryPag', {});
  const first = page.getByRole('button', { name: /\d{4}-\d\d-\d\d \d\d:\d\d$/ }).first();
  await expect(first).toContainText(title);
  await first.click();
  await expect.poll(() => top(page)).toEqual({ name: 'NewsContentPage2', data: { data: { title, id: 300501 } } });
});

test('a first page that fails can be asked for again', async ({ app, page }) => {
  await app.open();
  await app.logIn();
  await app.nextAnswer('business/history.do', { drop: true });
  await app.push('QuanHistoryPag', {});
  await page.getByText('点击重新加载').click();
  await expect(page.getByText('编辑', { exact: true })).toBeVisible();
});

test('inbox: rows open by their type, turn grey once read, and can be removed', async ({ app, page }) => {
  await app.open();
  await app.logIn();
  const types = ['news', 'zvhNew', 'zichan', 'sell', 'dis_auction', 'dis_dispose', 'sms'];
  const messages = types.map((type, index) => ({ id: 300501 + index, type, text: `消息${type}`, time: '10:00' }));
  await app.nextAnswer('index/inboxQueryData.do', { body: { ok: true, code: 0, message: '', returnValue: messages } });
  await app.push('InboxPage');
  const screens: [type: string, name: string, data: object][] = [
    ['zvhNew', 'NewsContentPage', { data: { id: 300502 }, isFromBusiness: 'zelvo' }],
    ['zichan', 'AuctionDetailPage', { id: 300503 }],
    ['sell', 'ResourceDetailPage', { id: 300504 }],
    ['dis_auction', 'AuctionDetailPages2', { id: 300505, type: 'auction' }],
    ['dis_dispose', 'AuctionDetailPages', { id: 300506, type: 'dispose' }],
    ['news', 'NewsContentPage2', { data: { id: 300501 } }],
  ];
  for (const [type, name, data] of screens) {
    await page.getByText(`消息${type}`).click();
    await expect.poll(() => top(page)).toEqual({ name, data });
    await app.back();
    await expect.poll(() => app.routeNames()).toEqual(['Tab', 'InboxPage']);
  }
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
