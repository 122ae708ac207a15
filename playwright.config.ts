/*
 * Runs the browser tests in `e2e` as a phone against the server that `scripts/start.mjs` starts.
 * Outside CI a server already on the port is reused, and then the `env` given here doesn't reach
 * it.
 */
import { defineConfig } from '@playwright/test';

import { phone } from './e2e/phoneOptions';
import { START_TIME } from './e2e/startTime';
import { findBrowser } from './scripts/lib/chromium';

/**
 * Tests, server and Playwright's wait for the server share this number, so `E2E_PORT` moves them
 * together.
 */
const port = Number(process.env.E2E_PORT ?? 4690);

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: '50%',
  timeout: 60_000,
  expect: { timeout: 10_000 },
  retries: process.env.CI ? 2 : 0,
  forbidOnly: Boolean(process.env.CI),
  reporter: [['list']],
  use: {
    ...phone,
    // Four times the points to draw would show no more faults.
    deviceScaleFactor: 1,
    baseURL: `http://localhost:${port}`,
    screenshot: 'only-on-failure',
    launchOptions: { executablePath: findBrowser() },
  },
  webServer: {
    command: 'node scripts/start.mjs',
    port,
    reuseExistingServer: !process.env.CI,
    timeout: 300_000,
    env: { PORT: String(port), TEST_HOOKS: '1', START_TIME },
  },
});
