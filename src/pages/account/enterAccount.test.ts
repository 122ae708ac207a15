import { DBManager } from '@/services/DBManager';
import { storage } from '@/services/storage';
import { events } from '@/shell/events';
import { globals } from '@/shell/globals';

import { enterAccount } from './enterAccount';

const ANNOUNCED = [
  '__SYS_NOTIFICATION_USER_UPDATE__',
  'VipNewsRefresh',
  '__APP_MODAL_BOX_NOTIFICATION__',
  'goBuyBottle',
  'reset',
];

const answer = { corpID: 5, username: '周晓燕', password: 'key', avatar: 'a.png', sessionID: 's1' };

test.each([
  [{ ...answer, recharge: '即将到期' }, true, ANNOUNCED],
  [{ ...answer, recharge: '' }, false, [ANNOUNCED[0], ANNOUNCED[1], ANNOUNCED[4]]],
])('whoever hears of a login finds the user set', async (login, buysBottle, wanted) => {
  globals.userInfo = null;
  const save = jest.spyOn(DBManager, 'saveUsers').mockImplementation(async (record) => {
    globals.userInfo = record ?? null;
  });
  const heard: [string, string | null | undefined][] = [];
  const stop = ANNOUNCED.map((name) =>
    events.on(name, () => heard.push([name, globals.userInfo?.username])),
  );
  enterAccount(login, '13800000001', buysBottle);
  stop.forEach((end) => end());
  expect(heard).toEqual(wanted.map((name) => [name, '13800000001']));
  expect(save).toHaveBeenCalledWith(expect.objectContaining({ name: '周晓燕', password: 'key' }));
  expect(await storage.load({ key: 'zelvoSign' })).toEqual({ avatar: 'a.png', sessionID: 's1' });
});
