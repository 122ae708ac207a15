import { storage } from '@/services/storage';

/** Hands over the ids of the records that were read, for lists to show them grey. */
export function updateReadIdsByKey(key: string, callback?: (ids: (string | number)[]) => void): void {
  storage.getIdsForKey(key).then(callback, () => callback?.([]));
}
