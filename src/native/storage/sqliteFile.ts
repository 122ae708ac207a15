import type { SQLiteDatabase } from 'expo-sqlite';

export type SqlValue = string | number | null;
export type SqlRow = Record<string, SqlValue>;

export type SqlDatabase = {
  /** Runs one statement, its values bound; resolves to the rows that it selects. */
  run(statement: string, values: readonly SqlValue[]): Promise<SqlRow[]>;
};

const DAMAGED = /not a database|malformed|corrupt/i;

/**
 * Opens the database of that name. A damaged file is replaced by an empty one: nothing in it could
 * be read, and nothing new would be kept.
 */
export async function openSqliteFile(name: string): Promise<SqlDatabase> {
  const sqlite = await import('expo-sqlite');
  const open = async () => {
    const database = await sqlite.openDatabaseAsync(name);
    try {
      await database.getAllAsync('SELECT name FROM sqlite_master');
      return database;
    } catch (error) {
      await database.closeAsync().catch(() => undefined);
      throw error;
    }
  };
  const database = await open().catch(async (error: unknown) => {
    if (!DAMAGED.test(String(error))) throw error;
    await sqlite.deleteDatabaseAsync(name);
    return open();
  });
  return { run: (statement, values) => rowsOf(database, statement, values) };
}

function rowsOf(
  database: SQLiteDatabase,
  statement: string,
  values: readonly SqlValue[],
): Promise<SqlRow[]> {
  return database.getAllAsync<SqlRow>(statement, [...values]);
}
