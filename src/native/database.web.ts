import { openSqliteFile, type SqlDatabase } from './sqliteFile';

export type { SqlDatabase, SqlRow, SqlValue } from './sqliteFile';

/** How long a page waits for its predecessor to let go of the database after a reload. */
const WAIT_MS = 2000;

let alone: Promise<void> | undefined;

/** A browser lets only one page at a time open the database; a second tab goes on without it. */
export async function openDatabase(name: string): Promise<SqlDatabase> {
  alone ??= becomeOnlyUser(name);
  await alone;
  return openSqliteFile(name);
}

function becomeOnlyUser(name: string): Promise<void> {
  return new Promise((resolve, reject) => {
    const signal = AbortSignal.timeout(WAIT_MS);
    const keep = () => {
      resolve();
      return new Promise<void>(() => undefined);
    };
    navigator.locks.request(name, { signal }, keep).catch(reject);
  });
}
