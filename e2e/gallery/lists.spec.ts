/*
 * Drives the paged lists of the gallery in a browser and checks which pages they ask for, which
 * rows they draw and what they say when a reply is late, empty or failed. Most tests start
 * askedPages before the list opens and later compare its growing array with an exact sequence. The
 * scroll helpers move to the end, let the page's clock run and check again, because more rows and
 * requests appear as time passes. Replies are held back or replaced before the action that asks
 * for them. The last test drags a row in a sortable list instead.
 */
import type { Page } from '@playwright/test';

import { type App, expect, test } from '../app';
import { doubleTap, drawFinger } from '../touch';

const FEED = 'gallery/feed.do';

/** The pages that the list asked for, in order. */
function askedPages(page: Page): number[] {
  // The caller gets this same array at once and it goes on growing, so it must be asked for before
  // the list opens. It counts requests rather than replies, so a held or failed page is in it too.
  const pages: number[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith(FEED)) pages.push(request.postDataJSON().page);
  });
  return pages;
}

async function openList(app: App, title: string, address = '/'): Promise<void> {
  await app.open(address);
  await app.show('GalleryPage', { title });
}

/** The numbers that the drawn rows begin with. */
const rowNumbers = (page: Page) =>
  page.getByTestId('gallery-row').evaluateAll((rows) => rows.map((row) => parseInt(row.textContent ?? '', 10)));

async function expectRowsInOrder(page: Page, last: number): Promise<void> {
  // Rows are drawn bit by bit, so this waits until the last drawn row has the expected number
  // before the order of all of them is read.
  await expect.poll(async () => (await rowNumbers(page)).at(-1)).toBe(last);
  const numbers = await rowNumbers(page);
  // Each number must be greater than the one before, so 19 20 20 fails at the repeat. A row that
  // begins with no number gives NaN, which fails the comparison as well.
  const consecutive = numbers.every((number, index) => index === 0 || number > numbers[index - 1]);
  expect(consecutive, `rows ${numbers.join(' ')}`).toBe(true);
}

/**
 * Needs at least one row, since the scrolling element is found by climbing from the first row to
 * the nearest ancestor whose overflowY is auto.
 */
const scroll = (page: Page, to: 'top' | 'end') =>
  page
    .getByTestId('gallery-row')
    .first()
    .evaluate((row, place) => {
      let node = row.parentElement!;
      while (getComputedStyle(node).overflowY !== 'auto') node = node.parentElement!;
      // The full height is more than can be scrolled, and the browser cuts it down to the real
      // end.
      node.scrollTop = place === 'top' ? 0 : node.scrollHeight;
    }, to);

/** Scrolls on, as rows are drawn on the way, until the check holds. */
const scrollDownUntil = (page: Page, check: () => Promise<void> | void) =>
  expect(async () => {
    // The end moves down as rows are added, so each pass has to scroll anew.
    await scroll(page, 'end');
    // Gives the timers of the page 100 ms to draw or load before the check.
    await page.clock.runFor(100);
    // A check that throws starts the next pass, until the 15 seconds are used up. Plain and
    // awaited expectations both work here.
    await check();
  }).toPass({ timeout: 15_000 });

/**
 * The short limit of 300 ms ends a vain look early, which leaves time for the next scroll.
 */
const scrollDownTo = (page: Page, text: string) =>
  scrollDownUntil(page, () => expect(page.getByText(text).first()).toBeInViewport({ timeout: 300 }));

type Pointer = 'finger' | 'mouse';

/** Drags down from a place near the top; returns what lets go again. */
async function dragDown(page: Page, by: Pointer, distance: number): Promise<() => Promise<unknown>> {
  // The pointer stays down when this returns, so a test can look at the held state and must call
  // the returned function to let go.
  const [x, y] = [200, 200];
  if (by === 'mouse') {
    await page.mouse.move(x, y);
    await page.mouse.down();
    // Ten steps make a gradual drag: a distance of 200 arrives as moves of 20 pixels.
    await page.mouse.move(x, y + distance, { steps: 10 });
    return () => page.mouse.up();
  }
  return drawFinger(page, { x, y }, { x, y: y + distance });
}

test('pages follow one another until a short one ends the list', async ({ app, page }) => {
  const asked = askedPages(page);
  await openList(app, '列表：三页');
  await scrollDownTo(page, '所有数据已加载完毕');
  // One page brings 20 rows, as the test of a failed later page shows, so 45 rows after three
  // pages mean that the last was not full.
  await expectRowsInOrder(page, 45);
  // A needless fourth request would get a second to show itself before the sequence is compared.
  await page.clock.runFor(1000);
  expect(asked).toEqual([1, 2, 3]);
});

test('a list is drawn to its end in a browser that is never idle, as while a wheel turns', async ({ app, page }) => {
  await page.addInitScript(() => (window.requestIdleCallback = () => 0));
  await openList(app, '列表：一页');
  await scrollDownTo(page, '19. ');
});

