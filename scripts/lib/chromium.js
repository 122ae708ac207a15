const { existsSync } = require('node:fs');
const { delimiter, join } = require('node:path');

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
/** Chromium without windows, sound and cameras: it needs half the time. */
const LEAN = ['chromium-headless-shell'];

function findOnPath(names) {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return names.flatMap((name) => folders.map((folder) => join(folder, name))).find(existsSync);
}

/** The full browser, which alone records: the one that CHROMIUM names, else the first on the PATH. */
const findChromium = () => process.env.CHROMIUM || findOnPath(NAMES);

/** The browser for all that a lean one can do. */
const findBrowser = () => process.env.CHROMIUM || findOnPath([...LEAN, ...NAMES]);

module.exports = { findBrowser, findChromium, hasLeanBrowser: () => Boolean(findOnPath(LEAN)) };
