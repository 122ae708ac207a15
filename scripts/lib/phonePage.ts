import { type Browser, chromium, type Page } from '@playwright/test';

import { type AccountKind, App, furnish } from '../../e2e/app';
import { knownPlace, phone } from '../../e2e/phoneOptions';
import { findBrowser } from './chromium';

const CALM_MS = 600;
const PATIENCE_MS = 10_000;

/** What both commands that take pictures can be told. */
export const PHONE_OPTIONS = {
  as: { type: 'string', default: 'visitor' },
  font: { type: 'string', default: '0' },
  width: { type: 'string', default: String(phone.viewport.width) },
  os: { type: 'string', default: 'android' },
} as const;

type Phone = { as: string; font: string; width: string; os: string; /** Pixels to a point. */ scale?: number };

/** The running app on a phone of that kind, with nothing in the way of its first screen. */
export async function openPhone({ as, font, width, os, scale = phone.deviceScaleFactor }: Phone) {
  const address = `http://localhost:${process.env.PORT ?? 4680}`;
  const browser: Browser = await chromium.launch({ executablePath: findBrowser() });
  try {
    const context = await browser.newContext({
      ...phone,
      ...knownPlace,
      deviceScaleFactor: scale,
      viewport: { ...phone.viewport, width: Number(width) },
      baseURL: address,
    });
    // The code that goes to the page calls this helper of the compiler, which the page lacks.
    await context.addInitScript('globalThis.__name = (value) => value');
    await furnish(context, 'usual', { fontSize: { size: Number(font) } });
    const page = await context.newPage();
    page.on('pageerror', (error) => console.error(`Uncaught: ${error.message}`));
    page.on('console', (line) => line.type() === 'error' && console.error(line.text()));
    const app = new App(page, 'usual', as as AccountKind | 'visitor');
    await page.goto('/').catch(() => {
      throw new Error(`Nothing answers at ${address}: TEST_HOOKS=1 npm start, or set PORT.`);
    });
    if (!(await page.locator('html[data-test-hooks]').count())) {
      throw new Error(`The server at ${address} was started without TEST_HOOKS=1, or by npm run dev.`);
    }
    await app.open(`/?os=${os}`);
    return { app, page, comeToRest: watchRequests(page), close: () => browser.close() };
  } catch (error) {
    await browser.close();
    throw error;
  }
}

/** Returns what resolves once nothing loads and nothing has been asked for during a moment, or patience ends. */
function watchRequests(page: Page): () => Promise<void> {
  const open = new Set<unknown>();
  let last = 0;
  page.on('request', (request) => {
    open.add(request);
    last = Date.now();
  });
  for (const event of ['requestfinished', 'requestfailed'] as const) {
    page.on(event as 'requestfinished', (request) => {
      open.delete(request);
      last = Date.now();
    });
  }
  const isLoading = () => page.getByTestId('loading-view').first().isVisible();
  return async () => {
    last = Date.now();
    const end = last + PATIENCE_MS;
    while (Date.now() < end && (open.size > 0 || Date.now() - last < CALM_MS || (await isLoading()))) {
      await new Promise((done) => setTimeout(done, 50));
    }
  };
}
