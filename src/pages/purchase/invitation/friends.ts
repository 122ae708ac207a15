/** Someone who came by the user's invitation. */
export type InvitedFriend = { sms: string; logindate?: string | null; rolename?: string | null };

/** Someone who was rewarded lately, and the days of membership they got. */
export type InviteRewardTip = { sms: string; time: number | string };

/** The reply of the campaign's screen. */
export type FansReply = {
  list: InvitedFriend[];
  tip?: InviteRewardTip[] | null;
  /** How many friends count toward the rewards. */
  subCount?: number | null;
  corpID: number | string;
};

type FriendCounts = Partial<Record<'正式' | '试用' | '停发', number>>;
export type InviterReply = { list: InvitedFriend[]; data: FriendCounts };

export type InviteCodeReply = { inviteCode: string; qrCodeImg: string; shareImg: string };

const FILLS = [10, 35, 106, 177, 247];
const FULL = 317;

/** How far the bar under the rewards is filled, in points; only a number counts. */
export const progressOf = (subCount: unknown): number =>
  (typeof subCount === 'number' ? FILLS[subCount] : undefined) ?? FULL;
