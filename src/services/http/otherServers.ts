import { settings } from '@/settings';

import { requestJson } from './requestJson';
import { systemHeaders } from './systemHeaders';

export type PageViewLogRecord = {
  app: string;
  source: 'client';
  logTarget: string;
  logTargetId: string | number;
  duration: number;
  corpId?: number;
};

type ReplyCallback = (reply: any, error: unknown) => void;

/** Posts a page-view record; without an address it goes to the app's own log service. */
export function logService(
  address: string | null | undefined,
  record: PageViewLogRecord,
  callback?: ReplyCallback,
): Promise<void> {
  const reply = requestJson(address || `${settings.logHost}/api/store`, {
    headers: systemHeaders(),
    body: JSON.stringify(record),
  });
  return report(reply, callback);
}

/** Fetches an order from the pay server. */
export function wxPay(address: string, callback: ReplyCallback): Promise<void> {
  return report(requestJson(address, { method: 'GET' }), callback);
}

/** Neither server wraps its replies. */
function report(reply: Promise<unknown>, callback?: ReplyCallback): Promise<void> {
  return reply.then(
    (value) => callback?.(value, null),
    (error: unknown) => callback?.(null, error),
  );
}
