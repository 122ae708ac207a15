/*
 * Measures the longest task of the market table while it scrolls and while its rows are filtered.
 * Both go through `longestTask`, which traces the page during the given action, and the worst of
 * them decides whether the benchmark fails.
 */
import { longestTask } from './measure.mjs';

const ROWS = 500;
const LONGEST_TASK = 50;

/** Scrolls as after a strong swipe. */
async function scroll() {
  let scroller = document.querySelector('[data-testid="market-row"]');
  while (getComputedStyle(scroller).overflowY !== 'auto') scroller = scroller.parentElement;
  // 200 frames of 40 px are 8000 px, one step per frame, so the table has to keep up with each.
  for (let frame = 0; frame < 200; frame++) {
    scroller.scrollTop += 40;
    await new Promise(requestAnimationFrame);
  }
}

/** A market's table on a phone's screen. */
export default async function market({ browser, address, report }) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, isMobile: true, hasTouch: true });
  const page = await context.newPage();
  await page.goto(address);
  await page.waitForFunction(() => window.__app?.routes().length > 0);
  await page.evaluate(() => window.__app.push('GalleryPage', { title: '行情表' }));
  await page.getByTestId('market-row').first().waitFor();
  await page.waitForTimeout(1000);

  const scrolling = await longestTask(browser, page, () => page.evaluate(scroll));
  const choices = [];
  // Narrows the table to one kind, then brings all rows back, which makes the table mount rows
  // again.
  for (const name of ['剪切料', '全部']) {
    // The choices are opened before tracing begins, so only the choosing itself is measured.
    await page.getByRole('button', { name: '料型' }).click();
    await page.waitForTimeout(700);
    const choose = async () => {
      await page.getByRole('button', { name, exact: true }).click();
      // Part of the traced action: without this wait, tracing could stop before the table is
      // redrawn.
      await page.waitForTimeout(700);
    };
    choices.push(await longestTask(browser, page, choose));
  }
  await context.close();

  // The slower of the two choices stands for filtering: 20 and 35 ms are reported as 35.
  const filtering = Math.max(...choices);
  report(
    'market',
    `${ROWS} prices: the longest task takes ${scrolling} ms while scrolling, ${filtering} ms while filtering (at most ${LONGEST_TASK})`,
  );
  if (Math.max(scrolling, filtering) > LONGEST_TASK) throw new Error('The market table is not smooth.');
}
