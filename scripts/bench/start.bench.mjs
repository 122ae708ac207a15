/** From opening the address to the drawn tab bar, beside an app that shows one text. */
import { spawn } from 'node:child_process';
import { resolve } from 'node:path';

import { must } from '../lib/run.mjs';
import { median, timeToDraw } from './measure.mjs';

const RUNS = 15;
const PORT = '4696';

export default async function start({ browser, address, report }) {
  await must('npx', ['expo', 'export', '--platform', 'web', '--output-dir', resolve('dist/one-text')], {
    quiet: true,
    cwd: 'scripts/bench/one-text',
    env: { CI: '1' },
  });
  const server = spawn(process.execPath, ['--import', 'tsx', 'server/main.ts'], {
    stdio: ['ignore', 'pipe', 'inherit'],
    env: { ...process.env, PORT, TEST_HOOKS: '', WEB_FOLDER: 'dist/one-text' },
  });
  await new Promise((ready) => server.stdout.once('data', ready));

  const times = { ours: [], oneText: [] };
  try {
    for (let run = 0; run < RUNS; run++) {
      times.oneText.push(await timeToDraw(browser, `http://localhost:${PORT}`, '首页'));
      times.ours.push(await timeToDraw(browser, address, '我的'));
    }
  } finally {
    server.kill();
  }
  const [ours, oneText] = [median(times.ours), median(times.oneText)];
  report('start', `tab bar ${ours} ms, one text ${oneText} ms, ratio ${(ours / oneText).toFixed(2)}`);
}
