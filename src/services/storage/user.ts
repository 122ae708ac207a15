import { credentials } from '@/native/storage/credentials';
import { otherTabs } from '@/native/storage/otherTabs';
import { createSequence } from '@/services/state/sequence';
import { asNumber } from '@/services/values/ids';
import { globals, type UserRecord } from '@/base/globals';

import { SQLiteStorage } from './SQLiteStorage';
import { userCopy } from './userCopy';

/** The logged-in user with the password that a silent login sends; kept nowhere but in a local variable. */
type StoredUser = UserRecord & { password?: string | null };

const { run, toIntValue, toStringValue } = SQLiteStorage;

/** The copy and the password have an order of their own, so that they never wait for the database. */
const copyInOrder = createSequence();
const rowInOrder = createSequence();

/** Raised by each login and logout, so that a slower read of the old row cannot undo it. */
let changes = 0;

export const user = {
  /** Whether the start has to wait for the database to know who the user is. */
  async mayHaveUser(): Promise<boolean> {
    return (await copyInOrder(userCopy.read))?.user !== null;
  },

  /** Spares a first start the wait for the database. */
  noteNoUser: (): Promise<void> => copyInOrder(() => userCopy.write({ user: null, isAhead: false })),

  /** Sets the global record from the copy, for the time until the database answers. */
  async recallUser(): Promise<void> {
    const seen = changes;
    const copy = await copyInOrder(userCopy.read);
    if (seen === changes && copy?.user) globals.userInfo = copy.user;
  },

  /** Replaces the stored user. The global record is set at once, the row and the password follow. */
  async saveUsers(record?: StoredUser | null): Promise<void> {
    changes++;
    const user = record ? inWholeNumbers(record) : null;
    globals.userInfo = user && withoutPassword(user);
    if (user) void store(user);
  },

  /** The stored user with the password, or null. */
  queryUserInfo(): Promise<StoredUser | null> {
    const [seen, before] = [changes, globals.userInfo];
    return rowInOrder(async () => {
      const row = await currentRow();
      if (seen === changes && before === globals.userInfo) globals.userInfo = row && withoutPassword(row);
      if (!row) return null;
      const kept = row.username && (await credentials.load(row.username).catch(() => null));
      return { ...row, password: kept || row.password || '' };
    });
  },

  clearUsers(): Promise<void> {
    changes++;
    return store(null);
  },
};

/** As the database gives the record back, whose numbers some servers send as texts. */
function inWholeNumbers(record: StoredUser): StoredUser {
  const { corpID, roleID, isYard, isTest } = record;
  return {
    ...record,
    corpID: asNumber(corpID),
    roleID: asNumber(roleID),
    isYard: asNumber(isYard),
    isTest: asNumber(isTest),
  };
}

function withoutPassword(record: StoredUser): UserRecord {
  const { password, ...shown } = record;
  return shown;
}

/** A login or logout counts once the copy has it; the database takes it now, or when it can. */
function store(record: StoredUser | null): Promise<void> {
  void copyInOrder(async () => {
    const earlier = (await userCopy.read())?.user?.username;
    await userCopy.write({ user: record && withoutPassword(record), isAhead: true });
    const { username, password } = record ?? {};
    if (username && password) await credentials.save(username, password).catch(() => undefined);
    if (earlier && !(earlier === username && password)) await credentials.remove(earlier).catch(() => undefined);
  });
  return rowInOrder(async () => {
    await currentRow();
    otherTabs.tellAccountChange();
  });
}

/** Brings row and copy in line. While the database fails, the copy stands for the row. */
async function currentRow(): Promise<StoredUser | null> {
  const copy = await copyInOrder(userCopy.read);
  try {
    if (copy?.isAhead) await replaceRow(copy.user);
    const row: StoredUser | null = (await run<StoredUser>('SELECT * FROM USERINFO'))[0] ?? null;
    await copyInOrder(async () => {
      const isUnchanged = JSON.stringify(await userCopy.read()) === JSON.stringify(copy);
      if (isUnchanged) await userCopy.write({ user: row && withoutPassword(row), isAhead: false });
    });
    return row;
  } catch {
    return copy?.user ?? null;
  }
}

/** The row of the same user stays until the new one takes its place: other tabs may read it meanwhile. */
async function replaceRow(record: UserRecord | null): Promise<void> {
  if (!record) {
    await run('DELETE FROM USERINFO');
    return;
  }
  const { corpID, name, username, adUrl, tel, quanUrl, uploadUrl, roleID, isYard, isTest } = record;
  await run('DELETE FROM USERINFO WHERE corpID <> ?', [corpID]);
  await run(
    'INSERT OR REPLACE INTO USERINFO (corpID,name,username,password,adUrl,tel,quanUrl,uploadUrl,roleID,isYard,isTest,extra) VALUES (?,?,?,?,?,?,?,?,?,?,?,?)',
    [
      corpID,
      ...[name, username, '', adUrl, tel, quanUrl, uploadUrl].map(toStringValue),
      ...[roleID, isYard, isTest].map(toIntValue),
      '',
    ],
  );
}
