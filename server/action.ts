import type { Session } from './http/session';

/** One action of the data server: from the request's fields to the reply's `returnValue`. */
export type Action = (body: any, session: Session) => unknown;
export type Actions = Record<string, Action>;

export const NOT_LOGGED_IN = -1;
export const SIGNED_IN_ELSEWHERE = -2;
export const LOCKED = -5;

/** Thrown by an action to answer with a code and a text for the user. */
export class Failure extends Error {
  constructor(
    message: string,
    readonly code = 0,
  ) {
    super(message);
  }
}

/** A result together with a text for the user. */
export class Reply {
  constructor(
    readonly returnValue: unknown,
    readonly message: string,
  ) {}
}

/** Makes an action answer only to those who are logged in. */
export function loggedIn(action: Action): Action {
  return (body, session) => {
    if (session.accountId === undefined) throw new Failure('请先登录', NOT_LOGGED_IN);
    return action(body, session);
  };
}
