import type { Page } from '@playwright/test';

import { type AccountKind, type App, expect, test } from '../app';
import { frame, tapButton, tapLink } from './articlePage';

const STORY = 340_003;
const POLICY = { id: 350_001, categoryID: 31, channelID: 3 };

const part = (page: Page, name: string) => frame(page).locator(`[data-part=${name}]`);

async function openStory(app: App, like?: AccountKind, data: object = { id: STORY }): Promise<void> {
  await app.open();
  if (like) await app.logIn(like);
  await app.push('NewsContentPage', { data, isFromBusiness: 'zelvo' });
  await expect(frame(app.page).getByRole('heading', { level: 1 })).toContainText('手把手教你看懂钢厂扣杂');
}

test('an author is followed and praised, and both can be taken back', async ({ app, page }) => {
  await openStory(app, 'author');
  const praises = part(page, 'reactions').getByRole('link').first();
  const before = Number(await praises.innerText());
  await tapLink(page, '关注');
  await expect(page.getByText('操作成功')).toBeVisible();
  await tapButton(page, '确定');
  await praises.click();
  await expect(praises).toHaveText(String(before + 1));

  await app.back();
  await app.push('NewsContentPage', { data: { id: STORY }, isFromBusiness: 'zelvo' });
  await expect(praises).toHaveText(String(before + 1));
  await tapLink(page, '已关注');
  await page.getByText('是否取消关注?').waitFor();
  await tapButton(page, '是的');
  await tapButton(page, '确定');
  await expect(frame(page).getByRole('link', { name: '关注', exact: true })).toBeVisible();
  await praises.click();
  await tapButton(page, '是的');
  await expect(praises).toHaveText(String(before));
});

test('whoever has no account of their own is offered one, and visitors log in first', async ({ app, page }) => {
  await openStory(app);
  await tapLink(page, '关注');
  await expect.poll(() => app.top()).toMatchObject({ name: 'UserLoginPage' });
  await app.back();
  await app.logIn('member');
  await tapLink(page, '关注');
  await expect(page.getByText('您尚未开通泽沃号,是否需要开通?')).toBeVisible();
  await tapButton(page, '开通');
  await expect.poll(() => app.top()).toEqual({ name: 'MyZelvoIndexPage', data: {} });
});

test('readers discuss an article, keep it and share it', async ({ app, page }) => {
  await openStory(app, 'member');
  const count = page.getByRole('button', { name: '评论', exact: true });
  const before = Number(await count.innerText());
  await page.getByPlaceholder('想说两句').fill('扣杂说得很清楚');
  await tapButton(page, '发送');
  await expect(page.getByText('评论成功!')).toBeVisible();
  await expect(count).toHaveText(String(before + 1));
  const own = part(page, 'comments').locator('.comment', { hasText: '扣杂说得很清楚' });
  await own.getByRole('link', { name: '回复' }).click();
  await page.getByPlaceholder('回复陈国强:').fill('补充一句');
  await tapButton(page, '回复');
  await expect(own.locator('.reply')).toContainText('陈国强 回复 陈国强 : 补充一句');

  await tapButton(page, '收藏');
  await expect(page.getByText('收藏成功')).toBeVisible();
  await expect(page.getByRole('button', { name: '取消收藏' })).toBeVisible();
  await tapButton(page, '分享文章');
  const [[title, , address, thumbnail]] = (await app.callsOf('shareWithTitle')) as string[][];
  expect([title, address, thumbnail]).toEqual([
    expect.stringContaining('扣杂'),
    expect.stringMatching(new RegExp(`share\\.do\\?id=${STORY}&f=\\d+$`)),
    expect.stringContaining('logo/2'),
  ]);
  await page.goto(address);
  await expect(page.getByText('手把手教你看懂钢厂扣杂')).toBeVisible();
});

test('an article leads to its author, to all comments and to more to read', async ({ app, page }) => {
  await openStory(app);
  await frame(page).locator('.author b a').click();
  await expect.poll(() => app.top()).toEqual({ name: 'MyZelvoIndexPage', data: { corpID: '30008' } });
  await app.back();
  await part(page, 'content').locator('img').first().click();
  await expect.poll(() => app.top()).toMatchObject({ name: 'ImageGalleryPage' });
  await app.back();
  const next = part(page, 'recommended').getByRole('link').first();
  const title = await next.innerText();
  await next.click();
  await expect(frame(page).getByRole('heading', { level: 1 })).toHaveText(title);
});

test('a policy shows others beside it, and is marked among the policies', async ({ app, page }) => {
  await app.open();
  await app.push('NewsContentPage', { policyData: { ...POLICY, hasRight: false } });
  await expect(part(page, 'header')).toContainText('北京：');
  await expect(page.getByPlaceholder('想说两句')).toHaveCount(0);
  await part(page, 'policies').getByRole('link').first().click();
  await expect(part(page, 'header')).toContainText('天津：');
  const marks = () => page.evaluate(() => (window as any).__app.storage.getIdsForKey('policy'));
  await expect.poll(marks).toEqual([POLICY.id, POLICY.id + 1]);
});

test('related reading opens one by one and as a list', async ({ app, page }) => {
  await app.open();
  await app.push('NewsContentPage', { data: { id: 300_302 } });
  await part(page, 'related').getByRole('link', { name: '更多 >' }).click();
  await page.getByText('废钢周评').first().click();
  await expect.poll(() => app.top()).toMatchObject({ name: 'NewsContentPage2', data: { data: { hasRight: true } } });
  await app.back(2);
  await part(page, 'related').locator('.item').first().click();
  await expect.poll(() => app.routeNames()).toEqual(['Tab', 'NewsContentPage', 'NewsContentPage']);
});

test('says what stands in the way of an article', async ({ app, page }) => {
  await app.open();
  await app.push('NewsContentPage', { data: { id: 300_302, hasRight: false } });
  await expect(page.getByText('您无权限查看此文章')).toBeVisible();
  await expect(page.getByRole('button', { name: '收藏' })).toBeVisible();
  expect(await page.evaluate(() => (window as any).__app.storage.getIdsForKey('news'))).toEqual([]);
  await app.back();

  await app.nextAnswer('news/getNews.do', { body: { ok: true, returnValue: { title: '空', isComment: true, generalID: 1 } } });
  await app.push('NewsContentPage', { data: { id: 300_302 } });
  await expect(page.getByText('此文章不存在或已被删除')).toBeVisible();
  await expect(page.getByRole('button', { name: '收藏' })).toHaveCount(0);
  await app.back();

  await app.nextAnswer('news/getNews.do', { drop: true });
  await app.push('NewsContentPage', { data: { id: 300_302 } });
  await page.getByText('点击重新加载').click();
  await expect(part(page, 'header')).toContainText('破碎料');
});
