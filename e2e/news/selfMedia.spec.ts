import type { Locator } from '@playwright/test';

import { type AccountKind, type App, expect, test } from '../app';
import { button, frame, link, type View } from '../controls';
import { passLogin } from '../phone';

const STORY = 340_003;
const POLICY = { id: 390_001, categoryID: 31, channelID: 3 };

const part = (view: View, name: string) => frame(view).locator(`[data-part=${name}]`);

async function openStory(app: App, like?: AccountKind, data: object = { id: STORY }): Promise<Locator> {
  await app.open();
  if (like) await app.logIn(like);
  const article = await app.show('NewsContentPage', { data, isFromBusiness: 'zelvo' });
  await expect(frame(article).getByRole('heading', { level: 1 })).toContainText('手把手教你看懂钢厂扣杂');
  return article;
}

test('an author is followed and praised, and both can be taken back', async ({ app, page }) => {
  await openStory(app, 'author');
  const praises = part(page, 'reactions').getByRole('link').first();
  const before = Number(await praises.innerText());
  await link(page, '关注').click();
  await expect(page.getByText('操作成功')).toBeVisible();
  await button(page, '确定').click();
  await praises.click();
  await expect(praises).toHaveText(String(before + 1));

  await app.back();
  await app.show('NewsContentPage', { data: { id: STORY }, isFromBusiness: 'zelvo' });
  await expect(praises).toHaveText(String(before + 1));
  await link(page, '已关注').click();
  await page.getByText('是否取消关注?').waitFor();
  await button(page, '是的').click();
  await button(page, '确定').click();
  await expect(link(page, '关注')).toBeVisible();
  await praises.click();
  await button(page, '是的').click();
  await expect(praises).toHaveText(String(before));
});

test('a praise whose answer got lost is not taken back by the next tap', async ({ app, page }) => {
  // The test before counts the praises of its own article at the same time.
  const other = { data: { id: STORY + 1 }, isFromBusiness: 'zelvo' };
  await app.open();
  await app.logIn('author');
  await app.show('NewsContentPage', other);
  const praises = part(page, 'reactions').getByRole('link').first();
  const before = Number(await praises.innerText());
  await app.nextAnswer('business/savePraise.do', { loses: true });
  await praises.click();
  await button(page, '确定').click();
  await praises.click();
  await expect(praises).toHaveText(String(before + 1));
  await app.back();
  await app.show('NewsContentPage', other);
  await expect(praises).toHaveText(String(before + 1));
});

test('a visitor who follows goes on after the login, and without an account of their own is offered one', async ({ app, page }) => {
  await openStory(app);
  await link(page, '关注').click();
  await passLogin(app, await app.openAccount('member'));
  await expect(page.getByText('您尚未开通泽沃号,是否需要开通?')).toBeVisible();
  await button(page, '开通').click();
  await app.screen('MyZelvoIndexPage');
});

test('readers discuss an article, keep it and share it', async ({ app, page }) => {
  await openStory(app, 'member');
  // Earlier runs on the same server have left theirs.
  const comment = `扣杂说得很清楚 ${app.account!.sms}`;
  const count = page.getByRole('button', { name: '评论', exact: true });
  const before = Number(await count.innerText());
  await page.getByPlaceholder('想说两句').fill(comment);
  await button(page, '发送').click();
  await expect(page.getByText('评论成功!')).toBeVisible();
  await expect(count).toHaveText(String(before + 1));
  const own = part(page, 'comments').locator('.comment', { hasText: comment });
  await own.getByRole('link', { name: '回复' }).click();
  await page.getByPlaceholder('回复陈国强:').fill('补充一句');
  await button(page, '回复').click();
  await expect(own.locator('.reply')).toContainText('陈国强 回复 陈国强 : 补充一句');

  await button(page, '收藏').click();
  await expect(page.getByText('收藏成功')).toBeVisible();
  await expect(page.getByRole('button', { name: '取消收藏' })).toBeVisible();
  await button(page, '分享文章').click();
  const [[title, , address, thumbnail]] = (await app.callsOf('shareWithTitle')) as string[][];
  expect([title, address, thumbnail]).toEqual([
    expect.stringContaining('扣杂'),
    expect.stringMatching(new RegExp(`share\\.do\\?id=${STORY}&f=\\d+$`)),
    expect.stringMatching(/thumb\.png$/),
  ]);
  await page.goto(address);
  await expect(page.getByText('手把手教你看懂钢厂扣杂')).toBeVisible();
});

test('an article leads to its author, to all comments and to more to read', async ({ app }) => {
  const article = await openStory(app);
  await frame(article).locator('.author b a').click();
  await app.screen('MyZelvoIndexPage', { corpID: '30008' });
  await app.back();
  await part(article, 'content').locator('img').first().click();
  await app.screen('ImageGalleryPage');
  await app.back();
  const recommended = part(article, 'recommended').getByRole('link').first();
  const title = await recommended.innerText();
  await recommended.click();
  await expect(article).toBeHidden();
  const next = await app.screen('NewsContentPage');
  await expect(frame(next).getByRole('heading', { level: 1 })).toHaveText(title);
});

test('a policy shows others beside it, and is marked among the policies', async ({ app, page }) => {
  await app.open();
  const policy = await app.show('NewsContentPage', { policyData: { ...POLICY, hasRight: false } });
  await expect(part(policy, 'header')).toContainText('北京：');
  await expect(page.getByPlaceholder('想说两句')).toHaveCount(0);
  await part(policy, 'policies').getByRole('link').first().click();
  const next = await app.screen('NewsContentPage', { policyData: { id: POLICY.id + 1 } });
  await expect(part(next, 'header')).toContainText('天津：');
  const marks = () => page.evaluate(() => (window as any).__app.storage.getIdsForKey('policy'));
  await expect.poll(marks).toEqual([POLICY.id, POLICY.id + 1].map(String));
});

test('related reading opens one by one and as a list', async ({ app, page }) => {
  await app.open();
  const article = await app.show('NewsContentPage', { data: { id: 300_302 } });
  await part(article, 'related').getByRole('link', { name: '更多 >' }).click();
  await (await app.screen('NewsRecommendListPage')).getByText('废钢周评').first().click();
  await app.screen('NewsContentPage2', { data: { hasRight: true } });
  await app.back(2);
  await part(article, 'related').locator('.item').first().click();
  await expect(article).toBeHidden();
  expect(await app.routeNames()).toEqual(['Tab', 'NewsContentPage', 'NewsContentPage']);
});

test('says what stands in the way of an article', async ({ app, page }) => {
  await app.open();
  await app.show('NewsContentPage', { data: { id: 300_302, hasRight: false } });
  await expect(page.getByText('您无权限查看此文章')).toBeVisible();
  await expect(page.getByRole('button', { name: '收藏' })).toBeVisible();
  expect(await page.evaluate(() => (window as any).__app.storage.getIdsForKey('news'))).toEqual([]);
  await app.back();

  await app.nextAnswer('news/getNews.do', { body: { ok: true, returnValue: { title: '空', isComment: true, generalID: 1 } } });
  await app.show('NewsContentPage', { data: { id: 300_302 } });
  await expect(page.getByText('此文章不存在或已被删除')).toBeVisible();
  await expect(page.getByRole('button', { name: '收藏' })).toHaveCount(0);
  await app.back();

  await app.nextAnswer('news/getNews.do', { drop: true });
  await app.show('NewsContentPage', { data: { id: 300_302 } });
  await page.getByText('点击重新加载').click();
  await expect(part(page, 'header')).toContainText('破碎料');
});
