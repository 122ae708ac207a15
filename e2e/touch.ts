import type { Locator, Page } from '@playwright/test';

type Point = { x: number; y: number };

const HOLD_MS = 800;
const STEPS = 10;
const REST_FRAMES = 6;

/** Lays fingers on the page, moves and lifts them. */
export async function touchscreen(page: Page) {
  const session = await page.context().newCDPSession(page);
  return (type: 'touchStart' | 'touchMove' | 'touchEnd', ...points: Point[]) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: points.map((point, id) => ({ ...point, id })),
    });
}

export async function middleOf(view: Locator): Promise<Point> {
  await view.scrollIntoViewIfNeeded();
  const { x, y, width, height } = (await view.boundingBox())!;
  return { x: x + width / 2, y: y + height / 2 };
}

/**
 * Lays a finger down, moves it and lets it rest; returns what lifts it again. A finger that lifts
 * while it moves leaves the page sliding, and the next tap would only stop that.
 */
export async function drawFinger(page: Page, from: Point, to: Point): Promise<() => Promise<unknown>> {
  const touch = await touchscreen(page);
  await touch('touchStart', from);
  for (let step = 1; step <= STEPS + REST_FRAMES; step++) {
    const part = Math.min(step / STEPS, 1);
    await touch('touchMove', {
      x: from.x + (to.x - from.x) * part,
      y: from.y + (to.y - from.y) * part,
    });
    await page.evaluate(() => new Promise(requestAnimationFrame));
  }
  return () => touch('touchEnd');
}

/** A finger that takes hold of the middle of a view and moves it sideways. */
export async function drag(view: Locator, distance: number): Promise<void> {
  const from = await middleOf(view);
  const lift = await drawFinger(view.page(), from, { ...from, x: from.x + distance });
  await lift();
}

/** A finger drawn sideways over the middle of a view. */
export async function swipe(view: Locator, distance: number): Promise<void> {
  const { x, y } = await middleOf(view);
  const lift = await drawFinger(view.page(), { x: x - distance / 2, y }, { x: x + distance / 2, y });
  await lift();
}

/** Scrolls the list that a row stands in to its end; more rows can move that away. */
export const scrollToEnd = (row: Locator): Promise<void> =>
  row.evaluate((view) => {
    let scroller = view as HTMLElement;
    while (getComputedStyle(scroller).overflowY !== 'auto') scroller = scroller.parentElement!;
    scroller.scrollTop = scroller.scrollHeight;
  });

/** A long press. */
export async function hold(view: Locator): Promise<void> {
  await view.click({ trial: true });
  const touch = await touchscreen(view.page());
  await touch('touchStart', await middleOf(view));
  await view.page().clock.runFor(HOLD_MS);
  await touch('touchEnd');
}

/** Two taps at one place with no time between them, however busy the machine is. */
export async function doubleTap(view: Locator): Promise<void> {
  await view.click({ trial: true });
  const { clock, touchscreen: screen } = view.page();
  const { x, y } = await middleOf(view);
  await clock.pauseAt(await view.page().evaluate(() => Date.now() + 1000));
  await screen.tap(x, y);
  await screen.tap(x, y);
  await clock.resume();
}
