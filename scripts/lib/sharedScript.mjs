/**
 * The bundler puts all modules that several screens use into one script, which grows with every
 * screen. The start needs a part of them: the others become a script of their own, which comes later.
 */
import { createHash } from 'node:crypto';
import { readFileSync, writeFileSync } from 'node:fs';

/** The end of a module as the bundler writes it: its number, and what it uses. */
const END = /,(\d+),(\[[\d,]*\]|\{[^{}]*(?:\{[^{}]*\}[^{}]*)*\})\);\s*$/;
/** Where a module loads another one when it needs it: the place of that one in what it uses. */
const LATER = /\(\w+\[(\d+)\],\w+\.paths\b/g;
/** Stands for the address of the later script, so that no script changes with it; `sharedScript.web.ts` knows it. */
const SHARED = 'shared';

/** The modules of a script; after the last one of an entry script stand the calls that run it. */
const partsOf = (path) => readFileSync(path, 'utf8').split(/^(?=__[dr]\()/m);

function readModule(part) {
  const text = part.trimEnd();
  const [end, id, uses] = END.exec(text) ?? [];
  if (!id) throw new Error(`A module has no end: …${text.slice(-80)}`);
  const { paths = {}, ...places } = JSON.parse(uses);
  const later = new Set([...text.matchAll(LATER)].map(([, place]) => place));
  return { id: Number(id), text, end, places, paths, later };
}

/** Without an address the bundler takes a module that is loaded later for one that is there: it may come with the later script. */
function addressLater(part) {
  if (!part.startsWith('__d(')) return part;
  const { id, text, end, places, paths, later } = readModule(part);
  const unaddressed = [...later].map((place) => places[place]).filter((used) => !(used in paths));
  if (!unaddressed.length) return part;
  const all = { ...Object.fromEntries(unaddressed.map((used) => [used, SHARED])), ...paths };
  return `${text.slice(0, -end.length)},${id},${JSON.stringify({ ...places, paths: all })});\n`;
}

const modulesIn = (path) => partsOf(path).filter((part) => part.startsWith('__d(')).map(readModule);

/** The numbers of these modules and of all that they need to run. */
function withAllUsed(modules, known) {
  const found = new Set();
  const waiting = modules.map(({ id }) => id);
  while (waiting.length) {
    const id = waiting.pop();
    if (found.has(id) || !known.has(id)) continue;
    found.add(id);
    const { places, later } = known.get(id);
    for (const [place, used] of Object.entries(places)) if (!later.has(place)) waiting.push(used);
  }
  return found;
}

/** Splits the shared script into what the scripts of the start use and the rest; gives the names of both. */
export function splitShared(folder, shared, startScripts) {
  for (const name of [shared, ...startScripts]) {
    writeFileSync(folder + name, partsOf(folder + name).map(addressLater).join(''));
  }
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
