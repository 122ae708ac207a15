/** The smallest app that the toolkit makes, served beside ours: the yardstick for how fast ours starts. */
import { spawn } from 'node:child_process';
import { resolve } from 'node:path';

import { must } from '../lib/run.mjs';
import { median, timeToDraw } from './measure.mjs';

const PORT = '4696';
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

/** The median times, in turns, until the small app shows its text and ours what is given. */
export async function besideOneText(browser, address, wanted, isSecond) {
  await build();
  const server = spawn(process.execPath, ['--import', 'tsx', 'server/main.ts'], {
    stdio: ['ignore', 'pipe', 'inherit'],
    env: { ...process.env, PORT, TEST_HOOKS: '', WEB_FOLDER: 'dist/one-text' },
  });
  await new Promise((ready) => server.stdout.once('data', ready));

  const times = { ours: [], oneText: [] };
  try {
    for (let run = 0; run < RUNS; run++) {
      times.oneText.push(await timeToDraw(browser, `http://localhost:${PORT}`, '首页', isSecond));
      times.ours.push(await timeToDraw(browser, address, wanted, isSecond));
    }
  } finally {
    server.kill();
  }
  const [ours, oneText] = [median(times.ours), median(times.oneText)];
  return `${ours} ms, one text ${oneText} ms, ratio ${(ours / oneText).toFixed(2)}`;
}
