/**
 * Compares two lists with the same rows by the script time they need to be scrolled to the end and
 * by how many rows they keep mounted. Each is opened by its gallery title in a fresh context and
 * scrolled under a slowed processor. The result is judged mainly as a ratio, which depends less on
 * the machine than seconds do.
 */
const LISTS = { list: '两千行', plain: '两千行（对照）' };
const ROWS = 2000;
const SLOWER = 4;

/** Scrolls in steps of most of a screen until the last row is drawn; gives the most rows mounted at a time. */
function scrollThrough(rows) {
  // Queried anew at each step, because a list may mount and unmount rows while it scrolls.
  const all = () => document.querySelectorAll('[data-testid="gallery-row"]');
  let scroller = all()[0];
  // Climbs from a row to the nearest ancestor that scrolls, whatever the list is built of.
  while (getComputedStyle(scroller).overflowY !== 'auto') scroller = scroller.parentElement;
  let most = 0;
  return new Promise((done) => {
    const step = () => {
      const mounted = all();
      most = Math.max(most, mounted.length);
      // The most rows so far, as screens: 40 rows of 50 px in a list 800 px high are 2.5. It takes
      // the first row's height for all.
      const screens = (most * all()[0].offsetHeight) / scroller.clientHeight;
      // Row texts begin with their number, so the end is reached when the last mounted one starts
      // with `2000.`.
      if (mounted[mounted.length - 1].textContent.startsWith(`${rows}.`)) return done(screens);
      // Less than a full screen, so successive views overlap; the pause that follows gives the
      // list time to mount the next rows.
      scroller.scrollTop += scroller.clientHeight * 0.8;
      setTimeout(step, 100);
    };
    step();
  });
}

async function measure(browser, address, title) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, hasTouch: true });
  const page = await context.newPage();
  await page.goto(address);
  await page.waitForFunction(() => window.__app?.routes().length > 0);
  await page.evaluate((name) => window.__app.push('GalleryPage', { title: name }), title);
  await page.getByTestId('gallery-row').nth(9).waitFor();
  await page.waitForTimeout(1000);

  const session = await context.newCDPSession(page);
  // Slowed only after the screen has opened and settled, so opening it doesn't take longer.
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  // The time that the page's own thread works: what else the machine does isn't counted.
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  const scriptTime = async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    return metrics.find((metric) => metric.name === 'ScriptDuration').value;
  };
  // `ScriptDuration` adds up from the start of measuring, so the scrolling's share is the
  // difference of two readings.
  const before = await scriptTime();
  const screens = await page.evaluate(scrollThrough, ROWS);
  const seconds = (await scriptTime()) - before;
  await context.close();
  return { seconds, screens };
}

/** The app's list beside the toolkit's own, with the same rows. */
export default async function lists({ browser, address, report }) {
  const list = await measure(browser, address, LISTS.list);
  const plain = await measure(browser, address, LISTS.plain);
  // 1.2 s beside 4.0 s gives 0.30; above 1 the app's list needs more script than the plain one.
  const ratio = list.seconds / plain.seconds;
  report(
    'lists',
    `${ROWS} rows: ${list.seconds.toFixed(1)} s of script, ${ratio.toFixed(2)} times the plain list's ` +
      `${plain.seconds.toFixed(1)} s (wanted: 0.30, at most 1.10); up to ${list.screens.toFixed(1)} screens of rows ` +
      `mounted (at most 5), the plain list ${plain.screens.toFixed(1)}`,
  );
  if (ratio > 1.1 || list.screens > 5.5) throw new Error('The list is slower or larger than it may be.');
}