test('a list of one page has no footer, and an empty one says so', async ({ app, page }) => {
  const asked = askedPages(page);
  await openList(app, '列表：一页');
  await scrollDownTo(page, '19. ');
  // An absent footer passes at once, so time must go by first for a late one to appear.
  await page.clock.runFor(1000);
  await expect(page.getByText('所有数据已加载完毕')).toHaveCount(0);
  expect(asked).toEqual([1]);

  await app.show('GalleryPage', { title: '列表：空' });
  await expect(page.getByText('暂无数据')).toBeVisible();
});

for (const [system, by] of [
  ['android', 'finger'],
  ['android', 'mouse'],
  ['ios', 'finger'],
  ['ios', 'mouse'],
] as const) {
  test(`a pull refreshes the list: ${system}, ${by}`, async ({ app, page }) => {
    const asked = askedPages(page);
    await openList(app, '列表：三页', `/?os=${system}`);
    await expect(page.getByText('1. 华东')).toBeVisible();

    // A pull of 60 pixels shows the indicator but is too short: after letting go the list has
    // still asked for page 1 just once. The pull of 200 further down does refresh.
    let letGo = await dragDown(page, by, 60);
    await expect(page.getByTestId('pull-indicator')).toBeVisible();
    if (system === 'ios') await expect(page.getByText('下拉开始刷新')).toBeVisible();
    await letGo();
    await expect(page.getByTestId('pull-indicator')).toHaveCount(0);
    expect(asked).toEqual([1]);

    const row = { id: 1, text: '新的一行', time: '10:00', hits: 1, defaultPicUrl: '' };
    // Held back before the pull, so that the indicator and the old rows can be seen while the
    // refresh waits for its reply.
    const deliver = await app.holdBack(FEED, { ok: true, returnValue: [row] });
    letGo = await dragDown(page, by, 200);
    if (system === 'ios') await expect(page.getByText('松开开始刷新')).toBeVisible();
    await letGo();
    await expect(page.getByTestId('pull-indicator')).toBeVisible();
    await expect(page.getByText('1. 华东')).toBeVisible();
    deliver();
    await expect(page.getByText('新的一行')).toBeVisible();
    // The single new row replaces the old ones instead of joining them.
    await expect(page.getByTestId('gallery-row')).toHaveCount(1);
    await expect(page.getByTestId('pull-indicator')).toHaveCount(0);
    expect(asked).toEqual([1, 1]);
  });
}

test('scrolling up and down during a load brings no row twice', async ({ app, page }) => {
  const asked = askedPages(page);
  await openList(app, '列表：三页');
  await expect(page.getByText('1. 华东')).toBeVisible();
  const deliver = await app.holdBack(FEED);
  // Goes on as soon as page 2 has been asked for; its reply is still held.
  await scrollDownUntil(page, () => expect(asked).toEqual([1, 2]));
  for (const place of ['top', 'end', 'top', 'end'] as const) {
    await scroll(page, place);
    // Four turns of 600 ms give the list 2.4 seconds at both ends with page 2 pending. A second
    // request for it would show up in the sequence at the end of the test.
    await page.clock.runFor(600);
  }
  deliver();
  await scrollDownTo(page, '所有数据已加载完毕');
  await expectRowsInOrder(page, 45);
  expect(asked).toEqual([1, 2, 3]);
});

test('a reply that a refresh overtook changes nothing', async ({ app, page }) => {
  const asked = askedPages(page);
  await openList(app, '列表：操作');
  await expect(page.getByText('1. 华东')).toBeVisible();
  // The text begins with no number, so this row would also break the order check if it got into
  // the list.
  const late = { id: 9, text: '过期的一行', time: '', hits: 0, defaultPicUrl: '' };
  const deliver = await app.holdBack(FEED, { ok: true, returnValue: [late] });
  await scrollDownUntil(page, () => expect(asked).toEqual([1, 2]));
  // The wait is set up before the reply is let go, so that its arrival cannot be missed. The
  // question mark covers requests without a body.
  const lateReply = page.waitForResponse((reply) => reply.request().postDataJSON()?.page === 2);
  await page.getByText('重新加载').click();
  await expect(page.getByText('1. 华东')).toBeVisible();
  deliver();
  await lateReply;
  await scrollDownTo(page, '所有数据已加载完毕');
  await expectRowsInOrder(page, 45);
});

test('a failed first page says so, and a pull recovers from it', async ({ app, page }) => {
  // The app is opened apart from the list here, because the failing answer must be in place before
  // the first page is asked for.
  await app.open();
  await app.nextAnswer(FEED, { code: 1, message: '服务器繁忙' });
  await app.show('GalleryPage', { title: '列表：三页' });
  await page.getByRole('alertdialog').getByText('确定').click();
  await expect(page.getByText('加载失败,点击重新加载')).toBeVisible();
  // A failure must not pass for an empty list.
  await expect(page.getByText('暂无数据')).toHaveCount(0);
  const letGo = await dragDown(page, 'mouse', 200);
  await letGo();
  await expect(page.getByText('1. 华东')).toBeVisible();
});

