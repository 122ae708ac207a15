import { globals, type UserRecord } from '@/base/globals';

export const ON_TRIAL = 0;
const FULL_MEMBER = 1;
export const NO_MEMBER = 9;

export const isFullMember = (): boolean => globals.userInfo?.roleID === FULL_MEMBER;

/** Everybody with a role other than that of users without a membership. */
export const isMember = (user: Pick<UserRecord, 'roleID'> | null): boolean =>
  user?.roleID != null && user.roleID !== NO_MEMBER;

/** Members and those on trial. */
export function isMemberOrOnTrial(): boolean {
  const role = globals.userInfo?.roleID;
  return role === ON_TRIAL || role === FULL_MEMBER;
}
