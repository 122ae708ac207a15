/*
 * Checks `Tools`, first the functions that only compute, on prices, numbers, phone texts, lists
 * and picture addresses, then those that change stored data. The short lists go through `storage`;
 * the user goes through a database in memory that the mocked `openDatabase` hands out. Inside a
 * storage test each expectation builds on the steps before it, so their order matters.
 */
import { openDatabase } from '@/native/storage/database';
import { openMemoryDatabase } from '@/native/testing/memoryDatabase';
import { settings } from '@/settings';
import { events } from '@/base/events';
import { globals } from '@/base/globals';

import { SQLiteStorage } from './storage/SQLiteStorage';
import { DBManager } from './storage/DBManager';
import { storage } from './storage/storage';
import { Tools } from './Tools';
import { photosOf } from './images/images';

jest.mock('@/native/storage/database', () => ({ openDatabase: jest.fn() }));
// The web version of the credentials takes the place of the native one.
jest.mock('@/native/storage/credentials', () => jest.requireActual('@/native/storage/credentials.web'));

// Signs, words and plain numbers all give a direction, even with a unit behind as in '+5元'. What
// has none, an object included, is grey.
test.each([
  ['涨10', '#FF0000'],
  ['跌10', '#2AAB5A'],
  ['平', '#808080'],
  ['-10', '#2AAB5A'],
  ['+5元', '#FF0000'],
  ['--', '#808080'],
  [3, '#FF0000'],
  [0, '#808080'],
  [undefined, '#808080'],
  [{}, '#808080'],
])('the price change %p is %s', (value, color) => {
  expect(Tools.getPriceColor(value)).toBe(color);
});

test('checks tell what is there and what reads as a number', () => {
  // A lone sign or point passes as a number, while an empty text and the exponent form do not.
  expect(['', '-', '.', '+1.5', '1e3', 'a', null, 0].map(Tools.isNum)).toEqual(
    [false, true, true, true, false, false, false, true],
  );
  // Zero counts as filled, both as number and as text; false, NaN and words do not.
  expect([0, '0', '', false, null, undefined, NaN, '1.5', 'x'].map(Tools.numIsNotEmpty)).toEqual(
    [true, true, false, false, false, false, false, true, false],
  );
  expect([[], {}, null, new Date()].map(Tools.isObject)).toEqual([false, true, false, false]);
  expect(['', '{', '{}', 5].map(Tools.isJSON)).toEqual([false, false, true, false]);
});

test('phone numbers are hidden in part', () => {
  expect(Tools.regMobile('13800138000')).toBe('138****8000');
  expect(Tools.regMobile('1380013')).toBe('1380013');
  // Only the first number in the text is masked.
  expect(Tools.formatPhone('王先生 13800138000 13900139000')).toBe('王先生 138****8000 13900139000');
  // The first run of digits is the answer, and a text without digits comes back whole.
  expect(Tools.onlyMath('约2吨3')).toBe('2');
  expect(Tools.onlyMath('面议')).toBe('面议');
  expect(Tools.returnOnlyNumber('1-2 3')).toBe('123');
  // Full-width digits come out as plain ones.
  expect(Tools.returnOnlyNumber('１２0９')).toBe('1209');
});

test('fields that a reply leaves empty are empty texts', () => {
  // Taken off the object like this, the functions run without `this` and must not need it.
  const { changeBody, changePhone, formatPhone, returnOnlyNumber, replaceAll, colorIsLight } = Tools;
  for (const nothing of [null, undefined]) {
    expect([changeBody, changePhone, formatPhone, returnOnlyNumber].map((read) => read(nothing))).toEqual(['', '', '', '']);
    expect(replaceAll(nothing, 'a', 'b')).toBe('');
    expect(colorIsLight(nothing)).toBe(false);
  }
  expect(formatPhone(13800138000)).toBe('138****8000');
});

test('lists are cut, counted and searched', () => {
  // 5 and 9 are both 2 away from 7, and the earlier one wins. An empty list gives back the number
  // that was looked for.
  expect(Tools.findNearestNumber([1, 5, 9], 7)).toBe(5);
  expect(Tools.findNearestNumber([], 7)).toBe(7);
  expect(Tools.arrayTo2Dimension([1, 2, 3], 2)).toEqual([[1, 2], [3]]);
  // A row length of 0 leaves the list uncut, whereas an empty list gives null.
  expect(Tools.arrayTo2Dimension([1, 2], 0)).toEqual([1, 2]);
  expect(Tools.arrayTo2Dimension([], 2)).toBeNull();
  expect(Tools.getWordCnt(['a', 'b', 'a'])).toEqual({ a: 2, b: 1 });
});

