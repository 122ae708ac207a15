/**
 * The bundler puts all modules that several screens use into one script, which grows with every
 * screen. The start needs a part of them: the others become a script of their own, which comes later.
 */
import { createHash } from 'node:crypto';
import { readFileSync, writeFileSync } from 'node:fs';

/** The end of a module as the bundler writes it: its number, and what it uses. */
const END = /,(\d+),(\[[\d,]*\]|\{.*\})\);\s*$/;

function modulesIn(path) {
  const parts = readFileSync(path, 'utf8').split(/^(?=__d\()/m);
  return parts
    .filter((part) => part.startsWith('__d('))
    .map((part) => {
      // The last module of an entry script stands before the calls that run it.
      const text = part.replace(/^__r\(.*$/gm, '').trimEnd();
      const [, id, uses] = END.exec(text) ?? [];
      if (!id) throw new Error(`${path} has a module without an end: …${text.slice(-80)}`);
      // Those with a path have a script of their own.
      const { paths = {}, ...places } = JSON.parse(uses);
      return { id: Number(id), text, uses: Object.values(places).filter((used) => !(used in paths)) };
    });
}

/** The numbers of these modules and of all that they use. */
function withAllUsed(modules, known) {
  const found = new Set();
  const waiting = modules.map(({ id }) => id);
  while (waiting.length) {
    const id = waiting.pop();
    if (found.has(id) || !known.has(id)) continue;
    found.add(id);
    waiting.push(...known.get(id).uses);
  }
  return found;
}

/** Splits the shared script into what the scripts of the start use and the rest; gives the names of both. */
export function splitShared(folder, shared, startScripts) {
  const common = modulesIn(folder + shared);
  const first = startScripts.flatMap((name) => modulesIn(folder + name));
  const atStart = withAllUsed(first, new Map([...common, ...first].map((module) => [module.id, module])));

  const write = (name, modules) => {
    const text = modules.map((module) => module.text).join('\n');
    const file = `${name}-${createHash('md5').update(text).digest('hex')}.js`;
    writeFileSync(folder + file, text);
    return file;
  };
  return {
    start: write('__start', common.filter(({ id }) => atStart.has(id))),
    rest: write('__rest', common.filter(({ id }) => !atStart.has(id))),
  };
}
