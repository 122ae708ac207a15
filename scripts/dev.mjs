/** Serves the app with live reload: the data server answers first and hands the rest to the bundler. */
import { spawn } from 'node:child_process';

import { installPackages } from './lib/setup.mjs';

await installPackages();

const bundlerPort = process.env.BUNDLER_PORT ?? '8081';
const env = { ...process.env, BUNDLER_PORT: bundlerPort, EXPO_PUBLIC_GALLERY: '1' };
const children = [
  spawn('npx', ['expo', 'start', '--web', '--port', bundlerPort], { stdio: 'inherit', env: { ...env, BROWSER: 'none' } }),
  spawn(process.execPath, ['--import', 'tsx', '--watch', 'server/dev.ts'], { stdio: 'inherit', env }),
];

const stop = () => children.forEach((child) => child.kill());
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, stop);
children.forEach((child) => child.on('exit', stop));
