import { storage } from './storage';
import { events } from '@/base/events';

import { hasNoteId } from '@/services/values/lists';

type Entry = string | number;

const KEPT = 10;

let lastChange: Promise<unknown> = Promise.resolve();

/** Changes a stored list, newest first, one change after the other. A key without a list stays without one. */
function change(key: string, edit: (list: Entry[]) => Entry[]): Promise<boolean> {
  const done = lastChange.catch(() => undefined).then(() => changeNow(key, edit));
  lastChange = done;
  return done;
}

async function changeNow(key: string, edit: (list: Entry[]) => Entry[]): Promise<boolean> {
  const list = await storage.load<Entry[]>({ key }).catch(() => null);
  if (!Array.isArray(list)) return false;
  await storage.save({ key, data: edit(list).slice(0, KEPT) });
  return true;
}

const without = (list: Entry[], value: Entry) => list.filter((item) => item !== value);

/** Puts a value in front of a stored history. */
export async function saveHistoryKeys(value: Entry, key: string): Promise<void> {
  await change(key, (list) => [value, ...without(list, value)]);
}

/** Adds an id to a stored selection, or takes it out again. */
export async function joinPK(id: Entry, key: string): Promise<void> {
  const changed = await change(key, (list) =>
    hasNoteId(list, id) ? without(list, id) : [id, ...list],
  );
  if (changed) events.emit('PKchange');
}
