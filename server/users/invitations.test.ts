import { openTestAccount } from './accounts';
import { invitationActions } from '../actions/invitations';
import { inviteCodeOf, acceptInvitation, welcome } from './invitations';
import { grant } from '../memberships/rights';
import type { Session } from '../http/session';

test('a friend who accepts and joins stands in the list, and counts once they are a member', () => {
  const inviter = openTestAccount('member');
  const session = { accountId: inviter.id } as Session;
  const reply = () => invitationActions['applets/favoriteFans.do']({}, session) as any;
  const before = reply();

  acceptInvitation(inviteCodeOf(inviter), '13911112222');
  expect(reply().list).toEqual(before.list);

  const friend = welcome('13911112222');
  expect(reply().list[0]).toMatchObject({ sms: '139****2222', rolename: '试用' });
  expect(reply().subCount).toBe(before.subCount);

  grant(friend, 'channel', 21);
  expect(reply().list[0].rolename).toBe('正式');
  expect(reply().subCount).toBe(before.subCount + 1);
  expect(() => acceptInvitation(inviteCodeOf(inviter), '13911112222')).toThrow('已注册');
});
