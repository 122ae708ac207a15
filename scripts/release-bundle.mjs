/** Runs the bundling step of a phone's release, and fails on resources that Android would refuse. */
import { readdirSync, rmSync } from 'node:fs';
import { join, parse, relative } from 'node:path';

import { must } from './lib/run.mjs';

const [platform] = process.argv.slice(2);
const folder = `dist/${platform}`;
const resources = `${folder}/res`;

/** Android names a resource without its file's ending, and makes a Java field of the name. */
function refusedResources() {
  const files = readdirSync(resources, { recursive: true, withFileTypes: true }).filter((entry) => entry.isFile());
  const taken = new Map();
  return files.flatMap((entry) => {
    const file = relative(resources, join(entry.parentPath, entry.name));
    const { dir, name } = parse(file);
    const resource = join(dir, name);
    if (taken.has(resource)) return `${taken.get(resource)} and ${file} are one resource to Android: rename one.`;
    taken.set(resource, file);
    return /^[a-z_][a-z0-9_]*$/.test(name) ? [] : `${file} is no name for an Android resource.`;
  });
}

rmSync(folder, { recursive: true, force: true });
// `expo export` would hide the resources' names behind hashes.
const args = ['expo', 'export:embed', '--platform', platform, '--dev', 'false', '--entry-file', 'index.ts'];
const output = ['--bundle-output', `${folder}/index.bundle`, '--assets-dest', resources];
await must('npx', [...args, '--bytecode', ...output], { env: { CI: '1' } });

const refused = platform === 'android' ? refusedResources() : [];
for (const reason of refused) console.error(reason);
process.exitCode = refused.length ? 1 : 0;
