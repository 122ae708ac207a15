import type { Page } from '@playwright/test';

import { expect, test } from '../app';
import { requestsOf } from '../requests';
import { scrollToEnd } from '../touch';

const FEED = 'index/indexByProduct_v2.do';

test.use({ home: 'usual' });

const days = (page: Page) => page.getByTestId('sms-day');
const messages = (page: Page) => page.getByTestId('sms-message');
const play = (page: Page, name: string) => messages(page).getByRole('button', { name });

test('price messages are opened by day and read aloud, one at a time', async ({ app, page }) => {
  await app.open();
  await page.getByTestId('feed-row').first().waitFor();
  await page.getByTestId('短信_0').click();
  await expect(page.getByTestId('loading-view')).toHaveCount(0);
  await expect(days(page).first()).toContainText('收起');
  const latest = await messages(page).first().innerText();

  await play(page, '播报').first().click();
  await expect(play(page, '结束')).toHaveCount(1);
  await days(page).nth(1).click();
  await expect(days(page).filter({ hasText: '收起' })).toHaveCount(1);
  await expect(messages(page).first()).not.toHaveText(latest);
  await play(page, '播报').first().click();
  await days(page).first().click();
  await expect(play(page, '播报').first()).toBeVisible();
  await expect(play(page, '结束')).toHaveCount(0);
  await days(page).first().click();
  await expect(messages(page)).toHaveCount(0);

  const spoken = await app.callsOf('speak');
  expect(spoken).toHaveLength(2);
  expect(latest).toContain(String(spoken[0][0]).slice(0, 12));

  await page.getByText('免费订阅短信报价').click();
  await app.screen('SubscribeSpot');
});

test('the badge of new messages goes only once they are there', async ({ app, page }) => {
  await app.open();
  const tab = page.getByTestId('短信_0');
  await expect(tab).toContainText('3');
  await app.nextAnswer(FEED, { code: 0, message: '系统繁忙' });
  await tab.click();
  await page.getByText('确定', { exact: true }).click();
  await expect(page.getByText('加载失败,点击重新加载')).toBeVisible();
  await expect(tab).toContainText('3');
  await app.emit('__INDEX_MODULES_RELOAD_NOTIFICATION__');
  await expect(messages(page).first()).toBeVisible();
  await expect(tab).not.toContainText('3');
});

test('messages that failed to load come with the next visit, though their badge has gone', async ({ app, page }) => {
  await app.open();
  const tab = page.getByTestId('短信_0');
  await expect(tab).toContainText('3');
  await app.nextAnswer(FEED, { drop: true });
  await tab.click();
  await expect(page.getByText('加载失败,点击重新加载')).toBeVisible();
  await page.getByTestId('推荐_1').click();
  await page.getByRole('tab', { name: '首页' }).click();
  await expect(tab).not.toContainText('3');
  await tab.click();
  await expect(messages(page).first()).toBeVisible();
});

test('new messages are there after a tap on their badge, which no later page brings back', async ({ app, page }) => {
  const requests = requestsOf(page, FEED);
  // Two messages come after each reading.
  await page.route(`**/${FEED}`, async (route) => {
    if (route.request().postDataJSON().pid !== 0) return route.fallback();
    const reply = await (await route.fetch()).json();
    return route.fulfill({ json: { ...reply, returnValue: { ...reply.returnValue, unreadMessage: 2 } } });
  });
  await app.open();
  const tab = page.getByTestId('短信_0');
  const feed = page.getByTestId('feed-row');
  await expect(tab).toContainText('2');
  for (const visit of [1, 2]) {
    await tab.click();
    await expect.poll(() => requests.filter(({ pid }) => pid === -1)).toHaveLength(visit);
    await expect(tab).not.toContainText('2');
    await page.getByTestId('推荐_1').click();
    await page.getByRole('tab', { name: '首页' }).click();
    await expect(tab).toContainText('2');
  }
  const first = requests.at(-1)!;
  await tab.click();
  await expect(tab).not.toContainText('2');
  await page.getByTestId('推荐_1').click();
  await expect(async () => {
    await scrollToEnd(feed.last());
    expect(requests.at(-1)).toMatchObject({ pid: 0, page: 2 });
  }).toPass();
  expect(requests.at(-1)!.lastTime).not.toBe(first.lastTime);
});

test('a day that is opened stays in sight, whatever closes above it', async ({ app, page }) => {
  await app.open();
  await page.getByTestId('短信_0').click();
  await messages(page).first().waitFor();
  await expect(page.getByTestId('loading-view')).toHaveCount(0);
  const day = days(page).nth(1);
  await day.scrollIntoViewIfNeeded();
  // A slow phone tells late where the list stands.
  await page.evaluate(() => window.addEventListener('scroll', (event) => event.stopPropagation(), true));
  await day.click();
  await expect(day).toContainText('收起');
  // The day before closes first, which carries the later one away for a moment.
  await expect(async () => {
    await expect(messages(page).first()).toBeInViewport({ timeout: 300 });
    await expect(day).toBeInViewport({ timeout: 300 });
  }).toPass();
});
