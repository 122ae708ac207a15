import { AlertUtils } from '@/services/AlertUtils';
import { globals } from '@/shell/globals';

/** On success the error is null; on a failure the result is null and the error a text, which may be empty. */
export type ServerCallback = (result: any, error: any, message?: string) => void;

export type PostOptions = { isFromLoginPage?: boolean };

const TIMEOUT_MS = 20000;

/** Calls an action of the data server. */
export async function post(
  action: string,
  params: object | null | undefined,
  callback: ServerCallback,
  _options?: PostOptions,
): Promise<void> {
  let reply;
  try {
    const response = await fetch(`${globals.__SYS_BASE_HTTP_URL__}/${action.replace(/^\//, '')}`, {
      method: 'POST',
      headers: { Accept: 'application/json', 'Content-Type': 'application/json' },
      credentials: 'include',
      body: params ? JSON.stringify(params) : undefined,
      signal: AbortSignal.timeout?.(TIMEOUT_MS),
    });
    reply = await response.json();
  } catch {
    callback(null, '无法连接到服务器');
    return;
  }
  if (reply.ok) {
    callback(reply.returnValue || reply.message || reply.returnValue, null, reply.message);
    return;
  }
  AlertUtils.alertWithMsg(reply.message);
  callback(null, reply.message);
}
