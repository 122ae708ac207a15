/*
 * Shows users the friends they have invited, with counts by status, and gives out their invitation
 * code with its pictures. Both friend replies start from listFor, which joins the recorded friends
 * with a fixed earlier list. Accepting an invitation is the one action here that needs no login.
 */
import { type Account, accountOf, MEMBER, ON_TRIAL } from '../users/accounts';
import { type Actions, loggedIn } from '../action';
import { published } from '../data/calendar';
import { person } from '../data/people';
import { acceptInvitation, friendsOf, inviteCodeOf } from '../users/invitations';
import type {
  FansReply,
  InviteCodeReply,
  InvitedFriend,
  InviterReply,
} from '../../src/pages/purchase/invitation/friends';

/**
 * Keeps the first three and last four digits: 13800001234 becomes 138****1234.
 */
const masked = (sms: string) => `${sms.slice(0, 3)}****${sms.slice(-4)}`;

const STATUSES: Record<number, string> = { [MEMBER]: '正式', [ON_TRIAL]: '试用' };
/**
 * Any role other than the two in STATUSES counts as 停发.
 */
const statusOf = ({ roleID }: Account) => STATUSES[roleID] ?? '停发';

/** Friends from before the server's start, of everyone who has a company. */
const earlier: InvitedFriend[] = ['正式', '试用', '正式', '停发'].map((rolename, index) => ({
  sms: masked(person(310 + index).tel),
  logindate: published(index * 3 + 1, '09:20').time,
  rolename,
}));

/**
 * The earlier friends come last, and an account without a company gets none of them.
 */
const listFor = (account: Account): InvitedFriend[] => [
  ...friendsOf(account).map(({ account: friend, joined }) => ({
    sms: masked(friend.sms),
    logindate: joined,
    rolename: statusOf(friend),
  })),
  ...(account.company ? earlier : []),
];

/**
 * Compares the status words themselves, so STATUSES, the earlier friends and the callers must keep
 * the same wording.
 */
const countOf = (list: readonly InvitedFriend[], status: string) =>
  list.filter(({ rolename }) => rolename === status).length;

/**
 * The same rewards go to every account; persons 340 to 344 don't overlap with 310 to 313 above.
 */
const rewards = [30, 60, 30, 365, 90].map((time, index) => ({ sms: masked(person(340 + index).tel), time }));

export const invitationActions: Actions = {
  'applets/favoriteFans.do': loggedIn((_body, session): FansReply => {
    // The assertion relies on loggedIn letting only sessions with an account through.
    const account = accountOf(session)!;
    const list = listFor(account);
    return { list, tip: rewards, subCount: countOf(list, '正式'), corpID: account.id };
  }),
  'corp/getInviter.do': loggedIn((_body, session): InviterReply => {
    const list = listFor(accountOf(session)!);
    return { list, data: { 正式: countOf(list, '正式'), 试用: countOf(list, '试用'), 停发: countOf(list, '停发') } };
  }),
  'corp/getInviteCode.do': loggedIn((_body, session): InviteCodeReply => {
    const inviteCode = inviteCodeOf(accountOf(session)!);
    return {
      inviteCode,
      qrCodeImg: `@origin/pictures/inviteCode/${inviteCode}.jpg`,
      shareImg: `@origin/pictures/invitation/${inviteCode}.jpg`,
    };
  }),
  // Sent by the web page that the code leads to.
  'corp/acceptInvitation.do': ({ inviteCode, sms }) => {
    acceptInvitation(inviteCode, sms);
    return true;
  },
};
