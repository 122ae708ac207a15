import { spawn } from 'node:child_process';

/** Runs a command in the project's folder; resolves to its exit code and, when kept, its output. */
export function run(command, args, { quiet = false, env = {}, cwd } = {}) {
  return new Promise((done) => {
    const child = spawn(command, args, {
      cwd,
      env: { ...process.env, ...env },
      stdio: ['ignore', quiet ? 'pipe' : 'inherit', quiet ? 'pipe' : 'inherit'],
    });
    let output = '';
    child.stdout?.on('data', (text) => (output += text));
    child.stderr?.on('data', (text) => (output += text));
    child.on('error', (error) => done({ code: 127, output: error.message }));
    child.on('close', (code) => done({ code: code ?? 1, output }));
  });
}

export async function must(command, args, options) {
  const { code, output } = await run(command, args, options);
  if (code === 0) return;
  if (output) console.error(output);
  console.error(`"${[command, ...args].join(' ')}" failed.`);
  process.exit(1);
}
