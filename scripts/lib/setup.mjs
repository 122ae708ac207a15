import { existsSync, statSync } from 'node:fs';

import chromium from './chromium.js';
import { must, run } from './run.mjs';
import { onceFor } from './stamp.mjs';

const { findChromium, hasLeanBrowser } = chromium;

const changedAt = (path) => (existsSync(path) ? statSync(path).mtimeMs : 0);

/** Installs the packages that the lock names, when they are missing or the lock has changed since. */
export async function installPackages() {
  if (changedAt('node_modules/.package-lock.json') >= changedAt('package-lock.json')) return;
  console.log('Installing packages…');
  await must('npm', ['ci', '--no-audit', '--no-fund'], { quiet: true });
}

const canInstall = () => process.getuid?.() === 0 && existsSync('/usr/bin/apt-get');

const aptGet = (...args) =>
  run('apt-get', args, { quiet: true, env: { DEBIAN_FRONTEND: 'noninteractive' } });

/** Answers whether a browser is there for tests; it installs one where the system's packages allow. */
export async function installBrowser() {
  if (!findChromium() && canInstall()) {
    console.log('Installing a browser for the tests…');
    await aptGet('update');
    await aptGet('install', '-y', 'chromium', 'fonts-noto-cjk');
  }
  if (!findChromium()) {
    console.error(
      'The browser tests need Chromium: install it with your system\'s packages ("chromium"), ' +
        'or set CHROMIUM to the path of one.',
    );
    return false;
  }
  if (!process.env.CHROMIUM && !hasLeanBrowser() && canInstall()) {
    // Not every system has it, so it is tried once.
    await onceFor('lean-browser', ['scripts/lib/setup.mjs'], async () => {
      await aptGet('update');
      await aptGet('install', '-y', 'chromium-headless-shell');
    });
  }
  return true;
}
