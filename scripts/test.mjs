/** Runs every check of the project; the last line counts what passed and what failed. */
import { mkdirSync, readFileSync, rmSync } from 'node:fs';

import { run } from './lib/run.mjs';
import { installBrowser, installPackages } from './lib/setup.mjs';
import { buildWeb } from './lib/web.mjs';

const REPORTS = '.cache/reports';
let passed = 0;
let failed = 0;

function count(name, good, bad) {
  passed += good;
  failed += bad;
  console.log(`${bad ? '✗' : '✓'} ${name}`);
}

async function check(name, command, args, env) {
  const { code, output } = await run(command, args, { quiet: true, env });
  if (code !== 0) console.log(output);
  count(name, code === 0 ? 1 : 0, code === 0 ? 0 : 1);
}

/** Runs a test runner that writes a report; one that leaves no report, or ran nothing, has failed. */
async function suite(name, args, env, read) {
  const report = `${REPORTS}/${name.replaceAll(' ', '-')}.json`;
  rmSync(report, { force: true });
  const { code } = await run('npx', args(report), { env: env(report) });
  let good = 0;
  let bad = 0;
  try {
    [good, bad] = read(JSON.parse(readFileSync(report, 'utf8')));
  } catch {
    bad = 1;
  }
  if (bad === 0 && (code !== 0 || good === 0)) bad = 1;
  count(name, good, bad);
}

await installPackages();
mkdirSync(REPORTS, { recursive: true });

await check('types', 'npx', ['tsc', '--noEmit']);
await check('lint', 'npx', ['eslint', '.', '--max-warnings', '0']);
await suite(
  'unit tests',
  (report) => ['jest', '--json', `--outputFile=${report}`],
  () => ({}),
  (report) => [report.numPassedTests, report.numFailedTests + report.numRuntimeErrorTestSuites],
);

for (const platform of ['android', 'ios']) {
  await check(`${platform} bundle`, 'npx', [
    'expo',
    'export',
    '--platform',
    platform,
    '--output-dir',
    `dist/${platform}`,
  ], { CI: '1' });
}
await buildWeb();
count('web bundle', 1, 0);

if (await installBrowser()) {
  await suite(
    'browser tests',
    () => ['playwright', 'test', '--reporter=list,json'],
    (report) => ({ PLAYWRIGHT_JSON_OUTPUT_NAME: report }),
    ({ stats }) => [stats.expected + stats.flaky, stats.unexpected],
  );
} else {
  count('browser tests', 0, 1);
}

console.log(`${passed} passed, ${failed} failed`);
process.exitCode = failed ? 1 : 0;
