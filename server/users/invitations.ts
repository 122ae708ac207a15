import { type Account, findAccount, openAccount } from './accounts';
import { Failure } from '../action';
import { now } from '../data/calendar';

type Friend = { sms: string; inviter: string; joined?: string };

/** Who has accepted an invitation, by phone number. */
const friends = new Map<string, Friend>();

export const inviteCodeOf = ({ id }: Account) => `ZW${id}`;

/** The last invitation that someone accepts before they join is the one that counts. */
export function acceptInvitation(code: unknown, sms: unknown): void {
  if (!/^ZW\d+$/.test(String(code))) throw new Failure('邀请码无效');
  if (!/^1\d{10}$/.test(String(sms))) throw new Failure('请输入正确的手机号码');
  if (findAccount(sms)) throw new Failure('该手机号码已注册，请直接登录');
  friends.set(String(sms), { sms: String(sms), inviter: String(code) });
}

/** Opens an account, and remembers that an invitation has brought someone. */
export function welcome(sms: string): Account {
  const account = openAccount(sms);
  const friend = friends.get(sms);
  if (friend) friend.joined = now();
  return account;
}

/** Who has joined by someone's invitation, the latest first. */
export const friendsOf = (inviter: Account): { account: Account; joined: string }[] =>
  [...friends.values()].reverse().flatMap(({ sms, inviter: code, joined }) => {
    const account = findAccount(sms);
    return account && joined && code === inviteCodeOf(inviter) ? [{ account, joined }] : [];
  });
