import { openTestAccount } from '../users/accounts';
import { Reply } from '../action';
import type { Session } from '../http/session';
import { quoteStarActions, starOf } from './quoteStars';

test('users follow prices each for themselves', () => {
  const member: Session = { id: 'a', accountId: openTestAccount('member').id };
  const save = (body: object, session = member) =>
    quoteStarActions['quote/saveCorpMobilePushAndConfig.do'](body, session) as Reply;
  expect(save({ pid: 5, isConfig: true, isPush: true }).message).toBe('订阅成功');
  expect(save({ pid: '5' }).message).toBe('已关闭推送');
  expect(starOf(5, member)).toEqual({ isConfig: true, isPush: false });
  expect(starOf(5, { id: 'b', accountId: openTestAccount('member').id }).isConfig).toBe(false);
  save({ pid: 5, isConfig: false, isPush: false });
  expect(starOf('5', member).isConfig).toBe(false);
  expect(() => save({ pid: 5 }, { id: 'visitor' })).toThrow('请先登录');
});
