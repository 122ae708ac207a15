/** From the tap on a row to the readable article, beside the time that the same HTML takes in an empty frame. */
import { median } from './measure.mjs';

/**
 * An odd number, so the median is a measured time: the eighth of fifteen.
 */
const RUNS = 15;
const ARTICLE = { id: 300301, type: 'news', text: '打开文章', time: '17:30', hits: 1 };
const WORDS = '一、本周行情回顾';

/** In every page and frame: notes when the words are drawn. */
function noteWords(words) {
  const look = () => {
    if (window !== window.top && document.body?.innerText.includes(words)) {
      // The timeout runs after the frame with the words has been prepared. `Date.now()` is used
      // because the tap is noted in another document, and `performance.now()` counts from each
      // document's own start.
      requestAnimationFrame(() => setTimeout(() => (window.drawnAt = Date.now())));
    } else {
      requestAnimationFrame(look);
    }
  };
  look();
}

/**
 * Works for the app's article and the bare frame alike: it waits for the frame, then for the mark
 * that `noteWords` sets inside it.
 */
async function drawnAt(page, frameOf) {
  const frame = await (await page.waitForSelector(frameOf)).contentFrame();
  await frame.waitForFunction(() => window.drawnAt);
  return { time: await frame.evaluate(() => window.drawnAt), frame };
}

/** Opens a list with the article in it; the first opening also fetches the screen's code. */
async function openTwice(context, address) {
  const page = await context.newPage();
  await page.goto(address);
  await page.waitForFunction(() => window.__app?.routes().length > 0);
  const body = { ok: true, code: 0, message: '', returnValue: [ARTICLE] };
  // Has to come before the screen is pushed, as the list's request is to get this answer.
  await page.request.post(`${address}/__test/next`, { data: { action: 'gallery/feed.do', body } });
  await page.evaluate(() => window.__app.push('GalleryPage', { title: '频道资讯' }));
  const row = page.getByText(ARTICLE.text);
  await row.waitFor();
  // In the capture phase at the window, the time is noted before the row's own handler begins its
  // work.
  await page.evaluate(() =>
    window.addEventListener('click', () => (window.tappedAt = Date.now()), { capture: true }),
  );

  const times = [];
  let html = '';
  for (let opening = 0; opening < 2; opening++) {
    await page.waitForTimeout(800);
    await row.click();
    const { time, frame } = await drawnAt(page, 'iframe');
    times.push(time - (await page.evaluate(() => window.tappedAt)));
    // The document as it stands once drawn, with what its scripts have changed by then.
    html = await frame.content();
    await page.evaluate(() => window.__app.back());
    // If the old frame were still there, the next round would find it and read its old `drawnAt`,
    // a time before the new tap.
    await page.waitForSelector('iframe', { state: 'detached' });
  }
  await page.close();
  return { times, html };
}

/**
 * Measures the lower bound: the HTML alone in a frame, from just before the frame is inserted
 * until its words are drawn. The page comes from the same server, so relative addresses in the
 * HTML resolve against it.
 */
async function emptyFrame(context, address, html) {
  const page = await context.newPage();
  await page.goto(`${address}/data/news/share.do`);
  const started = await page.evaluate((srcdoc) => {
    const frame = Object.assign(document.createElement('iframe'), { srcdoc });
    frame.sandbox.add('allow-scripts');
    frame.style.cssText = 'width: 390px; height: 700px';
    const now = Date.now();
    document.body.replaceChildren(frame);
    return now;
  }, html);
  const { time } = await drawnAt(page, 'iframe');
  await page.close();
  return time - started;
}

export default async function article({ browser, address, report }) {
  const first = [];
  const later = [];
  const plain = [];
  // A new context for each run has an empty cache, so `times[0]` includes fetching the screen's
  // code each time.
  for (let run = 0; run < RUNS; run++) {
    const context = await browser.newContext({ viewport: { width: 390, height: 844 }, hasTouch: true });
    await context.addInitScript(noteWords, WORDS);
    const { times, html } = await openTwice(context, address);
    first.push(times[0]);
    later.push(times[1]);
    // In the same context, as `noteWords` is installed there and files fetched by the article are
    // cached for both.
    plain.push(await emptyFrame(context, address, html));
    await context.close();
  }
  report(
    'article',
    `readable ${median(later)} ms after the tap (${median(first)} ms the first time), ` +
      `the same HTML in an empty frame ${median(plain)} ms`,
  );
}
