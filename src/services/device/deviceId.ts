import { globals } from '@/base/globals';

import { storage } from '@/services/storage/storage';
import { getUuid } from '@/services/values/random';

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
  if (!stored) await storage.save({ key: 'uuid', data: uuid });
  return uuid;
}
