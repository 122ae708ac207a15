import { AlertUtils } from '@/services/alerts/AlertUtils';
import { globals } from '@/base/globals';

import {
  failureText,
  getUrlWithAction,
  readEnvelope,
  type ResponseEnvelope,
  ResultCode,
  resultOf,
  UNREACHABLE,
} from './dataServer';
import { type LoginFailure, toLoginPage } from './loginPage';
import { lastLogin, quickLogin } from './quickLogin';
import { sessionSettled } from './session';

type UploadCallback = (result: any, error: any) => void;

type UploadOptions = {
  /** Ends the upload; nobody is called back then. */
  signal?: AbortSignal;
};

/**
 * Sends the files of a form to the data server, however long that takes. A login that the server has
 * forgotten is repaired unseen, as it is for other requests; where that is refused, the files wait for
 * their user on the login page.
 */
export async function upload(
  action: string,
  form: FormData | Promise<FormData>,
  callback: UploadCallback,
  options: UploadOptions = {},
): Promise<void> {
  const send = async () => postForm(getUrlWithAction(action), await form, options);
  const deliver = (reply: ResponseEnvelope | null) => {
    if (!reply) {
      callback(null, UNREACHABLE);
    } else if (reply.ok === true) {
      callback(resultOf(reply), null);
    } else {
      const text = failureText(reply);
      AlertUtils.alertWithMsg(text);
      callback(null, text);
    }
  };
  const sender = globals.userInfo?.corpID;
  const repeat = () => {
    if (globals.userInfo?.corpID === sender) void readEnvelope(send()).then(deliver);
    else callback(null, 'cancel');
  };
  const giveUp = (text: string) => callback(null, text);
  const askForLogin: LoginFailure = (text, code) => {
    if (code === ResultCode.locked || text === 'cancel' || text === UNREACHABLE) giveUp(text);
    else toLoginPage(code === ResultCode.signedInElsewhere ? code : null, giveUp, repeat);
  };
  await sessionSettled();
  const known = lastLogin();
  const reply = await readEnvelope(send());
  if (reply?.code === ResultCode.notLoggedIn && sender !== undefined) quickLogin(repeat, askForLogin, known);
  else deliver(reply);
}

/**
 * The older request object, since on a phone it reads files from the disk piece by piece; `fetch`
 * takes no files there. It names the form's type and boundary by itself.
 */
function postForm(url: string, form: FormData, { signal }: UploadOptions): Promise<unknown> {
  return new Promise((resolve, reject) => {
    if (signal?.aborted) return;
    const request = new XMLHttpRequest();
    request.open('POST', url);
    request.withCredentials = true;
    request.onload = () => {
      try {
        resolve(JSON.parse(request.responseText));
      } catch (error) {
        reject(error);
      }
    };
    request.onerror = () => reject(new Error('The upload was cut off.'));
    signal?.addEventListener('abort', () => request.abort());
    request.send(form);
  });
}
