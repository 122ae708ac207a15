import { openDatabase, type SqlDatabase, type SqlRow, type SqlValue } from '@/native/storage/database';
import { clearInboxLastTime } from './cachedReplies';
import { createSequence } from '@/services/state/sequence';

const FILE = 'zelvo.db';
const VERSION = 1;

const TABLES = [
  'CREATE TABLE IF NOT EXISTS INBOX (id INTEGER PRIMARY KEY,type TEXT,text TEXT,time TEXT,link TEXT,isRead INTEGER,pic TEXT,hits INTEGER)',
  'CREATE TABLE IF NOT EXISTS USERINFO (corpID INTEGER PRIMARY KEY,name TEXT,username TEXT,password TEXT,adUrl TEXT,tel TEXT,quanUrl TEXT,uploadUrl TEXT,roleID INTEGER,isYard INTEGER,isTest INTEGER,extra TEXT)',
];

const inOrder = createSequence();

/** Runs a statement at once, for tasks that have their turn. */
async function now(statement: string, values: readonly SqlValue[] = []): Promise<SqlRow[]> {
  const database = await SQLiteStorage.getInstance();
  return database.run(statement, values);
}

/** The same for a write that may fail, such as the dropping of a table that is not there. */
async function attempt(statement: string, values?: readonly SqlValue[]): Promise<void> {
  await now(statement, values).catch(() => undefined);
}

async function createTables(): Promise<void> {
  for (const table of TABLES) await attempt(table);
}

async function saveVersion(): Promise<void> {
  await attempt('DELETE FROM DB_VERSION');
  await attempt('INSERT INTO DB_VERSION (version) VALUES (?)', [VERSION]);
}

/** Empties the inbox; the user stays. */
async function upgrade(): Promise<void> {
  clearInboxLastTime();
  await attempt('DROP TABLE INBOX');
  await saveVersion();
  await createTables();
}

/** The database whose tables were last made or checked. */
let upToDate: SqlDatabase | null = null;

async function bringUpToDate(): Promise<void> {
  upToDate = await SQLiteStorage.getInstance().catch(() => null);
  await attempt('CREATE TABLE IF NOT EXISTS DB_VERSION (version INTEGER PRIMARY KEY)');
  const rows = await now('select version from DB_VERSION').catch(() => null);
  if (rows && rows[0]?.version !== VERSION) await upgrade();
  else await createTables();
}

/** Runs the task after all earlier ones, with the tables in place whoever comes first. */
const inTurn = <Result>(task: () => Promise<Result>): Promise<Result> =>
  inOrder(async () => {
    const database = await SQLiteStorage.getInstance().catch(() => null);
    if (database !== upToDate) await bringUpToDate();
    return task();
  });

/** The app's database: its tables, their version, and single statements. */
export const SQLiteStorage = {
  /** The open database, or its opening; empty until the first statement and after a failure to open. */
  instance: null as Promise<SqlDatabase> | null,

  getInstance(): Promise<SqlDatabase> {
    if (!SQLiteStorage.instance) {
      const opening = openDatabase(FILE);
      opening.catch(() => (SQLiteStorage.instance = null));
      SQLiteStorage.instance = opening;
    }
    return SQLiteStorage.instance;
  },

  /** Runs a statement after all earlier ones. Values are always bound, never part of its text. */
  run: <Row = SqlRow>(statement: string, values?: readonly SqlValue[]): Promise<Row[]> =>
    inTurn(() => now(statement, values) as Promise<Row[]>),

  /** Checks the tables anew before any later statement runs, and then calls back. */
  async checkForUpdateDataBase(callback?: () => void): Promise<void> {
    await inOrder(bringUpToDate);
    callback?.();
  },

  upgradeDB: () => inOrder(upgrade),
  saveOrUpdateCurrentVersion: () => inOrder(saveVersion),
  createTables: () => inOrder(createTables),
  deleteUserInfo: () => inTurn(() => attempt('DELETE FROM USERINFO')),
  deleteInboxData: () => inTurn(() => attempt('DELETE FROM INBOX')),
  dropInboxTable: () => inTurn(() => attempt('DROP TABLE INBOX')),

  /** For a single statement these two are the same: each is a transaction of its own. */
  execute: runWithHandlers,
  executeSql: runWithHandlers,

  toStringValue: (value?: SqlValue): SqlValue => value ?? '',
  toIntValue: (value?: SqlValue): SqlValue => value ?? 0,
};

/** Calls one of the handlers; the second learns no details. */
async function runWithHandlers(
  statement: string,
  values?: readonly SqlValue[] | null,
  onSuccess?: ((rows: SqlRow[]) => void) | null,
  onFailure?: (() => void) | null,
): Promise<void> {
  const rows = await SQLiteStorage.run(statement, values ?? []).catch(() => null);
  if (rows) onSuccess?.(rows);
  else onFailure?.();
}
