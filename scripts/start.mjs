/*
 * Prepares packages and the web build, then runs the server as a child process, passing stop
 * signals on and ending when it does.
 */
import { spawn } from 'node:child_process';

import { installPackages } from './lib/setup.mjs';
import { buildWeb, WEB_FOLDER } from './lib/web.mjs';

await installPackages();
await buildWeb();

const server = spawn(process.execPath, ['--import', 'tsx', 'server/main.ts'], {
  stdio: 'inherit',
  env: { ...process.env, WEB_FOLDER },
});
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => server.kill(signal));
// The code is null when a signal ended the server, which counts as 0 here.
server.on('exit', (code) => process.exit(code ?? 0));
