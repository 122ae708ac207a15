import { DBManager } from '@/services/storage/DBManager';
import { offerMembership } from './membershipPrompt';
import { settings } from '@/settings';
import type { UserRecord } from '@/base/globals';

export { needUserLogin } from './needUserLogin';
export { logout } from './logout';

/** Offers a membership to a user without the right to what was asked for. */
export function showNoPermissionConfirm(id: number | string): void {
  offerMembership({ channel: id });
}

/** Neither visitors nor app-store reviewers are offered anything for sale. */
export const isReviewerOrNobody = (user: UserRecord | null): boolean =>
  !user?.username || user.username === settings.reviewAccount;

type UserBranch = (user?: UserRecord) => void;

/** Tells an app-store reviewer, or nobody, from all other users. */
export async function isAppleAuditorOrNobody(
  reviewerOrNobody: UserBranch,
  others: UserBranch,
): Promise<void> {
  const user = await DBManager.queryUserInfo();
  if (!user) reviewerOrNobody();
  else if (isReviewerOrNobody(user)) reviewerOrNobody(user);
  else others(user);
}