test('pictures get their size and their whole address', () => {
  // Both sides are doubled and made whole: 50.6 * 2 = 101.2 gives 101, and 20 * 2 gives 40.
  const sized = '?x-oss-process=image/resize,m_fill,w_101,h_40';
  expect(Tools.getImageUrl(50.6, 20, 'https://h/a.png')).toBe(`https://h/a.png${sized}`);
  expect(Tools.getImageUrl(50, 20, 'https://h/a.mp4')).toBe('https://h/a.mp4');
  // A plain http address is raised to https, a bare path gets the image host, and an object passes
  // through untouched.
  expect(Tools.getImageUrls('http://h/a.png')).toBe('https://h/a.png');
  expect(Tools.getImageUrls('/a/b.png')).toBe(`${settings.imageHost}/a/b.png`);
  expect(Tools.getImageUrls({ uri: 'x' })).toEqual({ uri: 'x' });
});

describe('stored short lists', () => {
  const key = 'pkNoteIDs';
  // One listener serves the whole block, and nothing here resets its count between the tests.
  const changed = jest.fn();
  events.on('PKchange', changed);

  test('a key without a list stays without one', async () => {
    await Tools.joinPK(1, 'nothing');
    await Tools.saveHistoryKeys('x', 'nothing');
    expect(await storage.getItem('nothing')).toBeNull();
    expect(changed).not.toHaveBeenCalled();
  });

  test('a selection takes ids in and out, a history moves words to its front', async () => {
    await storage.save({ key, data: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] });
    await Tools.joinPK(11, key);
    // The list holds ten at most: 11 enters at the front and pushes 10 out at the end.
    expect(await storage.load({ key })).toEqual([11, 1, 2, 3, 4, 5, 6, 7, 8, 9]);
    await Tools.joinPK(1, key);
    // An id that is already there is taken out, which leaves nine; the 10 lost before does not
    // return.
    expect(await storage.load({ key })).toEqual([11, 2, 3, 4, 5, 6, 7, 8, 9]);
    expect(changed).toHaveBeenCalledTimes(2);
    await Tools.saveHistoryKeys(5, key);
    // A word already in the history moves to the front instead of standing there twice.
    expect(await storage.load({ key })).toEqual([5, 11, 2, 3, 4, 6, 7, 8, 9]);
  });

  test('two changes at a time both count', async () => {
    await storage.save({ key, data: [] });
    // Both calls start before either has saved. If each read the empty list first, the later save
    // would wipe out the other id.
    await Promise.all([Tools.joinPK(1, key), Tools.joinPK(2, key)]);
    expect(await storage.load({ key })).toEqual([2, 1]);
  });
});

describe('the stored user', () => {
  const reviewer = jest.fn();
  const other = jest.fn();

  beforeEach(async () => {
    jest.mocked(openDatabase).mockResolvedValue(await openMemoryDatabase());
    // Dropping the old instance makes the next step build on this test's new database and not on
    // the one before.
    SQLiteStorage.instance = null;
    await SQLiteStorage.checkForUpdateDataBase();
  });

  test('is told from a reviewer and from nobody', async () => {
    await Tools.isAppleAuditorOrNobody(reviewer, other);
    // With no user stored the callback runs without arguments; for a reviewer, further down, it
    // receives the user.
    expect(reviewer).toHaveBeenLastCalledWith();
    await DBManager.saveUsers({ corpID: 1, username: '13800000001' });
    await Tools.isAppleAuditorOrNobody(reviewer, other);
    expect(other).toHaveBeenCalledTimes(1);
    settings.reviewAccount = '13800000001';
    await Tools.isAppleAuditorOrNobody(reviewer, other);
    expect(reviewer).toHaveBeenLastCalledWith(expect.objectContaining({ corpID: 1 }));
  });

  test('a logout forgets user, caches, read marks and consent, and nothing else', async () => {
    await DBManager.saveUsers({ corpID: 1, username: '13800000001', password: 'p' });
    await storage.save({ key: 'zelvoSign', data: { avatar: 'a', sessionID: 's' } });
    await storage.save({ key: 'news', id: 1, data: {} });
    const cleared = ['adConfig', 'popAds', 'homeDataCache', 'auctionSearchDataCache', 'userPrivacyConfirmCache'];
    // These keys show that a logout clears chosen entries and not the whole storage.
    const kept = ['uuid', 'fontSize', 'firstPageDataCache', 'pkNoteIDs'];
    for (const key of [...cleared, ...kept]) await storage.save({ key, data: {} });
    globals.userPrivacyAgree = true;

    // Not awaited at first: the user must be gone from `globals` as soon as the call returns,
    // while the stored data may take longer.
    const done = Tools.logout();
    expect(globals.userInfo).toBeNull();
    await done;
    expect(globals.userPrivacyAgree).toBeNull();
    expect(await DBManager.queryUserInfo()).toBeNull();
    // This record is not removed; it stays with its fields set to null.
    expect(await storage.load({ key: 'zelvoSign' })).toEqual({ avatar: null, sessionID: null });
    expect(await storage.getIdsForKey('news')).toEqual([]);
    for (const key of cleared) expect(await storage.getItem(key)).toBeNull();
    for (const key of kept) expect(await storage.getItem(key)).toBe('{}');
  });
});

// Null and an empty text both give an empty list, so callers can loop without a check; other texts
// are split at the commas.
test('a record without photos has none', () => {
  expect([null, '', 'a,b'].map(photosOf)).toEqual([[], [], ['a', 'b']]);
});
