/** The smallest app that the toolkit makes, served beside ours: the yardstick for how fast ours starts. */
import { spawn } from 'node:child_process';
import { resolve } from 'node:path';

import { must } from '../lib/run.mjs';
import { WEB_FOLDER } from '../lib/web.mjs';
import { median, timeToDraw } from './measure.mjs';

const ONE_TEXT_PORT = '4696';
const OUR_PORT = '4697';
const RUNS = 15;

let built;

/** All benchmarks of a run share one build. */
function build() {
  built ??= must('npx', ['expo', 'export', '--platform', 'web', '--output-dir', resolve('dist/one-text')], {
    quiet: true,
    cwd: 'scripts/bench/one-text',
    env: { CI: '1' },
  });
  return built;
}

/** Serves a build as users get it, without the hooks for tests. */
async function serve(folder, port) {
  const server = spawn(process.execPath, ['--import', 'tsx', 'server/main.ts'], {
    stdio: ['ignore', 'pipe', 'inherit'],
    env: { ...process.env, PORT: port, TEST_HOOKS: '', WEB_FOLDER: folder },
  });
  await new Promise((ready) => server.stdout.once('data', ready));
  return server;
}

/** The median times, in turns, until the small app shows its text and ours what is given. */
export async function besideOneText(browser, wanted, isSecond) {
  await build();
  const servers = [await serve('dist/one-text', ONE_TEXT_PORT), await serve(WEB_FOLDER, OUR_PORT)];
  const timeTo = (port, text) => timeToDraw(browser, `http://localhost:${port}`, text, isSecond);

  const times = { ours: [], oneText: [] };
  try {
    for (let run = 0; run < RUNS; run++) {
      times.oneText.push(await timeTo(ONE_TEXT_PORT, '首页'));
      times.ours.push(await timeTo(OUR_PORT, wanted));
    }
  } finally {
    servers.forEach((server) => server.kill());
  }
  const [ours, oneText] = [median(times.ours), median(times.oneText)];
  return `${ours} ms, one text ${oneText} ms, ratio ${(ours / oneText).toFixed(2)}`;
}
