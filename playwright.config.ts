import { defineConfig } from '@playwright/test';

import { findChromium } from './scripts/lib/chromium';

const port = Number(process.env.E2E_PORT ?? 4690);

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: process.env.CI ? 4 : 2,
  timeout: 60_000,
  expect: { timeout: 10_000 },
  retries: process.env.CI ? 2 : 0,
  forbidOnly: Boolean(process.env.CI),
  reporter: [['list']],
  use: {
    baseURL: `http://localhost:${port}`,
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'zh-CN',
    timezoneId: 'Asia/Shanghai',
    screenshot: 'only-on-failure',
    launchOptions: {
      executablePath: findChromium(),
      args: ['--use-fake-device-for-media-stream'],
    },
  },
  webServer: {
    command: 'node scripts/start.mjs',
    port,
    reuseExistingServer: !process.env.CI,
    timeout: 300_000,
    env: { PORT: String(port), TEST_HOOKS: '1' },
  },
});
