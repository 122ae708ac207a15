/*
 * Runs the login and inbox functions against an SQL database in memory, so their statements are
 * carried out and not just compared as texts. The opening of the database and the credentials
 * module are replaced; a test that needs a failing database hands in its own through `opening`.
 * Checks made with `run` wait in the same queue as the statements under test, and so see their
 * effects.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import { credentials } from '@/native/storage/credentials';
import { openDatabase } from '@/native/storage/database';
import { openMemoryDatabase } from '@/native/testing/memoryDatabase';
import { globals } from '@/base/globals';

import { SQLiteStorage } from './SQLiteStorage';
import { DBManager } from './DBManager';
import { storage } from './storage';

// Jest moves these calls above the imports, so SQLiteStorage already gets the mock when it loads.
jest.mock('@/native/storage/database', () => ({ openDatabase: jest.fn() }));
jest.mock('@/native/storage/credentials', () => jest.requireActual('@/native/storage/credentials.web'));

const opening = jest.mocked(openDatabase);
const { run } = SQLiteStorage;
const secret = '秘密"1';
const zhang = { corpID: 5, username: '13800000001', name: '小王', roleID: 3, password: secret };

beforeEach(async () => {
  const database = await openMemoryDatabase();
  opening.mockResolvedValue(database);
  // Without this, `getInstance` would go on with the database of the test before. The tables need
  // no reset: a database object other than the last checked one gets them before its first
  // statement.
  SQLiteStorage.instance = null;
  await AsyncStorage.clear();
  globals.userInfo = null;
});

test('the first start makes the tables and finds nobody', async () => {
  // A new database has no version row, and undefined differs from 1, so the check takes the path
  // of an upgrade, which also forgets this time.
  await storage.save({ key: 'inboxLastTime', data: { lastTime: 'x' } });
  await SQLiteStorage.checkForUpdateDataBase();
  expect(await run('SELECT * FROM DB_VERSION')).toEqual([{ version: 1 }]);
  expect(await DBManager.queryUserInfo()).toBeNull();
  expect(await DBManager.getUnReadCount()).toBe(0);
  await expect(storage.load({ key: 'inboxLastTime' })).rejects.toThrow();
});

test('a login right at the first start makes the tables that it needs', async () => {
  await DBManager.saveUsers(zhang);
  await DBManager.queryUserInfo();
  expect(await run('SELECT corpID FROM USERINFO')).toEqual([{ corpID: 5 }]);
});

test('only another version empties the inbox; the user stays in any case', async () => {
  await SQLiteStorage.checkForUpdateDataBase();
  await DBManager.saveUsers(zhang);
  await DBManager.saveInboxs([{ id: 1, text: '快讯' }]);
  await SQLiteStorage.checkForUpdateDataBase();
  expect(await DBManager.queryInboxs()).toHaveLength(1);
  // 7 differs from 1, so the next check drops INBOX, writes version 1 in place of 7 and makes the
  // table again; USERINFO is not dropped.
  await run('UPDATE DB_VERSION SET version = 7');
  await SQLiteStorage.checkForUpdateDataBase();
  expect(await DBManager.queryInboxs()).toEqual([]);
  expect(await run('SELECT * FROM DB_VERSION')).toEqual([{ version: 1 }]);
  expect((await DBManager.queryUserInfo())?.corpID).toBe(5);
});

test('the password is neither in the row nor in the global record, and goes with its user', async () => {
  await SQLiteStorage.checkForUpdateDataBase();
  await DBManager.saveUsers(zhang);
  expect(globals.userInfo).toMatchObject({ corpID: 5, name: '小王' });
  expect(await DBManager.queryUserInfo()).toEqual({
    ...zhang,
    ...{ adUrl: '', tel: '', quanUrl: '', uploadUrl: '', isYard: 0, isTest: 0, extra: '' },
  });
  // Looks for the first two characters only: JSON writes the quote in the secret as \", so a
  // search for the whole of it would find nothing even if it were there.
  expect(JSON.stringify([globals.userInfo, await run('SELECT * FROM USERINFO')])).not.toContain('秘密');

  await DBManager.saveUsers({ corpID: 6, username: '13800000002', password: 'other' });
  expect(await DBManager.queryUserInfo()).toMatchObject({ corpID: 6, password: 'other' });
  expect(await run('SELECT corpID FROM USERINFO')).toEqual([{ corpID: 6 }]);
  expect(await credentials.load(zhang.username)).toBeNull();

  // With the global record empty, `clearUsers` cannot learn from it whose password has to go.
  globals.userInfo = null;
  await DBManager.clearUsers();
  expect(await credentials.load('13800000002')).toBeNull();
  expect(await DBManager.queryUserInfo()).toBeNull();
});

test('numbers that came as texts are the same before and after a restart', async () => {
  const sent = { ...zhang, corpID: '5', roleID: '1', isYard: '1', isTest: '0' } as unknown as typeof zhang;
  await DBManager.saveUsers(sent);
  const shown = { corpID: 5, roleID: 1, isYard: 1, isTest: 0 };
  expect(globals.userInfo).toMatchObject(shown);
  await DBManager.queryUserInfo();
  globals.userInfo = null;
  await DBManager.recallUser();
  expect(globals.userInfo).toMatchObject(shown);
});

test('a password of an older installation is read from the row', async () => {
  await SQLiteStorage.checkForUpdateDataBase();
  // Writing the row directly leaves the credentials without an entry for this user, so the
  // password has to come from the row.
  await run("INSERT INTO USERINFO (corpID, username, password) VALUES (8, 'old', 'plain')");
  expect(await DBManager.queryUserInfo()).toMatchObject({ corpID: 8, password: 'plain' });
  expect(globals.userInfo).not.toHaveProperty('password');
});

test('a slow read of the old row undoes neither a login nor a logout', async () => {
  await SQLiteStorage.checkForUpdateDataBase();
  // Not awaited, so that the login overlaps a read that began when there was no user. Its late
  // answer must not wipe the newer record.
  const early = DBManager.queryUserInfo();
  await DBManager.saveUsers(zhang);
  await early;
  expect(globals.userInfo?.corpID).toBe(5);
  // This read may still find corpID 5 while the logout is under way; putting that into the global
  // record would log the user in again.
  const late = DBManager.queryUserInfo();
  globals.userInfo = null;
  void DBManager.clearUsers();
  await late;
  expect(globals.userInfo).toBeNull();
});

test('an app that ends in the middle of another login of its user still finds him', async () => {
  const database = await openMemoryDatabase();
  let hasEnded = false;
  const run: typeof database.run = (statement, values) => {
    // Once true it stays true: the insert with the new name and whatever follows it fail, as if
    // the app had been closed at that point.
    hasEnded ||= statement.startsWith('INSERT') && values.includes('小李');
    return hasEnded ? Promise.reject(new Error('closed')) : database.run(statement, values);
  };
  opening.mockResolvedValue({ run });
  await DBManager.saveUsers(zhang);
  await DBManager.saveUsers({ ...zhang, name: '小李' });
  await DBManager.queryUserInfo();
  // Asks the inner database, since the wrapper now rejects. The old row must still be there, which
  // rules out deleting it in a statement of its own before the insert.
  expect(await database.run('SELECT name FROM USERINFO', [])).toEqual([{ name: '小王' }]);
  expect(await credentials.load(zhang.username)).toBe(secret);
  await DBManager.clearUsers();
});

test('without a working database nobody is logged in until someone logs in', async () => {
  opening.mockRejectedValue(new Error('unable to open'));
  const ready = jest.fn();
  // Resolves and calls back even so, because the steps of the check swallow their failures.
  await SQLiteStorage.checkForUpdateDataBase(ready);
  expect(ready).toHaveBeenCalledTimes(1);
  expect(await DBManager.queryUserInfo()).toBeNull();
  await expect(DBManager.getUnReadCount()).rejects.toThrow();
  await DBManager.saveUsers(zhang);
  expect((await DBManager.queryUserInfo())?.corpID).toBe(5);
  await DBManager.clearUsers();
  expect(await DBManager.queryUserInfo()).toBeNull();
});

test('a login and a logout that the database has missed hold, and reach it later', async () => {
  const database = await openMemoryDatabase();
  let isAsleep = false;
  opening.mockResolvedValue({
    run: (statement, values) => (isAsleep ? Promise.reject(new Error('asleep')) : database.run(statement, values)),
  });
  // The query runs before the database wakes, so its answer shows what holds without the table.
  const whileAsleep = async (change: () => Promise<void>) => {
    isAsleep = true;
    await change();
    const user = await DBManager.queryUserInfo();
    isAsleep = false;
    return user;
  };
  await SQLiteStorage.checkForUpdateDataBase();

  expect(await whileAsleep(() => DBManager.saveUsers(zhang))).toEqual(zhang);
  expect(JSON.stringify(await AsyncStorage.multiGet(await AsyncStorage.getAllKeys()))).not.toContain('秘密');
  await DBManager.queryUserInfo();
  expect(await run('SELECT corpID FROM USERINFO')).toEqual([{ corpID: 5 }]);

  expect(await whileAsleep(DBManager.clearUsers)).toBeNull();
  expect(await credentials.load(zhang.username)).toBeNull();
  // The row with corpID 5 outlived the failed logout; it must neither come back as the user nor
  // stay in the table.
  expect(await DBManager.queryUserInfo()).toBeNull();
  expect(await run('SELECT corpID FROM USERINFO')).toEqual([]);
});

test('inbox items replace those with their id or text, whatever signs the text holds', async () => {
  await SQLiteStorage.checkForUpdateDataBase();
  const nasty = "'); DROP TABLE INBOX; --";
  await DBManager.saveInboxs([{ id: 1, text: nasty }, { id: 2, text: '乙' }]);
  // Shares its text with item 1 and so removes it, though the ids differ. The text is a bound
  // value, so its quote does not end the statement.
  await DBManager.saveInboxs([{ id: 3, text: nasty, hits: 4, defaultPicUrl: 'p' }]);
  await DBManager.markPushRead({ id: 2 });
  await DBManager.updateZVNews([{ id: 2, hits: 9 }]);
  expect(await DBManager.queryInboxs()).toMatchObject([
    { id: 3, text: nasty, isRead: 0, hits: 4, pic: 'p' },
    { id: 2, isRead: 1, hits: 9 },
  ]);
  expect(await DBManager.getUnReadCount()).toBe(1);
  await DBManager.deleteInboxByID({ id: 3 });
  expect(await DBManager.getUnReadCount()).toBe(0);
});
