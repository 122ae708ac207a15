/*
 * Judges the user's role as `globals` holds it at the moment of the call; without user info both
 * answers are false.
 */
import { globals } from '@/shell/globals';

const ON_TRIAL = 0;
const FULL_MEMBER = 1;

export const isFullMember = (): boolean => globals.userInfo?.roleID === FULL_MEMBER;

/** Members and those on trial. */
export function isMemberOrOnTrial(): boolean {
  const role = globals.userInfo?.roleID;
  return role === ON_TRIAL || role === FULL_MEMBER;
}
