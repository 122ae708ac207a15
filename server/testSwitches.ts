import type { Envelope } from './envelope';
import { failed } from './envelope';

/** How a test wants the next call of an action answered. */
export type Switch = { action: string; code?: number; message?: string; delay?: number; body?: unknown };

const pending = new Map<string, Switch[]>();

export function setNext(wanted: Switch): void {
  const action = wanted.action.replace(/^\//, '');
  pending.set(action, [...(pending.get(action) ?? []), wanted]);
}

export function takeNext(action: string): Switch | undefined {
  return pending.get(action)?.shift();
}

export function switchedReply({ code, message, body }: Switch): Envelope | string | undefined {
  if (code !== undefined) return failed(code, message ?? '测试');
  if (typeof body === 'string') return body;
  return body === undefined ? undefined : (body as Envelope);
}
