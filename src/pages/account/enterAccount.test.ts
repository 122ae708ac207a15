/*
 * Checks enterAccount by its effects: which events it sends and in what order, which user their
 * listeners find, and what remains of an earlier account. The first test stubs saveUsers to look
 * at the events alone; the second lets it run and reads database, storage and globals afterwards.
 */
import { DBManager } from '@/services/storage/DBManager';
import { storage } from '@/services/storage/storage';
import { events } from '@/base/events';
import { globals } from '@/base/globals';

import { enterAccount } from './enterAccount';

/**
 * Listed in the expected order, since the test compares whole lists. The second case picks
 * positions 0, 1 and 4, leaving out the two events in between.
 */
const ANNOUNCED = [
  '__SYS_NOTIFICATION_USER_UPDATE__',
  'VipNewsRefresh',
  '__APP_MODAL_BOX_NOTIFICATION__',
  'goBuyBottle',
  'reset',
];

/**
 * The username here is expected to be saved as name, while the phone number passed to enterAccount
 * becomes the username.
 */
const answer = { corpID: 5, username: '周晓燕', password: 'key', avatar: 'a.png', sessionID: 's1' };

test.each([
  [{ ...answer, recharge: '即将到期' }, true, ANNOUNCED],
  [{ ...answer, recharge: '' }, false, [ANNOUNCED[0], ANNOUNCED[1], ANNOUNCED[4]]],
])('whoever hears of a login finds the user set', async (login, buysBottle, wanted) => {
  globals.userInfo = null;
  // Sets the user as its only effect, so an event sent before saving would be recorded with
  // undefined and fail the comparison below.
  const save = jest.spyOn(DBManager, 'saveUsers').mockImplementation(async (record) => {
    globals.userInfo = record ?? null;
  });
  const heard: [string, string | null | undefined][] = [];
  const stop = ANNOUNCED.map((name) =>
    events.on(name, () => heard.push([name, globals.userInfo?.username])),
  );
  await enterAccount(login, '13800000001', buysBottle);
  stop.forEach((end) => end());
  expect(save).toHaveBeenCalledWith(expect.objectContaining({ name: '周晓燕', password: 'key' }));
  save.mockRestore();
  expect(heard).toEqual(wanted.map((name) => [name, '13800000001']));
  expect(await storage.load({ key: 'zelvoSign' })).toEqual({ avatar: 'a.png', sessionID: 's1' });
});

test('nothing stays of an account that never logged out', async () => {
  // Account 4 gets a message, a news entry and shown channels, and no logout follows.
  await DBManager.saveUsers({ corpID: 4, username: '13800000004', password: 'old' });
  await DBManager.saveInboxs([{ id: 1, text: '给旧账号' }]);
  await storage.save({ key: 'news', id: 7, data: { id: 7 } });
  globals.shownChannels = { showData: [] };
  const changes: unknown[] = [];
  const stop = events.on('__SYS_NOTIFICATION_USER_UPDATE__', (change) =>
    changes.push([change, globals.userInfo?.corpID]),
  );

  await enterAccount(answer, '13800000001', false);
  // The old account's end is announced while no user is set, then the new one with user 5 in
  // place.
  expect(changes).toEqual([['logout', undefined], [undefined, 5]]);
  expect(await DBManager.queryInboxs()).toEqual([]);
  expect(await storage.getIdsForKey('news')).toEqual([]);
  expect(globals).toMatchObject({ shownChannels: null, userPrivacyAgree: true });
  expect(await DBManager.queryUserInfo()).toMatchObject({ corpID: 5, username: '13800000001' });

  // Entering the same account again must not clear its data: entry 8 has to survive.
  await storage.save({ key: 'news', id: 8, data: { id: 8 } });
  await enterAccount(answer, '13800000001', false);
  expect(await storage.getIdsForKey('news')).toEqual([8]);
  stop();
});
