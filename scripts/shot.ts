/**
 * Takes a phone screenshot of a screen of the running app:
 * `npm run shot -- <route or tab label> [json data] [--as member] [--font 6] [--width 320] [--out file]`,
 * or those of the README: `npm run shot -- --readme`.
 */
import { writeFile } from 'node:fs/promises';
import { parseArgs } from 'node:util';

import { type Browser, chromium, type Page } from '@playwright/test';
import sharp from 'sharp';

import { type AccountKind, App, furnish } from '../e2e/app';
import { knownPlace, phone } from '../e2e/phoneOptions';
import { findBrowser } from './lib/chromium';

const USAGE =
  'npm run shot -- <route, or label of a tab> [json data]' +
  ' [--as member|trial|author|visitor] [--font 0..6] [--width points] [--os android|ios] [--out file]\n' +
  'npm run shot -- --readme';
const CALM_MS = 600;
const PATIENCE_MS = 10_000;

/** Resolves once nothing loads and nothing has been asked for during a moment, or patience ends. */
async function comeToRest(page: Page): Promise<void> {
  let last = Date.now();
  let open = 0;
  const count = (change: number) => () => {
    open += change;
    last = Date.now();
  };
  page.on('request', count(1));
  page.on('requestfinished', count(-1));
  page.on('requestfailed', count(-1));
  const end = Date.now() + PATIENCE_MS;
  const isLoading = () => page.getByTestId('loading-view').first().isVisible();
  while (Date.now() < end && (open > 0 || Date.now() - last < CALM_MS || (await isLoading()))) {
    await new Promise((done) => setTimeout(done, 50));
  }
}

type Shot = { name: string; data?: unknown; as: string; font: string; width: string; os: string; out: string };

async function take(browser: Browser, { name, data, as, font, width, os, out }: Shot): Promise<void> {
  const address = `http://localhost:${process.env.PORT ?? 4680}`;
  const context = await browser.newContext({
    ...phone,
    ...knownPlace,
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
    throw new Error(`The server at ${address} was started without TEST_HOOKS=1.`);
  }
  await app.open(`/?os=${os}`);
  const tab = page.getByRole('tab', { name, exact: true });
  if (await tab.count()) await tab.last().click();
  else {
    await app.push(name, data);
    if ((await app.routeNames()).at(-1) !== name) console.error(`No screen "${name}" opened.`);
  }
  await comeToRest(page);
  await page.screenshot({ path: out });
  await context.close();
  console.log(out);
}

/** The README shows these side by side. */
const README_SHOTS: [file: string, name: string, data?: object][] = [
  ['home', '首页'],
  ['prices', '行情'],
  ['history', 'SpotHistoryTrendPage', { data: { id: 1716000, item: '张家港重废≥6mm' } }],
  ['adjustments', 'OtherSteelAdjustPricePage', { id: 3, pid: 21, pName: '钢厂调价' }],
  ['lots', '处置'],
  ['authors', 'ZelvoNumberListPage', { type: 'news' }],
];
const README_WIDTH = 260;

async function takeForReadme(browser: Browser, usual: Omit<Shot, 'name' | 'out'>): Promise<void> {
  for (const [file, name, data] of README_SHOTS) {
    const out = `docs/${file}.png`;
    await take(browser, { ...usual, as: 'member', name, data, out });
    await writeFile(out, await sharp(out).resize(README_WIDTH).png({ palette: true, colours: 96 }).toBuffer());
  }
}

async function main(): Promise<void> {
  const { values, positionals } = parseArgs({
    allowPositionals: true,
    options: {
      as: { type: 'string', default: 'visitor' },
      font: { type: 'string', default: '0' },
      width: { type: 'string', default: String(phone.viewport.width) },
      os: { type: 'string', default: 'android' },
      out: { type: 'string' },
      readme: { type: 'boolean' },
    },
  });
  const [name, json] = positionals;
  if (!name && !values.readme) throw new Error(USAGE);

  const browser = await chromium.launch({ executablePath: findBrowser() });
  try {
    if (values.readme) await takeForReadme(browser, values);
    else {
      const data: unknown = json && JSON.parse(json);
      await take(browser, { ...values, name, data, out: values.out ?? `.cache/shots/${name}.png` });
    }
  } finally {
    await browser.close();
  }
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
