/*
 * Turns the outcome of an action into one envelope shape, so callers of answer get a reply even
 * when the action throws.
 */
import { type Action, Failure, Reply } from '../action';
import type { Session } from './session';

export type Envelope = { ok: boolean; code: number; message: string; returnValue: unknown };

export function failed(code: number, message: string): Envelope {
  return { ok: false, code, message, returnValue: null };
}

/** Runs an action and wraps what it gives or throws. */
export async function answer(
  action: Action | undefined,
  body: unknown,
  session: Session,
): Promise<Envelope> {
  if (!action) return failed(404, '该功能暂未开放');
  try {
    const result = await action(body, session);
    const { returnValue, message } = result instanceof Reply ? result : new Reply(result, '');
    return { ok: true, code: 0, message, returnValue: returnValue ?? null };
  } catch (error) {
    // A Failure carries words meant for the user; any other error goes to the log and is answered
    // with a general text.
    if (error instanceof Failure) return failed(error.code, error.message);
    console.error(error);
    return failed(500, '服务器繁忙，请稍后再试');
  }
}
