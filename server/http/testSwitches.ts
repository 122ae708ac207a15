import type { Envelope } from './envelope';
import { failed } from './envelope';
import type { Session } from './session';

/** How a test wants the next call of an action answered. */
export type Switch = {
  action: string;
  code?: number;
  message?: string;
  delay?: number;
  body?: unknown;
  /** Cuts the connection instead of answering. */
  drop?: boolean;
  /** Does what is asked, but cuts the connection before the answer. */
  loses?: boolean;
};

type Pending = Switch & { session?: Session };

const pending: Pending[] = [];

/**
 * A test that asks with the cookie of its own page decides for that page alone, so that tests can
 * run side by side; any other decides for whoever calls next.
 */
export function setNext(wanted: Switch, session?: Session): void {
  pending.push({
    ...wanted,
    action: wanted.action.replace(/^\//, ''),
    session: session?.hasPage ? session : undefined,
  });
}

export function takeNext(action: string, session: Session): Switch | undefined {
  const at = pending.findIndex(
    (wanted) => wanted.action === action && (!wanted.session || wanted.session === session),
  );
  return at < 0 ? undefined : pending.splice(at, 1)[0];
}

export function switchedReply({ code, message, body }: Switch): Envelope | string | undefined {
  if (code !== undefined) return failed(code, message ?? '测试');
  if (typeof body === 'string') return body;
  return body === undefined ? undefined : (body as Envelope);
}
