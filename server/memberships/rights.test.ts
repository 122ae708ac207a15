/*
 * Checks on fresh sample accounts how trial and bought rights decide what someone may see and
 * which role they have, and that a grant changes nothing for another account.
 */
import { NO_MEMBER, openTestAccount } from '../users/accounts';
import { grant, hasRight, isMember, purchasesOf, roleName } from './rights';

test('tells visitors, people on trial, after it, and members apart', () => {
  const rights = (['newcomer', 'trial', 'member'] as const).map((like) => {
    const account = openTestAccount(like);
    return [hasRight(account, 'channel', 21), hasRight(account, 'article', 1), roleName(account)];
  });
  expect([hasRight(undefined, 'channel', 21), roleName(undefined)]).toEqual([false, '']);
  expect(rights).toEqual([
    [true, false, '试用会员'],
    [false, false, '试用会员'],
    [true, false, '已购买'],
  ]);
});

test('a purchase opens what was bought, for its buyer only', () => {
  const [buyer, other] = [openTestAccount('trial'), openTestAccount('trial')];
  grant(buyer, 'report', 5);
  grant(buyer, 'report', '7');
  expect([hasRight(buyer, 'report', '5'), hasRight(buyer, 'report', 6), hasRight(other, 'report', 5)]).toEqual([true, false, false]);
  // Ids come back as text, the latest first, even where 5 was granted as a number. The role stays,
  // since only a channel makes a member.
  expect([purchasesOf(buyer, 'report'), buyer.roleID]).toEqual([['7', '5'], NO_MEMBER]);

  grant(buyer, 'channel', 21);
  expect([hasRight(buyer, 'channel', 21), hasRight(buyer, 'channel', 9), isMember(buyer)]).toEqual([true, false, true]);
  expect(buyer.recharge).toBeUndefined();

  // Without an id the whole kind is granted, so article 99 opens without being named.
  grant(buyer, 'article');
  expect(hasRight(buyer, 'article', 99)).toBe(true);
});
