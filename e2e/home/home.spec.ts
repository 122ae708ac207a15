import type { Page, Request } from '@playwright/test';

import { type App, expect, test } from '../app';
import { comeBack, passLogin } from '../phone';
import { knownPlace } from '../phoneOptions';
import { doubleTap, scrollToEnd } from '../touch';

// The database's engine takes its time on a busy machine.
test.describe.configure({ timeout: 60_000 });
test.use({ home: 'usual', ...knownPlace });

const FEED = 'index/indexByProduct_v2.do';

const rows = (page: Page) => page.getByTestId('feed-row');
const rowWith = (page: Page, text: string) => rows(page).filter({ hasText: text }).first();

/** The fields of every request for the recommended channel from now on. */
function feedRequests(page: Page): { pid: number; page: number; version?: string }[] {
  const seen: any[] = [];
  page.on('request', (request: Request) => {
    if (request.url().endsWith(FEED) && request.postDataJSON().pid === 0) seen.push(request.postDataJSON());
  });
  return seen;
}

/** Scrolls on until it has come true: rows are drawn as they come near, and the end moves away. */
async function scrollUntil(page: Page, holds: () => Promise<void> | void): Promise<void> {
  await expect(async () => {
    await scrollToEnd(rows(page).last());
    await holds();
  }).toPass();
}

const title = '江苏沿江某钢厂废钢采购价格';

async function readArticle(app: App, page: Page): Promise<void> {
  const text = rowWith(page, title).getByText(title);
  const color = () => text.evaluate((node) => getComputedStyle(node).color);
  await text.click();
  await (await app.screen('NewsContentPage2')).getByTestId('navigator-back').click();
  await expect.poll(color).toBe('rgb(157, 161, 162)');
}

test.describe('a new user', () => {
  test.use({ home: 'new' });

  test('goes from the consent and the pop-up ad to an article and back', async ({ app, page }) => {
    const requests = feedRequests(page);
    await app.open();
    const notice = page.getByTestId('privacy-notice');
    await expect(notice).toBeVisible();
    await page.mouse.click(195, 830);
    await page.mouse.click(195, 120);
    await notice.getByText('《隐私政策》').click();
    await app.screen('QuanPage');
    await expect(page.getByTestId('tab-mask')).toHaveCount(0);
    await page.keyboard.press('Escape');
    await app.screen('HomePage');
    await expect(notice).toBeVisible();
    await expect(page.getByTestId('pop-ad')).toHaveCount(0);
    await notice.getByText('同意', { exact: true }).click();

    await doubleTap(page.getByTestId('pop-ad').getByLabel('关闭'));
    await expect(page.getByTestId('tab-mask')).toHaveCount(0);
    await readArticle(app, page);
    expect(requests).toEqual([expect.objectContaining({ pid: 0, page: 1 })]);
    expect(requests[0].version).toBeUndefined();

    await page.route('**/data2/**', (route) => route.abort());
    await app.open();
    await expect(rowWith(page, title)).toBeVisible();
    await expect(notice).toHaveCount(0);
    await readArticle(app, page);
    const again = page.getByText('点击重新加载');
    await scrollUntil(page, () => expect(again).toHaveCount(1, { timeout: 300 }));
    await page.unroute('**/data2/**');
    await again.click();
    await expect(again).toHaveCount(0);
  });

  test('who agrees with a login on another screen is asked no more', async ({ app, page }) => {
    await app.open();
    const notice = page.getByTestId('privacy-notice');
    await expect(notice).toBeVisible();
    await app.show('UserLoginPage');
    await passLogin(app);
    await expect(page.getByTestId('tab-mask')).toBeVisible();
    await app.emit('toNavigation', 'news/300501');
    await app.screen('NewsContentPage2');
    await expect(page.getByTestId('tab-mask')).toHaveCount(0);
    await page.keyboard.press('Escape');
    await page.getByTestId('pop-ad').getByLabel('关闭').click();
    await expect(notice).toHaveCount(0);
    await expect(page.getByTestId('tab-mask')).toHaveCount(0);
  });

  test('can answer on a screen that is wider than high', async ({ app, page }) => {
    await page.setViewportSize({ width: 1280, height: 720 });
    await app.open();
    await expect(page.getByTestId('privacy-notice').getByText('同意', { exact: true })).toBeInViewport({ ratio: 1 });
    await expect(page.getByText('个人信息保护指引')).toBeInViewport({ ratio: 1 });
  });

  test('who refuses is asked again, and leaves where the service wants it', async ({ app, page }) => {
    await app.open();
    await page.getByText('不同意', { exact: true }).click();
    await expect(page.getByTestId('privacy-notice')).toHaveCount(0);

    const returnValue = { showData: [{ id: 0, text: '推荐' }], popUp: true };
    await app.nextAnswer('index/indexNew.do', { body: { ok: true, returnValue } });
    await app.open();
    await rows(page).first().waitFor();
    await page.getByText('不同意', { exact: true }).click();
    await expect(page).not.toHaveURL(/localhost/);
  });
});

