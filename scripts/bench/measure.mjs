const PHONE = { viewport: { width: 390, height: 844 }, deviceScaleFactor: 2 };

/** By then the first start has stored what it keeps. */
const SETTLE_MS = 1500;

export function median(values) {
  return Math.round([...values].sort((a, b) => a - b)[Math.floor(values.length / 2)]);
}

/** A start page's ad would stand before the rest for seconds, a question or an offer over it. */
function showNothingElse() {
  for (const name of Object.keys(localStorage)) if (name.startsWith('@id/adKey/')) localStorage.removeItem(name);
  Object.assign(localStorage, { userPrivacyConfirmCache: 'true', popAds: '{"hide":true}' });
}

/**
 * Opens the address and gives the milliseconds until the text is drawn: without any cache, or for
 * the second start, with what the first one has left.
 */
export async function timeToDraw(browser, address, text, isSecond = false) {
  const context = await browser.newContext(PHONE);
  await context.addInitScript(showNothingElse);
  if (isSecond) {
    const first = await context.newPage();
    await first.goto(address);
    await first.getByText(text).filter({ visible: true }).first().waitFor();
    await first.waitForTimeout(SETTLE_MS);
    await first.close();
  }
  const page = await context.newPage();
  await page.addInitScript((wanted) => {
    // Without a layout, which `innerText` would cause in each frame.
    const look = () => {
      if (document.body?.textContent.includes(wanted)) {
        // The frame that is being prepared shows it.
        setTimeout(() => (window.drawnAt = performance.now()));
      } else {
        requestAnimationFrame(look);
      }
    };
    look();
  }, text);
  await page.goto(address, { waitUntil: 'commit' });
  const time = await (await page.waitForFunction(() => window.drawnAt)).jsonValue();
  await context.close();
  return time;
}

/** The longest that the page's own thread works without a pause, in ms; what else the machine does isn't counted. */
export async function longestTask(browser, page, act) {
  await browser.startTracing(page, { categories: ['toplevel'] });
  await act();
  const { traceEvents } = JSON.parse(String(await browser.stopTracing()));
  const threadOf = ({ pid, tid }) => `${pid} ${tid}`;
  const pages = traceEvents
    .filter(({ name, args }) => name === 'thread_name' && args.name === 'CrRendererMain')
    .map(threadOf);
  const tasks = traceEvents.filter((event) => event.name.endsWith('RunTask') && pages.includes(threadOf(event)));
  if (!tasks.length) throw new Error('The browser has traced no tasks.');
  return Math.round(Math.max(...tasks.map(({ tdur = 0 }) => tdur)) / 1000);
}
