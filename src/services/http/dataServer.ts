import { globals } from '@/base/globals';

import { requestJson } from './requestJson';
import { serverState } from './serverState';

/** The reply of every action of the data server. */
export type ResponseEnvelope = {
  ok?: boolean;
  code?: number;
  message?: string | null;
  returnValue?: any;
};

export const ResultCode = {
  notLoggedIn: -1,
  signedInElsewhere: -2,
  locked: -5,
  tooManyRequests: -429,
} as const;

export const UNREACHABLE = '无法连接到服务器';
export const UNKNOWN_ERROR = '未知错误';

/** The full address of an action, with one slash between it and the base. */
export function getUrlWithAction(action: string): string {
  const base = globals.setting_server_address || globals.__SYS_BASE_HTTP_URL__;
  return `${base.replace(/\/$/, '')}${action.startsWith('/') ? '' : '/'}${action}`;
}

/** The server puts a text for the user in the place of an empty result. */
export function resultOf({ returnValue, message }: ResponseEnvelope): any {
  return returnValue || message || (returnValue ?? null);
}

export function failureText({ message }: ResponseEnvelope): string {
  return typeof message === 'string' && message ? message : UNKNOWN_ERROR;
}

/** Waits for an envelope and notes whether the server was reached; null when there was none to read. */
export async function readEnvelope(reply: Promise<unknown>): Promise<ResponseEnvelope | null> {
  const envelope = await reply.catch(() => null);
  serverState.isConnected = envelope !== null && typeof envelope === 'object';
  return serverState.isConnected ? (envelope as ResponseEnvelope) : null;
}

/** What an action is sent: fields, in one case a mere text, or nothing. */
export type RequestBody = object | string | null | undefined;

/** An empty text goes without a body, too. */
export async function callAction(
  action: string,
  params: RequestBody,
  headers?: Record<string, string>,
): Promise<ResponseEnvelope | null> {
  const send = async () =>
    requestJson(getUrlWithAction(action), {
      headers,
      body: params ? JSON.stringify(params) : undefined,
    });
  return readEnvelope(send());
}
