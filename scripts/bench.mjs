/** Runs the benchmarks: `npm run bench`, or some of them: `npm run bench start lists`. */
import { spawn } from 'node:child_process';
import { readdirSync } from 'node:fs';

import chromium from './lib/chromium.js';
import { installBrowser, installPackages } from './lib/setup.mjs';
import { buildWeb, WEB_FOLDER } from './lib/web.mjs';

await installPackages();
await buildWeb();
if (!(await installBrowser())) process.exit(1);

/**
 * Loaded only here, since a static import would be resolved before `installPackages` has run.
 */
const { chromium: launcher } = await import('@playwright/test');
const port = process.env.BENCH_PORT ?? '4695';
const address = `http://localhost:${port}`;
const server = spawn(process.execPath, ['--import', 'tsx', 'server/main.ts'], {
  stdio: ['ignore', 'pipe', 'inherit'],
  env: { ...process.env, PORT: port, TEST_HOOKS: '1', WEB_FOLDER },
});
// Covers the steps before the `try` as well: if the browser fails to launch, the server would
// otherwise live on and hold the port.
process.on('exit', () => server.kill());
// The server's first output is taken as the sign that it is ready, which is why its stdout is
// piped.
await new Promise((ready) => server.stdout.once('data', ready));

const browser = await launcher.launch({ executablePath: chromium.findChromium() });
const report = (name, text) => console.log(`${name}: ${text}`);
const wanted = process.argv.slice(2);
const files = readdirSync('scripts/bench').filter((name) => name.endsWith('.bench.mjs'));
try {
  for (const file of files) {
    // `lists` selects `lists.bench.mjs`; without names every benchmark runs.
    if (wanted.length && !wanted.includes(file.replace('.bench.mjs', ''))) continue;
    const { default: bench } = await import(`./bench/${file}`);
    // One after the other, so that they don't slow each other. A benchmark that throws ends the
    // run, and the later ones are left out.
    await bench({ browser, address, report });
  }
} finally {
  await browser.close();
  server.kill();
}
