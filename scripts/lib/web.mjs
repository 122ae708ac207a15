import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';

import { must } from './run.mjs';
import { splitShared } from './sharedScript.mjs';
import { onceFor } from './stamp.mjs';

export const WEB_FOLDER = 'dist/web';
const SOURCES = ['index.ts', 'src', 'imgs', 'public', 'app.json', 'metro.config.js', 'package-lock.json', 'scripts/lib'];

/** Builds the web app when its sources have changed. */
export async function buildWeb() {
  try {
    readFileSync(`${WEB_FOLDER}/test.html`);
  } catch {
    rmSync('.cache/stamps/web', { force: true });
  }
  await onceFor('web', SOURCES, async () => {
    console.log('Building the web app…');
    await must('npx', ['expo', 'export', '--platform', 'web', '--output-dir', WEB_FOLDER], {
      quiet: true,
      env: { CI: '1', EXPO_PUBLIC_GALLERY: '1', EXPO_PUBLIC_DEVELOPER_CODE: 'qjx' },
    });
    finishPage();
  });
}

const SCRIPTS = '/_expo/static/js/web/';
/** What every start draws next, in the order in which it is needed. */
const NEXT = ['MainView', 'HomePage'];

const named = (name, file) => `<meta name="${name}" content="${SCRIPTS}${file}" />`;

/** Has browsers compile a script while they load it, aside from the page's own work, and not piece by piece as it runs. */
function compileAtOnce(file) {
  const path = WEB_FOLDER + SCRIPTS + file;
  writeFileSync(path, `//# allFunctionsCalledOnLoad\n${readFileSync(path, 'utf8')}`);
}

/**
 * The first picture needs only the entry script, so the page merely names the ones after it: those
 * that it can fetch ahead, while the ones before them run, and the one that all other screens need.
 * The page for tests has the hooks, and no worker that would keep requests from them.
 */
function finishPage() {
  const path = `${WEB_FOLDER}/index.html`;
  const built = readdirSync(WEB_FOLDER + SCRIPTS);
  const next = NEXT.map((name) => built.find((file) => file.startsWith(`${name}-`)));
  const plain = readFileSync(path, 'utf8');
  const [entry] = plain.match(/(?<=js\/web\/)index-\w+\.js(?=" defer)/);
  const page = plain.replace(/<script src="[^"]*(__common-[^"]*)" defer><\/script>/, (_, shared) => {
    const { start, rest } = splitShared(WEB_FOLDER + SCRIPTS, shared, [entry, ...next]);
    [entry, start, ...next].forEach(compileAtOnce);
    return [start, ...next].map((file) => named('next-script', file)).join('') + named('shared-script', rest);
  });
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
