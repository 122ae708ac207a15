/*
 * Measures how smoothly the candle chart follows touches. It opens a contract's chart, checks that
 * enough bars have come, then pans, pinches the candles narrower and pans again, tracing the
 * longest task of both pans. It fails if the chart hasn't changed or a task exceeds the limit.
 */
import { longestTask } from './measure.mjs';

const LONGEST_FRAME = 50;
const MOVES = 60;
/** Two years have ten or so more; weekends and holidays have no bars. */
const FEWEST_BARS = 480;

/** Two years of a contract's days, moved and made narrower by two fingers. */
export default async function candles({ browser, address, report }) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, isMobile: true, hasTouch: true });
  const page = await context.newPage();
  await page.goto(address);
  await page.waitForFunction(() => window.__app?.routes().length > 0);
  // Begins to listen before the screen is pushed, or a quick answer could be missed.
  const bars = page.waitForResponse((response) => response.url().endsWith('getKLine.do'));
  await page.evaluate(() => window.__app.push('FuturesDetailPage', { data: { code: '050101', name: '伦铜', kLine: true } }));
  const { returnValue } = await (await bars).json();
  if (returnValue.length < FEWEST_BARS) throw new Error(`The chart has no more than ${returnValue.length} candles.`);
  const chart = page.getByTestId('k-line');
  await chart.locator('path').first().waitFor({ state: 'attached' });
  await page.waitForTimeout(1000);

  const { x, y } = await chart.boundingBox();
  const session = await context.newCDPSession(page);
  // Places are distances from the chart's left edge, 60 px below its top. A finger's index is its
  // id, which keeps the two apart from move to move; no places means that all fingers are lifted.
  const touch = (type, ...places) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: places.map((place, id) => ({ x: x + place, y: y + 60, id })) });
  /** Moves both fingers by these distances in each frame. */
  const draw = async (from, to, oneBy, otherBy) => {
    await touch('touchStart', from, to);
    for (let move = 1; move <= MOVES; move++) {
      await touch('touchMove', from + move * oneBy, to + move * otherBy);
      // Waits for a frame after each move, so that moves aren't gathered into one redraw.
      await page.evaluate(() => new Promise(requestAnimationFrame));
    }
    await touch('touchEnd');
  };
  const before = await chart.innerHTML();
  const wide = await longestTask(browser, page, () => draw(60, 110, 3.5, 3.5));
  // Pinches: in 60 moves the fingers go from 60 and 320 to 180 and 200, so their distance shrinks
  // from 260 px to 20. Not traced, since only panning is judged.
  await draw(60, 320, 2, -2);
  const narrow = await longestTask(browser, page, () => draw(60, 110, 3.5, 3.5));
  // Touches that miss the chart would give splendid times, so unchanged markup counts as a
  // failure.
  if ((await chart.innerHTML()) === before) throw new Error('The candles have not moved.');
  await context.close();

  report('candles', `${returnValue.length} bars: the longest frame takes ${wide} ms while panning, ${narrow} ms with narrow candles (at most ${LONGEST_FRAME})`);
  // Thrown after the report, so the figures are printed in either case.
  if (Math.max(wide, narrow) > LONGEST_FRAME) throw new Error('The candles are not smooth.');
}
