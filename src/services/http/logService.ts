import { settings } from '@/settings';

import { callBack, type PlainCallback, requestJson } from './requestJson';
import { systemHeaders } from './systemHeaders';

export type PageViewLogRecord = {
  app: string;
  source: 'client';
  logTarget: string;
  logTargetId: string | number;
  duration: number;
  corpId?: number;
};

/** Posts a page-view record; without an address it goes to the app's own log service. */
export function logService(
  address: string | null | undefined,
  record: PageViewLogRecord,
  callback?: PlainCallback,
): Promise<void> {
  const reply = requestJson(address || `${settings.logHost}/api/store`, {
    headers: systemHeaders(),
    body: JSON.stringify(record),
  });
  return callBack(reply, callback);
}
