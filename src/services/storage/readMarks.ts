import { storage } from './storage';

/** What the reader has opened. Ids come as numbers and as texts; here they are texts, for `wasRead` to compare. */
export type ReadIds = readonly string[];

/** Marks the record as read, so that lists show it grey. */
export function markRead(id: string | number, { key = 'news', data = {} }: { key?: string; data?: object } = {}): Promise<void> {
  return storage.save({ key, id: String(id), data });
}

/** Hands over the ids of the records that were read. */
export function updateReadIdsByKey(key: string, callback?: (ids: ReadIds) => void): void {
  storage.getIdsForKey(key).then(
    (ids) => callback?.(ids.map(String)),
    () => callback?.([]),
  );
}

export function wasRead(ids: ReadIds | null | undefined, id: string | number | null | undefined): boolean {
  return ids?.includes(String(id)) ?? false;
}
