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
import { lastLogin, quickLogin } from './quickLogin';
import { sessionSettled } from './session';

type UploadCallback = (result: any, error: any) => void;

type UploadOptions = {
  /** Ends the upload; nobody is called back then. */
  signal?: AbortSignal;
};

/**
 * Sends the files of a form to the data server, however long that takes. A login that the server has
 * forgotten is repaired unseen, as it is for other requests.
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
  await sessionSettled();
  const known = lastLogin();
  const reply = await readEnvelope(send());
  if (reply?.code === ResultCode.notLoggedIn && globals.userInfo) {
    const repeat = () => void readEnvelope(send()).then(deliver);
    quickLogin(repeat, () => deliver(reply), known);
  } else deliver(reply);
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
