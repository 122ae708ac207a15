import { AlertUtils } from '@/services/alerts/AlertUtils';
import { globals, type UserRecord } from '@/base/globals';

import { takeAnswer } from './askAhead';
import {
  callAction,
  failureText,
  getUrlWithAction,
  type RequestBody,
  type ResponseEnvelope,
  ResultCode,
  resultOf,
  UNREACHABLE,
} from './dataServer';
import { type LoginFailure, toLoginPage } from './loginPage';
import { waitForPuzzle } from './puzzleQueue';
import { lastLogin, quickLogin } from './quickLogin';
import { sessionSettled } from './session';
import { systemHeaders } from './systemHeaders';

/** On success the error is null; on a failure the result is null and the error a text, which may be empty. */
export type ServerCallback = (result: any, error: any, message?: string) => void;

export type PostOptions = {
  /** The login page deals with a locked account and with a login elsewhere itself. */
  isFromLoginPage?: boolean;
  /** No tap led to it, or it is soon repeated: the user is told of no failure, and no visitor is sent to the login page. */
  isSilent?: boolean;
  /** By which the server tells a repeated request from a new one (`Submissions`). */
  submissionID?: string;
  /** Runs after a login that the request called for, in place of sending it again; the callback gets an error without a text. */
  afterLogin?(): void;
  /** Called when it goes out again after a login; the callback may have got an error by then, and is answered once more. */
  onRepeat?(): void;
};

type KnownLogin = ReturnType<typeof lastLogin>;

type Call = {
  action: string;
  params: RequestBody;
  callback: ServerCallback;
  options?: PostOptions;
  /** Who was logged in when it was first called. */
  sender?: UserRecord['corpID'];
  /** Sent again after a login; a request is repeated once. */
  repeated?: boolean;
};

/** The puzzle proves that a person is there: it can wait neither for another one nor for a login. */
const isPuzzle = (action: string) => /^\/?corpVerify\//.test(action);

/**
 * Calls an action of the data server. A login that the server has forgotten is repaired unseen; the
 * user learns of other failures by an alert.
 */
export function post(
  action: string,
  params: RequestBody,
  callback: ServerCallback,
  options?: PostOptions,
): Promise<void> {
  return send({ action, params, callback, options, sender: globals.userInfo?.corpID });
}

async function send(call: Call): Promise<void> {
  const { action, params, callback, sender } = call;
  if (globals.setting_showHttpParams) {
    AlertUtils.alertWithMsg(JSON.stringify(`${getUrlWithAction(action)} ${readable(params, ['code'])}`));
  }
  const settling = sessionSettled();
  if (settling) await settling;
  const known = lastLogin();
  const submissionID = call.options?.submissionID;
  const reply = await (takeAnswer(action, params) ??
    callAction(action, params, { ...systemHeaders(), ...(submissionID && { submissionID }) }));
  if (!reply) {
    callback(null, UNREACHABLE);
    return;
  }
  if (globals.setting_showHttpResult) AlertUtils.alertWithMsg(readable(reply));
  const hasLeft = sender !== undefined && sender !== globals.userInfo?.corpID;
  if (reply.ok === true) callback(resultOf(reply), null, reply.message ?? '');
  // Nobody else logs in for the wishes of a user who has logged out meanwhile.
  else if (reply.code === ResultCode.notLoggedIn && hasLeft) callback(null, 'cancel');
  else handleFailure(call, reply, known);
}

function handleFailure(call: Call, reply: ResponseEnvelope, known: KnownLogin): void {
  const { action, callback, options, repeated } = call;
  const { code } = reply;
  // A login can't wait for another one.
  const mayLogIn = !repeated && !options?.isFromLoginPage && !isPuzzle(action);
  if (code === ResultCode.notLoggedIn && options?.isSilent && !globals.userInfo) {
    // No visitor is sent to the login page by what he hasn't asked for.
    callback(null, '');
  } else if (code === ResultCode.notLoggedIn && mayLogIn) {
    logInAndRepeat(call, known);
  } else if (
    options?.isFromLoginPage &&
    (code === ResultCode.signedInElsewhere || code === ResultCode.locked)
  ) {
    callback(reply.message, code);
  } else if (code === ResultCode.tooManyRequests && !isPuzzle(action)) {
    waitForPuzzle(() => callback(null, ''));
  } else {
    const text = failureText(reply);
    if (code !== ResultCode.locked && !options?.isSilent) AlertUtils.alertWithMsg(text);
    callback(null, text);
  }
}

function logInAndRepeat(call: Call, known: KnownLogin): void {
  const { callback, sender, options: { submissionID, afterLogin, onRepeat } = {} } = call;
  const repeat = () => {
    if (submissionID && sender && sender !== globals.userInfo?.corpID) {
      // What one user has submitted, such as an order, is not sent for another.
      callback(null, 'cancel');
    } else if (afterLogin) {
      callback(null, '');
      afterLogin();
    } else {
      onRepeat?.();
      void send({ ...call, repeated: true });
    }
  };
  const fail: LoginFailure = (text, code) => {
    if (code === ResultCode.signedInElsewhere) {
      callback(null, '');
      toLoginPage(code, null, repeat);
    } else if (code === ResultCode.locked) {
      callback(null, '');
    } else {
      callback(null, text);
      if (text !== 'cancel') toLoginPage();
    }
  };
  quickLogin(repeat, fail, known);
}

const SECRETS = ['password', 'oldPass', 'newPass', 'accessToken', 'sessionID', 'verifyToken', 'idCardNumber'];

/** What developers see of a request or a reply. An SMS code is a secret, a reply's code is none. */
function readable(value: unknown, moreSecrets: string[] = []): string {
  if (!value) return '';
  const secrets = [...SECRETS, ...moreSecrets];
  return JSON.stringify(value, (key, field) => (secrets.includes(key) ? '******' : field));
}
