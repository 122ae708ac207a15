/** Runs every check of the project; the last line counts what passed and what failed. */
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { createServer } from 'node:net';
import { availableParallelism } from 'node:os';

import { run } from './lib/run.mjs';
import { installBrowser, installPackages } from './lib/setup.mjs';

const REPORTS = '.cache/reports';
let passed = 0;
let failed = 0;
/** Tests that passed only when they were repeated. */
const unsteady = [];

function count(name, good, bad, since) {
  passed += good;
  failed += bad;
  const seconds = Math.round((Date.now() - since) / 1000);
  const tests = good + bad > 1 ? `${bad ? `${bad} of ` : ''}${good + bad}, ` : '';
  console.log(`${bad ? '✗' : '✓'} ${name} (${tests}${seconds} s)`);
}

/** A check that passes or fails as a whole; it says something only when it fails. */
const check = (name, command, args, env) => async () => {
  const since = Date.now();
  const { code, output } = await run(command, args, { quiet: true, env });
  if (code !== 0) console.log(output);
  count(name, code === 0 ? 1 : 0, code === 0 ? 0 : 1, since);
};

/** A test runner that writes a report; one that leaves no report, or ran nothing, has failed. */
const suite = (name, args, { quiet, read }) => async () => {
  const since = Date.now();
  const report = `${REPORTS}/${name.replaceAll(' ', '-')}.json`;
  rmSync(report, { force: true });
  const env = { PLAYWRIGHT_JSON_OUTPUT_NAME: report };
  const { code, output } = await run('npx', args(report), { quiet, env });
  let good = 0;
  let bad = 0;
  try {
    [good, bad] = read(JSON.parse(readFileSync(report, 'utf8')));
  } catch {
    bad = 1;
  }
  if (bad === 0 && (code !== 0 || good === 0)) bad = 1;
  if (bad) console.log(output.replace(/^PASS .*\n/gm, ''));
  count(name, good, bad, since);
};

const bundle = (platform) => check(`${platform} bundle`, process.execPath, ['scripts/release-bundle.mjs', platform]);

const unitTests = suite(
  'unit tests',
  (report) => ['jest', '--maxWorkers=50%', '--json', `--outputFile=${report}`],
  {
    quiet: true,
    read: (report) => [report.numPassedTests, report.numFailedTests + report.numRuntimeErrorTestSuites],
  },
);

/** The tests of a report that needed several attempts, by place and title. */
const flakyIn = ({ specs = [], suites = [] }) => [
  ...specs
    .filter(({ tests }) => tests.some(({ status }) => status === 'flaky'))
    .map(({ file, line, title }) => `${file}:${line} ${title}`),
  ...suites.flatMap(flakyIn),
];

const browserTests = suite('browser tests', () => ['playwright', 'test', '--reporter=dot,json'], {
  read: (report) => {
    unsteady.push(...flakyIn(report));
    return [report.stats.expected + report.stats.flaky, report.stats.unexpected];
  },
});

/** A port that nothing listens on. */
const freePort = () =>
  new Promise((found) => {
    const server = createServer().listen(0, '127.0.0.1', () => {
      const { port } = server.address();
      server.close(() => found(String(port)));
    });
  });

/** Runs the checks side by side, so many at a time. */
async function runAll(checks, atOnce) {
  const waiting = [...checks];
  const work = async () => {
    while (waiting.length) await waiting.shift()();
  };
  await Promise.all(Array.from({ length: atOnce }, work));
}

await installPackages();
mkdirSync(REPORTS, { recursive: true });

// The longest come first.
const independent = [
  unitTests,
  bundle('android'),
  bundle('ios'),
  check('web bundle', process.execPath, ['scripts/build.mjs']),
  check('lint', 'npx', ['eslint', '.', '--max-warnings', '0']),
  check('types', 'npx', ['tsc', '--noEmit']),
];
await runAll(independent, Math.max(1, Math.floor(availableParallelism() / 2)));

// These have the machine to themselves, since they tell a slow app from a broken one by time.
if (await installBrowser()) {
  process.env.E2E_PORT = await freePort();
  await browserTests();
} else count('browser tests', 0, 1, Date.now());

if (unsteady.length) console.log(['Passed only when repeated:', ...unsteady].join('\n  '));
console.log(`${passed} passed, ${failed} failed`);
process.exitCode = failed ? 1 : 0;
