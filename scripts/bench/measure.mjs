const PHONE = { viewport: { width: 390, height: 844 }, deviceScaleFactor: 2 };

export function median(values) {
  return Math.round([...values].sort((a, b) => a - b)[Math.floor(values.length / 2)]);
}

/** Opens the address without any cache and gives the milliseconds until the text is drawn. */
export async function timeToDraw(browser, address, text) {
  const context = await browser.newContext(PHONE);
  const page = await context.newPage();
  await page.addInitScript((wanted) => {
    const look = () => {
      if (document.body?.innerText.includes(wanted)) {
        requestAnimationFrame(() => setTimeout(() => (window.drawnAt = performance.now())));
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
