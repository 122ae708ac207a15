import type { Locator, Page } from '@playwright/test';

type Point = { x: number; y: number };

/** Lays fingers on the page, moves and lifts them. */
export async function touchscreen(page: Page) {
  const session = await page.context().newCDPSession(page);
  return (type: 'touchStart' | 'touchMove' | 'touchEnd', ...points: Point[]) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: points.map((point, id) => ({ ...point, id })),
    });
}

/** A finger drawn sideways over the middle of a view. */
export async function swipe(view: Locator, distance: number): Promise<void> {
  const page = view.page();
  const touch = await touchscreen(page);
  const box = (await view.boundingBox())!;
  const from = box.x + (box.width - distance) / 2;
  const y = box.y + box.height / 2;
  await touch('touchStart', { x: from, y });
  for (let step = 1; step <= 10; step++) {
    await touch('touchMove', { x: from + (distance * step) / 10, y });
    await page.waitForTimeout(16);
  }
  await touch('touchEnd');
}
