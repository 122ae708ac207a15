import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';

import { withFirstPicture } from './firstPicture.mjs';
import publicSettings from './publicSettings.js';
import { must } from './run.mjs';
import { splitShared } from './sharedScript.mjs';
import { onceFor } from './stamp.mjs';

export const WEB_FOLDER = 'dist/web';
const SETTINGS = ['app.json', 'babel.config.js', 'metro.config.js', 'package-lock.json'];
const SOURCES = ['index.ts', 'src', 'imgs', 'public', 'scripts/lib', ...SETTINGS];

/** Builds the web app when its sources have changed. */
export async function buildWeb() {
  try {
    readFileSync(`${WEB_FOLDER}/test.html`);
  } catch {
    rmSync('.cache/stamps/web', { force: true });
  }
  const build = async () => {
    console.log('Building the web app…');
    await must('npx', ['expo', 'export', '--platform', 'web', '--output-dir', WEB_FOLDER], {
      quiet: true,
      env: { CI: '1', EXPO_PUBLIC_GALLERY: '1', EXPO_PUBLIC_DEVELOPER_CODE: 'qjx' },
    });
    await finishPage();
  };
  await onceFor('web', SOURCES, build, publicSettings());
}

const SCRIPTS = '/_expo/static/js/web/';
/** The scripts of the first tab, after the one that draws the first picture. */
const NEXT = ['MainView', 'HomePage'];

/** Has browsers compile a script while they load it, aside from the page's own work, and not piece by piece as it runs. */
function compileAtOnce(file) {
  const path = WEB_FOLDER + SCRIPTS + file;
  writeFileSync(path, `//# allFunctionsCalledOnLoad\n${readFileSync(path, 'utf8')}`);
}

/**
 * The page shows the first picture by itself. It loads the scripts of the first tab side by side, runs
 * them in order, and merely names the one that all other screens need.
 * The page for tests has the hooks, and no worker that would keep requests from them.
 */
async function finishPage() {
  const path = `${WEB_FOLDER}/index.html`;
  const built = readdirSync(WEB_FOLDER + SCRIPTS);
  const next = NEXT.map((name) => built.find((file) => file.startsWith(`${name}-`)));
  const plain = readFileSync(path, 'utf8');
  const [entry] = plain.match(/(?<=js\/web\/)index-\w+\.js(?=" defer)/);
  const drawn = await withFirstPicture(plain, WEB_FOLDER);
  const [common, shared] = drawn.match(/<script src="[^"]*(__common-[^"]*)" defer><\/script>/);
  const { start, rest } = splitShared(WEB_FOLDER + SCRIPTS, shared, [entry, ...next]);
  [entry, start, ...next].forEach(compileAtOnce);
  const later = [start, ...next].map((file) => `<script src="${SCRIPTS}${file}" defer data-next></script>`);
  const page = drawn
    .replace(common, `<meta name="shared-script" content="${SCRIPTS}${rest}" />`)
    .replace('</body>', `${later.join('')}</body>`);
  const worker = '/script-store.js';
  fillStore(WEB_FOLDER + worker, page.match(/[^"]+\.js(?=")/g));
  writeFileSync(path, page.replace('</head>', `<meta name="script-store" content="${worker}" /></head>`));
  writeFileSync(`${WEB_FOLDER}/test.html`, page.replace('<html ', '<html data-test-hooks="1" '));
}

/** The worker gets the names of the scripts to store, so another build has another worker. */
function fillStore(path, scripts) {
  const worker = readFileSync(path, 'utf8');
  const filled = worker.replace(/(?<=^const SCRIPTS = ).*(?=;$)/m, JSON.stringify(scripts));
  if (filled === worker) throw new Error(`${path} has no place for the scripts.`);
  writeFileSync(path, filled);
}
