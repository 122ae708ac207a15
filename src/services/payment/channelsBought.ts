import { DBManager } from '@/services/storage/DBManager';
import { HttpUtils } from '@/services/http/HttpUtils';
import type { ReloadFlagName } from '@/services/state/ReloadFlag';

/** The user has become a member, which the server tells with a login only. */
async function renewUser(): Promise<void> {
  const user = await DBManager.queryUserInfo();
  if (user?.username && user.password) HttpUtils.quickLogin(() => {}, () => {});
}

/** What follows wherever a membership for channels is paid: tabs and articles open what was closed. */
export const channelsBought = {
  flags: ['spotDidUpdateNavigationData', 'vipDidUpdateNavigationData'] satisfies ReloadFlagName[],
  onPaid: () => void renewUser(),
};
