import { readFileSync, rmSync, writeFileSync } from 'node:fs';

import { must } from './run.mjs';
import { onceFor } from './stamp.mjs';

export const WEB_FOLDER = 'dist/web';
const SOURCES = ['index.ts', 'src', 'imgs', 'public', 'app.json', 'metro.config.js', 'package-lock.json', 'scripts/lib/web.mjs'];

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
      env: { CI: '1', EXPO_PUBLIC_GALLERY: '1' },
    });
    finishPage();
  });
}

/**
 * The first picture needs only the entry script, so the page merely names the one that later
 * screens share. The page for tests differs in one attribute.
 */
function finishPage() {
  const path = `${WEB_FOLDER}/index.html`;
  const page = readFileSync(path, 'utf8').replace(
    /<script src="([^"]*__common-[^"]*)" defer><\/script>/,
    '<meta name="later-script" content="$1" />',
  );
  writeFileSync(path, page);
  writeFileSync(`${WEB_FOLDER}/test.html`, page.replace('<html ', '<html data-test-hooks="1" '));
}