test('the stored first page stands there while the server keeps silent', async ({ app, page }) => {
  await app.open();
  await rows(page).first().waitFor();
  await page.waitForFunction(() => 'firstPageDataCache' in localStorage);
  await page.route('**/data2/**', () => {});
  await app.open();
  await expect(rowWith(page, title)).toBeVisible({ timeout: 3000 });
  await expect(page.getByTestId('loading-view')).toHaveCount(0);
});

test('without a connection a new user can try again', async ({ app, page }) => {
  await page.route('**/data2/**', (route) => route.abort());
  await app.open();
  const again = page.getByText('点击重新加载');
  await again.click();
  await page.unroute('**/data2/**');
  await page.route(`**/${FEED}`, (route) => route.abort());
  await again.click();
  await expect(page.getByRole('tab', { name: '推荐' })).toBeVisible();
  await page.unroute(`**/${FEED}`);
  await again.click();
  await expect(rows(page).first()).toBeVisible();
});

test('each channel is asked for once it is shown, and kept', async ({ app, page }) => {
  const requests = feedRequests(page);
  await app.open();
  await rows(page).first().waitFor();
  await expect(page.getByTestId('短信_0')).toContainText('3');
  await page.getByTestId('短信_0').click();
  await expect(page.getByTestId('短信_0')).not.toContainText('3');
  await page.getByTestId('推荐_1').click();
  await app.emit('__VERARODA_MODULES_RELOAD_NOTIFICATION__', 21);
  await expect(page.getByTestId('废钢_2')).toHaveAttribute('aria-selected', 'true');
  await page.getByTestId('推荐_1').click();
  await expect(rows(page).first()).toBeVisible();
  expect(requests.map(({ pid, page: number }) => [pid, number])).toEqual([[0, 1]]);

  await page.getByRole('tab', { name: '首页' }).click();
  await expect.poll(() => requests.length).toBe(2);
});

for (const [title, refresh, pages] of [
  ['a refresh that failed is tried again at the end of the feed', (page) => page.getByRole('tab', { name: '首页' }).click(), [1, 1, 1]],
  ['whoever reads on after a return in vain keeps his place', (page) => comeBack(page, 360_000), [1, 1, 2]],
] satisfies [string, (page: Page) => Promise<void>, number[]][]) {
  test(title, async ({ app, page }) => {
    const requests = feedRequests(page);
    await app.open();
    await rows(page).first().waitFor();
    await app.nextAnswer(FEED, { drop: true });
    const failed = page.waitForEvent('requestfailed', (request) => request.url().endsWith(FEED));
    await refresh(page);
    await failed;
    await scrollUntil(page, () => expect(page.getByText('点击重新加载')).toBeVisible({ timeout: 300 }));
    await page.getByText('点击重新加载').click();
    await expect.poll(() => requests.slice(0, pages.length).map((request) => request.page)).toEqual(pages);
  });
}

test('the feed goes on to its end; a page that failed is asked for again', async ({ app, page }) => {
  const requests = feedRequests(page);
  await app.open();
  await rows(page).first().waitFor();
  await app.nextAnswer(FEED, { drop: true });
  const shows = (text: string) => () => expect(page.getByText(text)).toBeVisible({ timeout: 300 });
  await scrollUntil(page, shows('点击重新加载'));
  await page.getByText('点击重新加载').click();
  await scrollUntil(page, shows('数据加载完毕'));
  const pages = requests.map((request) => request.page);
  expect(pages).toEqual([1, 2, ...pages.slice(2).map((_, index) => index + 2)]);
});

