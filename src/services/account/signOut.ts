import { clearCookies } from '@/native/storage/cookies';

import { AlertUtils } from '@/services/alerts/AlertUtils';
import { callAction, failureText, ResultCode } from '@/services/http/dataServer';
import { signOutLater } from '@/services/http/session';
import { systemHeaders } from '@/services/http/systemHeaders';
import { leaveAccount } from './logout';

/** A session that has ended by itself is as good as signed out. */
const ENDED: unknown[] = [ResultCode.notLoggedIn, ResultCode.signedInElsewhere];

/** Ends the session and forgets the user, whether or not the server could be reached. */
export async function signOut(): Promise<void> {
  // Not by `post`, which would log the user in again to repeat the request.
  const reply = await callAction('mobile/signOut.do', null, systemHeaders());
  if (reply && reply.ok !== true && !ENDED.includes(reply.code)) {
    AlertUtils.alertWithMsg(failureText(reply));
  }
  await clearCookies();
  await leaveAccount();
  if (!reply) signOutLater();
}
