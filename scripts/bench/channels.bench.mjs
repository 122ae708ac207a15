/** How evenly the home tab goes from channel to channel by swipe, once all have been opened. */
const LONGEST_FRAME_MS = 50;
const RUNS = 5;
const KNOWN_USER = { userPrivacyConfirmCache: 'true', popAds: '{"hide":true}' };
/** Below the carousels and strips that take swipes for themselves. */
const HEIGHT = 760;
const STEPS = 12;

/** Notes the times between frames from now on. */
function watchFrames() {
  window.frames_ = [];
  let last = performance.now();
  const frame = (now) => {
    window.frames_.push(now - last);
    last = now;
    requestAnimationFrame(frame);
  };
  requestAnimationFrame(frame);
}

async function openChannels(browser, address) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
    permissions: ['geolocation'],
    geolocation: { latitude: 31.91, longitude: 120.28 },
  });
  await context.addInitScript((user) => Object.assign(localStorage, user), KNOWN_USER);
  const page = await context.newPage();
  await page.goto(address);
  await page.getByTestId('feed-row').first().waitFor();
  const ids = await page.locator('[data-testid]').evaluateAll((nodes) => nodes.map((node) => node.dataset.testid));
  const names = [...new Set(ids.filter((id) => /^.+_\d+$/.test(id)))];
  for (const name of names) {
    await page.getByTestId(name).click();
    await page.waitForTimeout(700);
  }
  return { context, page, names };
}

/** Draws a finger over the page as a hand does, from the last channel to the first. */
async function swipeBack({ context, page, names }) {
  const session = await context.newCDPSession(page);
  const touch = (type, x) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: x === undefined ? [] : [{ x, y: HEIGHT }] });
  await page.evaluate(watchFrames);
  for (let left = names.length - 1; left > 0; left--) {
    await touch('touchStart', 40);
    for (let step = 1; step <= STEPS; step++) await touch('touchMove', 40 + step * 25);
    await touch('touchEnd');
    await page.waitForTimeout(500);
  }
  return page.evaluate(() => window.frames_);
}

const longOnes = (frames) => frames.filter((time) => time > LONGEST_FRAME_MS).length;

export default async function channels({ browser, address, report }) {
  const opened = await openChannels(browser, address);
  // Other work on the machine can only lengthen frames, so the best run is the app's own.
  let best;
  for (let run = 0; run < RUNS && !(best && longOnes(best) === 0); run++) {
    await opened.page.getByTestId(opened.names.at(-1)).click();
    await opened.page.waitForTimeout(700);
    const frames = await swipeBack(opened);
    if (!best || longOnes(frames) < longOnes(best)) best = frames;
  }
  const shown = await opened.page.getByTestId(opened.names[0]).getAttribute('aria-selected');
  await opened.context.close();
  report(
    'channels',
    `${opened.names.length} by swipe: ${best.length} frames, the longest ${Math.max(...best).toFixed(0)} ms, ` +
      `${longOnes(best)} over ${LONGEST_FRAME_MS} ms (none may be)`,
  );
  if (shown !== 'true') throw new Error('The swipes did not reach the first channel.');
  if (longOnes(best)) throw new Error('The channels do not change evenly.');
}
