import { events } from '@/base/events';
import { storage } from '@/services/storage/storage';

export const COMPARED = 'pkNoteIDs';
/** How many machines can be collected. */
export const MOST_COMPARED = 10;

/** The ids of the machines that the user has collected, the newest first; null when they can't be read. */
export async function loadCompared(): Promise<number[] | null> {
  const ids = await storage.load<number[]>({ key: COMPARED }).catch(() => null);
  return Array.isArray(ids) ? ids : null;
}

/** Hands over what is collected, now and after each change. Returns what ends it. */
export function watchCompared(show: (ids: number[]) => void): () => void {
  let isWatching = true;
  const look = async () => {
    const ids = await loadCompared();
    if (isWatching && ids) show(ids);
  };
  const begin = async () => {
    // Machines can be added only to a list that is there.
    if (!(await loadCompared())) await storage.save({ key: COMPARED, data: [] });
    await look();
  };
  const stop = events.on('PKchange', look);
  begin().catch(() => undefined);
  return () => {
    isWatching = false;
    stop();
  };
}

/** Puts another collection in the place of the old one. */
export async function keepCompared(ids: number[]): Promise<void> {
  await storage.save({ key: COMPARED, data: ids });
  events.emit('PKchange');
}
