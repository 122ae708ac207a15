import { expect, test } from '../app';
import { areas, openedWith, screensOf } from '../screens';

/** Opens one screen after another inside the page; resolves to what is wrong with those that fail. */
async function openEach(screens: [name: string, data?: object][]): Promise<string[]> {
  const PATIENCE_MS = 8000;
  /** What has arrived is drawn after this. */
  const FRAMES = 3;
  const { push, back, routes } = (window as any).__app;
  const tabBar = document.querySelector('[data-testid="tab-HomePage"]')!;
  const { fetch } = window;
  let awaited = 0;
  window.fetch = (...request) => {
    awaited++;
    return fetch(...request).finally(() => awaited--);
  };

  const problem = (name: string) => {
    if (!routes().some((route: { name: string }) => route.name === name)) return 'does not open';
    // The navigator hides what a screen covers and draws the top screen last.
    const top = tabBar.closest('[style*="display: none"]')?.parentElement?.lastElementChild;
    if (!(top instanceof HTMLElement)) return 'is not shown';
    if (top.querySelector('[data-testid="part-failed"]')) return 'can not be drawn';
    if (awaited || top.querySelector('[data-testid="loading-view"]')) return 'goes on loading';
    return top.innerText.trim() || top.querySelector('img, svg, iframe, input') ? null : 'is blank';
  };

  const problems: string[] = [];
  for (const [name, data] of screens) {
    push(name, data, 'null');
    const end = performance.now() + PATIENCE_MS;
    let found: string | null = null;
    for (let good = 0; good < FRAMES && performance.now() < end; good = found ? 0 : good + 1) {
      await new Promise(requestAnimationFrame);
      found = problem(name);
    }
    if (found) problems.push(`${name} ${found}`);
    while (routes().length > 1) back();
  }
  return problems;
}

test.use({ as: 'member', nulls: 'left out' });

for (const area of areas) {
  test(`every screen opens: ${area}`, async ({ app, page }) => {
    const errors: string[] = [];
    page.on('console', (line) => {
      if (line.type() === 'error') errors.push(`${line.text()} ${line.location().url}`);
    });
    await app.open();
    const screens = screensOf(area).map((name): [string, object?] => [name, openedWith[name]]);
    expect(screens).not.toEqual([]);
    expect(await page.evaluate(openEach, screens)).toEqual([]);
    expect(errors, 'errors in the console').toEqual([]);
  });
}
