import { credentials } from '@/native/credentials';
import { otherTabs } from '@/native/otherTabs';
import { createSequence } from '@/services/state/sequence';
import { storage } from './storage';
import { globals, type UserRecord } from '@/base/globals';

import { SQLiteStorage } from './SQLiteStorage';

/** The logged-in user with the password that a silent login sends; kept nowhere but in a local variable. */
type StoredUser = UserRecord & { password?: string | null };

/** Kept outside the database, which takes a browser a while to open: "0" when nobody is stored in it. */
const USER_HINT = 'userIsStored';

const { run, toIntValue, toStringValue } = SQLiteStorage;
const inOrder = createSequence();

/** Raised by each login and logout, so that a slower read of the old row cannot undo it. */
let changes = 0;

/** A user whose row could not be written stays logged in until the app ends. */
let unsaved: UserRecord | null = null;

export const user = {
  /** Whether the start has to wait for the database to know who the user is. */
  async mayHaveUser(): Promise<boolean> {
    return (await storage.getItem(USER_HINT)) !== '0';
  },

  noteUser: (isStored: boolean): Promise<void> => storage.setItem(USER_HINT, isStored ? '1' : '0'),

  /** Replaces the stored user. The global record is set at once, the row and the password follow. */
  async saveUsers(record?: StoredUser | null): Promise<void> {
    changes++;
    if (!record) {
      globals.userInfo = null;
      return;
    }
    const { password, ...shown } = record;
    globals.userInfo = shown;
    void user.noteUser(true);
    inOrder(async () => {
      const written = await replaceRow(shown, password).then(
        () => true,
        () => false,
      );
      unsaved = written ? null : shown;
      otherTabs.tellAccountChange();
    });
  },

  /** The stored user with the password, or null; a row that cannot be read counts as none. */
  queryUserInfo(): Promise<StoredUser | null> {
    const [seen, before] = [changes, globals.userInfo];
    const show = (found: UserRecord | null) => {
      if (seen === changes && before === globals.userInfo) globals.userInfo = found;
    };
    return inOrder(async () => {
      const rows = await run<StoredUser>('SELECT * FROM USERINFO').catch(() => []);
      const row: StoredUser | null = rows[0] ?? unsaved;
      if (!row) {
        show(null);
        return null;
      }
      const { password: plain, ...shown } = row;
      show(shown);
      const kept = row.username && (await credentials.load(row.username).catch(() => null));
      return { ...row, password: kept || plain || '' };
    });
  },

  clearUsers(): Promise<void> {
    changes++;
    return inOrder(async () => {
      await removePasswords();
      await SQLiteStorage.deleteUserInfo();
      unsaved = null;
      otherTabs.tellAccountChange();
    });
  },
};

async function removePasswords(except?: string | null): Promise<void> {
  const rows = await run<StoredUser>('SELECT username FROM USERINFO').catch(() => []);
  for (const { username } of rows) {
    if (username && username !== except) await credentials.remove(username).catch(() => undefined);
  }
}

/** The row of the same user stays until the new one takes its place: an app that ends meanwhile must find it. */
async function replaceRow(record: UserRecord, password?: string | null): Promise<void> {
  const { corpID, name, username, adUrl, tel, quanUrl, uploadUrl, roleID, isYard, isTest } = record;
  await removePasswords(password ? username : null);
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
  if (username && password) await credentials.save(username, password).catch(() => undefined);
}
