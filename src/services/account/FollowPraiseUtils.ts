import { tellConnectionLost } from '@/services/http/connectionLost';
import { UNREACHABLE } from '@/services/http/dataServer';
import { HttpUtils } from '@/services/http/HttpUtils';
import { openLoginPage } from '@/services/http/loginPage';
import type { ServerCallback } from '@/services/http/post';
import { Submissions } from '@/services/http/Submissions';
import { getUpdateInfo } from '@/services/update/getUpdateInfo';
import { globals } from '@/base/globals';
import type { ScreenNavigation } from '@/base/navigationTypes';

import { userChanges } from './userChanges';

/** A praise whose answer got lost would be taken back by the next tap. */
const submissions = new Submissions();

/** The login page slides up for those who need it, and they tap again after it; the rest go on. */
function mayAct(): boolean {
  const { navigator } = FollowPraiseUtils;
  if (globals.userInfo || !navigator) return true;
  openLoginPage(navigator);
  return false;
}

function act(
  action: string,
  params: object,
  onStart: (() => void) | undefined,
  onSuccess: (() => void) | undefined,
  onFailure: ((error: string) => void) | undefined,
  wish?: boolean,
): void {
  if (!mayAct()) return;
  onStart?.();
  const submissionID = submissions.idFor(action, params, wish);
  const answer: ServerCallback = (_result, error) => {
    if (error !== UNREACHABLE) submissions.end(action, params);
    tellConnectionLost(error);
    if (error === null) onSuccess?.();
    else onFailure?.(error);
  };
  // Where the session had ended, screens first show anew what the user follows and praises.
  void HttpUtils.post(action, params, answer, { submissionID, afterLogin: userChanges.tell });
}

/** Following a self-media account, praising its articles and comments, and the release check. */
export const FollowPraiseUtils = {
  /** The navigation object of the screen that asked last. */
  navigator: null as ScreenNavigation | null,

  setNavigator(navigation: ScreenNavigation): void {
    FollowPraiseUtils.navigator = navigation;
  },

  /** Ends the following of an account that the user follows now, and starts it otherwise. */
  saveOrDeleteZelvoSignFollow(
    following: boolean,
    zelvoSignID: number | string,
    onStart?: () => void,
    onSuccess?: () => void,
    onFailure?: (error: string) => void,
  ): void {
    const action = following ? 'deleteZelvoSignFollow' : 'saveZelvoSignFollow';
    act(`business/${action}.do`, { zelvoSignID }, onStart, onSuccess, onFailure);
  },

  /** The server only turns a praise over; `isPraise` tells what the tap is meant to lead to. */
  toPraise(
    generalID: number | string,
    onStart?: () => void,
    onSuccess?: () => void,
    onFailure?: (error: string) => void,
    isPraise?: boolean,
  ): void {
    act('business/savePraise.do', { generalID }, onStart, onSuccess, onFailure, isPraise);
  },

  toPraiseComment(
    commentID: number | string,
    onStart?: () => void,
    onSuccess?: () => void,
    onFailure?: () => void,
    isPraise?: boolean,
  ): void {
    act('business/praises.do', { commentID }, onStart, onSuccess, () => onFailure?.(), isPraise);
  },

  getUpdateInfo,
};