test('a failed later page is asked for again when the reader says so', async ({ app, page }) => {
  const asked = askedPages(page);
  await openList(app, '列表：三页');
  await expect(page.getByText('1. 华东')).toBeVisible();
  // Set after the first page is on the screen, so the failure falls on page 2.
  await app.nextAnswer(FEED, { code: 1, message: '服务器繁忙' });
  await scrollDownUntil(page, () => expect(asked).toEqual([1, 2]));
  await page.getByRole('alertdialog').getByText('确定').click();
  await expectRowsInOrder(page, 20);
  await expect(page.getByText('加载中...')).toHaveCount(0);
  // The list must not try again by itself: after a second the sequence still ends with the failed
  // page 2.
  await page.clock.runFor(1000);
  expect(asked).toEqual([1, 2]);
  await page.getByText('点击加载更多').click();
  await scrollDownTo(page, '所有数据已加载完毕');
  await expectRowsInOrder(page, 45);
  // Page 2 stands twice, once failed and once asked for by the tap, and page 3 follows as usual.
  expect(asked).toEqual([1, 2, 2, 3]);
});

test('a screen can change, clear and search its rows', async ({ app, page }) => {
  await openList(app, '列表：操作');
  await expect(page.getByText('1. 华东')).toBeVisible();
  await page.getByText('第12行').click();
  await expect(page.getByText('12. ')).toBeInViewport();
  // With row 12 in view and row 11 out of it, the jump has put row 12 at the upper edge.
  await expect(page.getByText('11. ')).not.toBeInViewport();
  await page.getByText('回到顶部').click();
  await page.getByText('改第一行').click();
  await expect(page.getByText('已修改')).toBeVisible();
  await page.getByText('清空').click();
  await expect(page.getByTestId('gallery-row')).toHaveCount(0);
  // Rows cleared by the screen leave a blank list, unlike a reply without rows, which brings this
  // text.
  await expect(page.getByText('暂无数据')).toHaveCount(0);
  await page.getByText('重新加载').click();
  await expect(page.getByText('1. 华东')).toBeVisible();
});

test('a refresh at the end of a long list asks for no more than the reader sees', async ({ app, page }) => {
  const asked = askedPages(page);
  await openList(app, '列表：操作');
  await scrollDownTo(page, '所有数据已加载完毕');
  expect(asked).toEqual([1, 2, 3]);
  await page.getByText('刷新').click();
  // The reader stands at the end of three pages, so all three are loaded again to keep that place
  // filled.
  await expect.poll(() => asked).toEqual([1, 2, 3, 1, 2, 3]);
  await page.clock.runFor(1500);
  expect(asked).toEqual([1, 2, 3, 1, 2, 3]);
  await expect(page.getByText('所有数据已加载完毕')).toBeInViewport();

  await page.getByText('回到顶部').click();
  await expect(page.getByText('1. 华东').first()).toBeInViewport();
  await page.getByText('刷新').click();
  // The first six requests are cut off. From the top, the refresh asks for page 1.
  await expect.poll(() => asked.slice(6)).toEqual([1]);
});

test('the reader of a long list comes back to his place from another screen', async ({ app, page }) => {
  const asked = askedPages(page);
  await openList(app, '列表：三页');
  await scrollDownUntil(page, () => expect(asked).toEqual([1, 2, 3]));
  // Matches rows 30 to 39. The locator looks again at each use, so after the return it measures
  // whichever of them is then the first visible one.
  const row = page.getByText(/^3\d\. /).filter({ visible: true }).first();
  await row.scrollIntoViewIfNeeded();
  await page.clock.runFor(1000);
  const place = await row.boundingBox();
  await app.show('GalleryPage', { title: '列表：空' });
  await page.clock.runFor(1000);
  await app.back();
  await page.clock.runFor(1000);
  // Equal boxes mean the same spot on the screen, to the pixel, and not just the same row.
  expect(await row.boundingBox()).toEqual(place);
});

test('the older list loads its next page by a tap', async ({ app, page }) => {
  const asked = askedPages(page);
  await openList(app, '旧版列表');
  await scrollDownTo(page, '加载更多');
  await page.clock.runFor(1000);
  // Seeing the button for a second loads nothing; it takes a tap.
  expect(asked).toEqual([1]);
  // Two quick taps must still lead to a single request for page 2.
  await doubleTap(page.getByText('加载更多'));
  await scrollDownTo(page, '40. ');
  expect(asked).toEqual([1, 2]);
});

test('a row that is held at the end of a sortable list scrolls it', async ({ app, page }) => {
  await app.openGallery('拖动排序');
  const row = (await page.getByText('第1行', { exact: true }).boundingBox())!;
  await page.mouse.move(100, row.y);
  await page.mouse.down();
  await page.mouse.move(100, 820, { steps: 5 });
  // The pointer stays still near the lower end while each pass gives the list another 200 ms to
  // scroll under it.
  await expect(async () => {
    await page.clock.runFor(200);
    await expect(page.getByText('第19行')).toBeInViewport({ ratio: 1, timeout: 100 });
  }).toPass();
  await page.mouse.up();
  // The held row had index 1, so it now stands behind 19 and the others close up from 0 to 2.
  await expect(page.getByText(/^顺序：0 2 3 .* 19 1$/)).toBeVisible();
});
