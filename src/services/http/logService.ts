import { settings } from '@/settings';

export type PageViewLogRecord = {
  app: string;
  source: 'client';
  logTarget: string;
  logTargetId: string | number;
  duration: number;
  corpId?: number;
};

type LogCallback = (reply: unknown, error: unknown) => void;

const TIMEOUT_MS = 20000;

/** Posts a page-view record; without an address it goes to the app's own log service. */
export async function logService(
  address: string | null | undefined,
  record: PageViewLogRecord,
  callback?: LogCallback,
): Promise<void> {
  try {
    const reply = await fetch(address || `${settings.logHost}/api/store`, {
      method: 'POST',
      headers: { Accept: 'application/json', 'Content-Type': 'application/json' },
      credentials: 'include',
      body: JSON.stringify(record),
      signal: AbortSignal.timeout?.(TIMEOUT_MS),
    });
    callback?.(await reply.json(), null);
  } catch (error) {
    callback?.(null, error);
  }
}
