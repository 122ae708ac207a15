import { storage } from './storage';

/** Hands over the ids of the records that were read, for lists to show them grey. */
export function updateReadIdsByKey(key: string, callback?: (ids: (string | number)[]) => void): void {
  storage.getIdsForKey(key).then(callback, () => callback?.([]));
}

/**
 * Whether the reader has opened the item. Lists name it by a number, but a mark that a push message
 * or a link left is a text.
 */
export function wasRead(ids: readonly (string | number)[] | null | undefined, id: string | number): boolean {
  return ids ? [id, String(id), Number(id)].some((form) => ids.includes(form)) : false;
}
