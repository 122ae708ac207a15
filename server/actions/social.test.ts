/*
 * Checks the marks for following and praising by calling the actions and then reading the mark
 * stores directly, and checks who is turned away. The ids 7, 9 and 3 are bare numbers; the actions
 * ask for no existing item.
 */
import { openTestAccount, type SampleAccount } from '../users/accounts';
import { followedAuthors, praisedArticles, praisedComments } from '../users/marks';
import type { Session } from '../http/session';
import { socialActions } from './social';

const as = (like: SampleAccount): Session => ({ id: like, accountId: openTestAccount(like).id });
const run = (action: string, body: object, session: Session) =>
  socialActions[`business/${action}.do`](body, session);

test('authors follow and praise, and take it back', () => {
  const author = as('author');
  const follows = () => followedAuthors.has(7, author.accountId);
  run('saveZelvoSignFollow', { zelvoSignID: 7 }, author);
  // A repeated follow, this time with the id as text, must leave the count at 1: 7 and '7' are the
  // same item.
  run('saveZelvoSignFollow', { zelvoSignID: '7' }, author);
  expect([follows(), followedAuthors.count(7)]).toEqual([true, 1]);
  run('deleteZelvoSignFollow', { zelvoSignID: 7 }, author);
  expect(follows()).toBe(false);

  run('savePraise', { generalID: 9 }, author);
  expect(praisedArticles.count(9)).toBe(1);
  // Praise is a toggle, so the second call brings the count from 1 back to 0.
  run('savePraise', { generalID: 9 }, author);
  expect(praisedArticles.count(9)).toBe(0);
});

test('others praise comments only, and visitors nothing', () => {
  const member = as('member');
  run('praises', { commentID: 3 }, member);
  expect(praisedComments.has(3, member.accountId)).toBe(true);
  expect(() => run('savePraise', { generalID: 9 }, member)).toThrow('您尚未开通泽沃号');
  // A session without an accountId is a visitor, whom loggedIn stops before the action runs.
  expect(() => run('praises', { commentID: 3 }, { id: 'visitor' })).toThrow('请先登录');
});