test('a page that comes while another channel is shown is asked for again', async ({ app, page }) => {
  const requests = feedRequests(page);
  await app.open();
  await rows(page).first().waitFor();
  const deliver = await app.holdBack(FEED);
  const late = page.waitForResponse((response) => response.url().endsWith(FEED));
  await scrollUntil(page, () => expect(requests).toHaveLength(2));
  await page.getByTestId('废钢_2').click();
  deliver();
  await late;
  await page.getByTestId('推荐_1').click();
  await expect.poll(() => requests.map((request) => request.page)).toEqual([1, 2, 2]);
});

test('icons, banners and rows open what they name', async ({ app, page }) => {
  await app.open();
  const opens = async (route: string) => {
    await app.screen(route);
    await app.back();
    await app.screen('HomePage');
  };
  const steps: [text: string, route: string][] = [
    ['钢厂价格', 'SteelFactoryPricePage'],
    ['龙虎榜', 'LonghuPage'],
    ['发布', 'QuanNewPublishPage'],
    ['泽沃', 'SubscribeSpot'],
    ['重废价格', 'AuctionSearchPage'],
  ];
  for (const [text, route] of steps) {
    await page.getByText(text, { exact: true }).first().click();
    await opens(route);
  }
  await page.getByTestId('must-read').click();
  await opens('DailyReadPage');
  await page.getByTestId('hot-list').getByText('更多').click();
  await opens('HotRankPage');
  await page.getByTestId('source-videos').getByText('唐山').click();
  await opens('VideoIndexPage');
  await rowWith(page, '老孙说废钢').click();
  await opens('NewsContentPage');
});

test('a first start asks for the first news beside the channels, and for both once', async ({ app, page }) => {
  const requests = feedRequests(page);
  let lists = 0;
  page.on('request', (request) => (lists += Number(request.url().endsWith('indexNew.do'))));
  const sendChannels = await app.holdBack('indexNew.do');
  const news = page.waitForResponse((response) => response.url().endsWith(FEED));
  await page.goto('/');
  await news;
  sendChannels();
  await rows(page).first().waitFor();
  expect([requests.length, lists]).toEqual([1, 1]);
});

test('the channel manager follows the login that it needs, with one request for the channels', async ({
  app,
  page,
}) => {
  await app.open();
  await rows(page).first().waitFor();
  await page.getByTestId('废钢_2').click();
  const lists: string[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('indexNew.do')) lists.push(request.url());
  });

  await page.getByLabel('频道管理').click();
  await passLogin(app);
  await app.screen('NavMorePage');
  await app.back();
  await expect(page.getByTestId('推荐_1')).toHaveAttribute('aria-selected', 'true');
  await expect(rows(page).first()).toBeVisible();
  expect(lists).toHaveLength(1);
});

test('a cancelled login opens no channel manager later', async ({ app, page }) => {
  await app.open();
  await rows(page).first().waitFor();
  await page.getByLabel('频道管理').click();
  const login = await app.screen('UserLoginPage');
  await app.back();
  await expect(login).toHaveCount(0);
  await app.logIn('member');
  const channels = page.waitForResponse((response) => response.url().endsWith('indexNew.do'));
  await app.emit('__NAV_BAR_UPDATE__');
  await channels;
  await page.clock.runFor(500);
  expect(await app.routeNames()).toEqual(['Tab']);
});

test('the offer of the day shows once and leads on', async ({ app, page }) => {
  await app.open();
  await app.logIn('trial');
  await page.evaluate(() => (window as any).__app.database.queryUserInfo());
  await page.evaluate(() => localStorage.removeItem('onSaleDay'));
  await app.open();
  await page.getByTestId('offer').getByLabel('粉丝福利季').click();
  await app.screen('IndexOnSalePage');
  await app.back();
  await expect(page.getByTestId('offer')).toHaveCount(0);
  await app.open();
  await rows(page).first().waitFor();
  await expect(page.getByTestId('offer')).toHaveCount(0);
});
