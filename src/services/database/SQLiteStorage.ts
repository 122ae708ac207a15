import { openDatabase, type SqlDatabase, type SqlRow, type SqlValue } from '@/native/database';
import { clearInboxLastTime } from '@/services/cachedReplies';
import { createSequence } from '@/services/sequence';

const FILE = 'zelvo.db';
const VERSION = 1;

const TABLES = [
  'CREATE TABLE IF NOT EXISTS INBOX (id INTEGER PRIMARY KEY,type TEXT,text TEXT,time TEXT,link TEXT,isRead INTEGER,pic TEXT,hits INTEGER)',
  'CREATE TABLE IF NOT EXISTS USERINFO (corpID INTEGER PRIMARY KEY,name TEXT,username TEXT,password TEXT,adUrl TEXT,tel TEXT,quanUrl TEXT,uploadUrl TEXT,roleID INTEGER,isYard INTEGER,isTest INTEGER,extra TEXT)',
];

const inOrder = createSequence();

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
  run<Row = SqlRow>(statement: string, values: readonly SqlValue[] = []): Promise<Row[]> {
    return inOrder(async () => {
      const database = await SQLiteStorage.getInstance();
      return (await database.run(statement, values)) as Row[];
    });
  },

  /** Brings the tables up to date, whatever state they are in, and then calls back. */
  async checkForUpdateDataBase(callback?: () => void): Promise<void> {
    const { run } = SQLiteStorage;
    await run('CREATE TABLE IF NOT EXISTS DB_VERSION (version INTEGER PRIMARY KEY)').catch(ignore);
    const rows = await run('select version from DB_VERSION').catch(() => null);
    if (rows && rows[0]?.version !== VERSION) await SQLiteStorage.upgradeDB();
    else await SQLiteStorage.createTables();
    callback?.();
  },

  /** Empties the inbox; the user stays. */
  async upgradeDB(): Promise<void> {
    clearInboxLastTime();
    await SQLiteStorage.dropInboxTable();
    await SQLiteStorage.saveOrUpdateCurrentVersion();
    await SQLiteStorage.createTables();
  },

  async saveOrUpdateCurrentVersion(): Promise<void> {
    await SQLiteStorage.run('DELETE FROM DB_VERSION').catch(ignore);
    await SQLiteStorage.run('INSERT INTO DB_VERSION (version) VALUES (?)', [VERSION]).catch(ignore);
  },

  async createTables(): Promise<void> {
    for (const table of TABLES) await SQLiteStorage.run(table).catch(ignore);
  },

  deleteUserInfo: (): Promise<void> => write('DELETE FROM USERINFO'),
  deleteInboxData: (): Promise<void> => write('DELETE FROM INBOX'),
  dropInboxTable: (): Promise<void> => write('DROP TABLE INBOX'),

  /** For a single statement these two are the same: each is a transaction of its own. */
  execute: runWithHandlers,
  executeSql: runWithHandlers,

  toStringValue: (value?: SqlValue): SqlValue => value ?? '',
  toIntValue: (value?: SqlValue): SqlValue => value ?? 0,
};

function ignore(): void {}

function write(statement: string): Promise<void> {
  return SQLiteStorage.run(statement).then(ignore, ignore);
}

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
