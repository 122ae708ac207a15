import { existsSync, statSync } from 'node:fs';

import chromium from './chromium.js';
import { must, run } from './run.mjs';

const { findChromium } = chromium;

const changedAt = (path) => (existsSync(path) ? statSync(path).mtimeMs : 0);

/** Installs the packages that the lock names, when they are missing or the lock has changed since. */
export async function installPackages() {
  if (changedAt('node_modules/.package-lock.json') >= changedAt('package-lock.json')) return;
  console.log('Installing packages…');
  await must('npm', ['ci', '--no-audit', '--no-fund'], { quiet: true });
}

/** Answers whether a browser is there for tests; it installs one where the system's packages allow. */
export async function installBrowser() {
  if (!findChromium() && process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    console.log('Installing a browser for the tests…');
    await run('apt-get', ['update'], { quiet: true });
    await run('apt-get', ['install', '-y', 'chromium', 'fonts-noto-cjk'], {
      quiet: true,
      env: { DEBIAN_FRONTEND: 'noninteractive' },
    });
  }
  if (findChromium()) return true;
  console.error(
    'The browser tests need Chromium: install it with your system\'s packages ("chromium"), ' +
      'or set CHROMIUM to the path of one.',
  );
  return false;
}
