import { storage } from './storage';
import { globals, type Globals } from '@/base/globals';

/**
 * A stored record `{[field]: data}` that outlives a run of the app, and the globals that show it.
 * `toGlobals` gives their values; called with null it empties them. Failures of the store count as
 * a missing record.
 */
export function cachedGlobal<Data>(
  key: string,
  field: string,
  toGlobals: (data: Data | null) => Partial<Globals>,
) {
  const load = async (): Promise<Data | null> => {
    try {
      return (await storage.load({ key }))?.[field] ?? null;
    } catch {
      return null;
    }
  };
  const store = (data: Data): void => {
    storage.save({ key, data: { [field]: data } }).catch(() => {});
  };
  return {
    load,
    /** Keeps the data for the next start only. */
    store,
    /** Keeps the data and shows it in this run. */
    save(data: Data): void {
      Object.assign(globals, toGlobals(data));
      store(data);
    },
    async preload(): Promise<void> {
      const data = await load();
      if (data !== null) Object.assign(globals, toGlobals(data));
    },
    async clear(): Promise<void> {
      Object.assign(globals, toGlobals(null));
      await storage.remove({ key }).catch(() => {});
    },
  };
}
