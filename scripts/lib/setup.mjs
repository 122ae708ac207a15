import { existsSync, rmSync } from 'node:fs';

import { must } from './run.mjs';
import { onceFor } from './stamp.mjs';

/** Installs the packages that the lock names, when they are missing or the lock has changed. */
export async function installPackages() {
  if (!existsSync('node_modules/.package-lock.json')) rmSync('.cache/stamps/packages', { force: true });
  await onceFor('packages', ['package.json', 'package-lock.json'], async () => {
    console.log('Installing packages…');
    await must('npm', ['ci', '--no-audit', '--no-fund'], { quiet: true });
  });
}
