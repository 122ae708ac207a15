import { randomUUID } from 'node:crypto';

/** What the server remembers of one browser or phone. */
export type Session = {
  /** Names the session in replies and records; it opens nothing. */
  id: string;
  /** The account that is logged in here. */
  accountId?: number;
  /** The account that was logged out here by a login elsewhere. */
  displacedAccountId?: number;
  /** Whether the app's page was opened with this session. */
  hasPage?: boolean;
  /** Whether the latest request of the app came from an iPhone. */
  isIphone?: boolean;
};

const COOKIE = 'zelvo_session';
/** Without a lifetime the cookie would end with the browser. */
const LIFETIME_S = 30 * 24 * 60 * 60;
/** By the cookie's value, which stands nowhere else. */
const sessions = new Map<string, Session>();

/** The session that a request names by its cookie. */
function findSession(cookieHeader = ''): Session | undefined {
  const key = new RegExp(`(?:^|; )${COOKIE}=([^;]+)`).exec(cookieHeader)?.[1];
  return key ? sessions.get(key) : undefined;
}

/** The session of a request; a new one comes with the header that sets its cookie. */
export function openSession(cookieHeader?: string): { session: Session; setCookie?: string } {
  const known = findSession(cookieHeader);
  if (known) return { session: known };
  const session: Session = { id: randomUUID() };
  const key = randomUUID();
  sessions.set(key, session);
  return { session, setCookie: `${COOKIE}=${key}; Path=/; Max-Age=${LIFETIME_S}; HttpOnly; SameSite=Lax` };
}

/** Logs an account out of every session but the given one. */
function endOtherSessions(accountId: number, kept: Session): void {
  for (const session of sessions.values()) {
    if (session === kept || session.accountId !== accountId) continue;
    delete session.accountId;
    session.displacedAccountId = accountId;
  }
}

/** Logs an account in here. Whoever has proved to own the number takes the account over from other phones. */
export function enter(session: Session, accountId: number, ownsNumber: boolean): void {
  session.accountId = accountId;
  delete session.displacedAccountId;
  if (ownsNumber) endOtherSessions(accountId, session);
}
