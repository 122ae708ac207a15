/*
 * Gives the installation's id from memory, else from storage, else newly made. Calls that come
 * during loading share one promise, so they can't make different ids.
 */
import { globals } from '@/shell/globals';

import { storage } from './storage';

let found: Promise<string> | undefined;

/** The id of this installation: made at the first start and kept from then on. */
export function ensureUuid(): Promise<string> {
  if (globals.uuid) return Promise.resolve(globals.uuid);
  found ??= loadOrMake().finally(() => (found = undefined));
  return found;
}

async function loadOrMake(): Promise<string> {
  const stored = await storage.load<string>({ key: 'uuid' }).catch(() => null);
  const uuid = stored || getUuid();
  globals.uuid = uuid;
  // If saving fails, the id still serves this run.
  if (!stored) await storage.save({ key: 'uuid', data: uuid }).catch(() => undefined);
  return uuid;
}

function getUuid(): string {
  // Adding 1 keeps leading zeros: a random 0 gives 10000 in hex, cut to 0000.
  const digits = () => Math.floor((1 + Math.random()) * 0x10000).toString(16).slice(1);
  const group = (parts: number) => Array.from({ length: parts }, digits).join('');
  return [2, 1, 1, 1, 3].map(group).join('-');
}
