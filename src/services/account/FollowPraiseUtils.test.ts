import { globals } from '@/base/globals';
import type { ScreenNavigation } from '@/base/navigationTypes';

import { FollowPraiseUtils } from './FollowPraiseUtils';
import { HttpUtils } from '@/services/http/HttpUtils';

const post = jest.spyOn(HttpUtils, 'post');

function answer(error: string | null): void {
  post.mockImplementation(async (_action, _params, callback) => callback(null, error));
}

test('follows and praises, and tells how it went', () => {
  const told = jest.fn();
  const act = (following: boolean) =>
    FollowPraiseUtils.saveOrDeleteZelvoSignFollow(
      following,
      5,
      () => told('start'),
      () => told('done'),
      (error) => told(error),
    );
  answer(null);
  act(true);
  answer('');
  act(false);
  const actions = post.mock.calls.map(([action, params]) => [action, params]);
  expect(actions).toEqual([
    ['business/deleteZelvoSignFollow.do', { zelvoSignID: 5 }],
    ['business/saveZelvoSignFollow.do', { zelvoSignID: 5 }],
  ]);
  expect(told.mock.calls.flat()).toEqual(['start', 'done', 'start', '']);
});

test('sends those who are not logged in to the login page', () => {
  const push = jest.fn();
  const start = jest.fn();
  answer(null);
  FollowPraiseUtils.setNavigator({ push } as unknown as ScreenNavigation);
  FollowPraiseUtils.toPraise(9, start);
  expect(push).toHaveBeenCalledWith('UserLoginPage', { transition: 'forVertical' });
  expect(start).not.toHaveBeenCalled();
  expect(post).not.toHaveBeenCalled();

  globals.userInfo = { corpID: 1 };
  FollowPraiseUtils.toPraiseComment(9, start);
  expect(post.mock.calls[0].slice(0, 2)).toEqual(['business/praises.do', { commentID: 9 }]);
});
