/*
 * Tests the carousel on a gallery screen with real touch and mouse input. The helpers draw a
 * finger across it and then wait for the expected page to stand in front, and the tests combine
 * them for circular, linear, changing and self-turning carousels. Each swipe starts from the page
 * where the last one ended, so the expected pages form a chain.
 */
import type { Locator, Page } from '@playwright/test';

import { type App, expect, test } from './app';

const shown = (page: Page, text: string) => page.getByText(text, { exact: true });

async function gallery(app: App, title: string): Promise<void> {
  await app.open();
  await app.push('GalleryPage', { title });
}

/** A finger drawn over a view, from its middle. */
async function swipe(page: Page, view: Locator, across: number, down = 0): Promise<void> {
  // Touch events are sent over the DevTools protocol, since the touchscreen of Playwright offers
  // taps only. This ties the helper to Chromium.
  const session = await page.context().newCDPSession(page);
  const box = (await view.boundingBox())!;
  const from = { x: box.x + box.width / 2, y: box.y + box.height / 2 };
  // A touchEnd must carry no touch points, hence the empty list. The test is for undefined because
  // part 0 is a valid position, namely the start.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', part?: number) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: part === undefined ? [] : [{ x: from.x + across * part, y: from.y + down * part }],
    });
  await touch('touchStart', 0);
  // Eight moves cover the distance: a swipe of 200 goes in steps of 25 pixels, with a short pause
  // after each so that the view can follow.
  for (let step = 1; step <= 8; step++) {
    await touch('touchMove', step / 8);
    await page.waitForTimeout(16);
  }
  await touch('touchEnd');
}

/** The page in front, once it has come to rest. */
async function expectPage(carousel: Locator, text: string): Promise<void> {
  const front = frontPage(carousel);
  await expect(front).toHaveText(text);
  // The text may match while the page is still sliding in, so the whole of it has to be inside the
  // viewport.
  await expect(front).toBeInViewport({ ratio: 1 });
}

/**
 * The page in front is recognised by not being hidden from assistive technology. The selector
 * depends on the nesting of the carousel's elements and must match exactly one of them.
 */
const frontPage = (carousel: Locator) =>
  carousel.locator(':scope > div > div > div:not([aria-hidden="true"])');

test.describe('the carousel', () => {
  test('turns with finger and mouse, in a circle or not', async ({ app, page }) => {
    await gallery(app, '轮播');
    const circle = page.getByTestId('循环').getByTestId('carousel');

    // A finger moving right brings the page before, which in a circle of three is page 3 when page
    // 1 is in front.
    await swipe(page, circle, 200);
    await expectPage(circle, '第3页');
    await swipe(page, circle, -200);
    await expectPage(circle, '第1页');
    const box = (await circle.boundingBox())!;
    await page.mouse.move(box.x + 300, box.y + 50);
    await page.mouse.down();
    await page.mouse.move(box.x + 80, box.y + 52, { steps: 5 });
    await page.mouse.up();
    await expectPage(circle, '第2页');
    await expect(page.getByText(/^点了/), 'a drag is no tap').toHaveCount(0);
    await circle.getByText('第2页', { exact: true }).click();
    await expect(shown(page, '点了第2页')).toBeVisible();

    const line = page.getByTestId('不循环，计数');
    await swipe(page, line.getByTestId('carousel'), 200);
    await expect(line.getByText('1/3')).toBeVisible();
    // The third swipe finds no further page and has to stay at 3/3, just as the swipe to the right
    // above stays at 1/3.
    for (const count of ['2/3', '3/3', '3/3']) {
      await swipe(page, line.getByTestId('carousel'), -200);
      await expect(line.getByText(count)).toBeVisible();
    }
  });

  test('two pages circle too, and a shorter list keeps a page in front', async ({ app, page }) => {
    await gallery(app, '轮播');
    const last = page.getByTestId('页数会变');
    const carousel = last.getByTestId('carousel');
    await carousel.scrollIntoViewIfNeeded();
    for (const name of ['第2页', '第1页', '第2页']) {
      await swipe(page, carousel, 200);
      await expectPage(carousel, name);
    }
    for (const count of [2, 3, 4, 0]) {
      if (count === 0) await expect(carousel).toHaveCount(0);
      // The label names the present count and a tap moves on to the next. The tap on 共4页 thus
      // empties the list, and the one on 共0页 fills it again, with page 1 in front.
      await last.getByText(`共${count}页`).click();
      await page.waitForTimeout(510);
    }
    await expectPage(carousel, '第1页');
  });

  test('turns by itself only while it is in sight', async ({ app, page }) => {
    await gallery(app, '轮播');
    const carousel = page.getByTestId('自动').getByTestId('carousel');
    const first = await frontPage(carousel).innerText();
    await expect(frontPage(carousel)).not.toHaveText(first);

    await app.push('GalleryPage', { title: '标签与线' });
    await page.waitForTimeout(500);
    const covered = await carousel.innerHTML();
    await page.waitForTimeout(2500);
    // The markup is compared as a whole, so a single turn under the covering screen within the 2.5
    // seconds would show.
    expect(await carousel.innerHTML()).toBe(covered);
  });
});
