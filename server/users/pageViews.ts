import type { Session } from '../http/session';

const KEPT = 2000;

const records: { sessionId: string; record: unknown }[] = [];

/** Keeps what the app tells the log service about a screen that closed. */
export function storePageView(record: unknown, session: Session): void {
  records.push({ sessionId: session.id, record });
  if (records.length > KEPT) records.shift();
}

export function pageViewsOf(session: Session): unknown[] {
  return records.filter(({ sessionId }) => sessionId === session.id).map(({ record }) => record);
}
