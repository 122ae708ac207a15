import { serverState } from '@/services/http/serverState';
import { sessionSettled } from '@/services/http/session';
import type { ReloadFlagName } from '@/services/state/ReloadFlag';

/** The user has become a member, which the server tells with a login only. */
function renewUser(): void {
  serverState.session = 'outdated';
  void sessionSettled();
}

/** What follows wherever a membership for channels is paid: tabs and articles open what was closed. */
export const channelsBought = {
  flags: ['spotDidUpdateNavigationData', 'vipDidUpdateNavigationData'] satisfies ReloadFlagName[],
  onPaid: renewUser,
};
